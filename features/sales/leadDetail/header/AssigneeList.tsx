import { useState } from 'react';
import { FlatList, Image, Pressable, StyleSheet, View } from 'react-native';
import { KeyboardAvoidingView } from '#/platform/KeyboardAvoidingView';
import { PrevAndNextButtonView } from '#/ui/buttons/buttonKit';
import { ImageAssets } from '#/ui/images';
import { LoadFailed } from '#/ui/layout/LoadFailed';
import { RefreshControl } from '#/ui/lists/RefreshControl';
import { LoadingOverlay } from '#/ui/loading/LoadingOverlay';
import { LoadingSpinner } from '#/ui/loading/LoadingSpinner';
import { Palette } from '#/ui/theme';
import { PersonLines } from '../../frame/PersonLines';
import { RightTopHighlightSearchBar } from '../../frame/RightTopHighlightSearchBar';
import type { SalesAssignableUser } from './assigneeChoice';
import { useAssigneeChoice } from './useAssigneeChoice';

interface AssigneeListProps {
  leadId: number;
  /** What the search field begins with. */
  firstSearchText: string;
  onChangeSearchText: (text: string) => void;
  onCancel: () => void;
  onTry: () => void;
  onAssigned: () => void;
}

/** The sales staff to choose from, under a search field. */
export function AssigneeList({
  leadId,
  firstSearchText,
  onChangeSearchText,
  onCancel,
  onTry,
  onAssigned,
}: AssigneeListProps) {
  const choice = useAssigneeChoice(leadId, onTry, onAssigned);
  // A state of its own: the parent's reaches a popup one drawing late, and the caret would jump to the end.
  const [searchText, setSearchText] = useState(firstSearchText);
  const search = (text: string) => {
    setSearchText(text);
    onChangeSearchText(text);
    choice.search(text);
  };
  return (
    <KeyboardAvoidingView style={styles.fill}>
      <View style={styles.content}>
        <RightTopHighlightSearchBar
          value={searchText}
          placeHolder="담당자 이름이나 메일 주소를 입력해 주세요"
          onChangeText={search}
        />
        <View style={styles.fill}>
          <FlatList
            style={styles.fill}
            contentContainerStyle={styles.rows}
            keyboardShouldPersistTaps="handled"
            refreshControl={<RefreshControl refreshing={choice.refreshing} onRefresh={choice.refresh} />}
            data={choice.shownList}
            keyExtractor={({ userId }) => String(userId)}
            renderItem={({ item }) => (
              <AssigneeRow
                user={item}
                isSelected={choice.selected.includes(item.userId)}
                onPress={() => choice.toggle(item.userId)}
              />
            )}
            ItemSeparatorComponent={Separator}
            ListEmptyComponent={choice.hasFailed ? <LoadFailed onRetry={choice.refresh} /> : null}
          />
          {choice.loading && <LoadingSpinner />}
        </View>
        <PrevAndNextButtonView
          prevText="취소"
          nextText="확인"
          prevAction={onCancel}
          nextAction={choice.confirm}
          nextDisable={!choice.confirmEnabled}
        />
      </View>
      <LoadingOverlay visible={choice.saving} />
    </KeyboardAvoidingView>
  );
}

interface AssigneeRowProps {
  user: SalesAssignableUser;
  isSelected: boolean;
  onPress: () => void;
}

function AssigneeRow({ user, isSelected, onPress }: AssigneeRowProps) {
  return (
    <Pressable
      accessibilityRole="checkbox"
      aria-checked={isSelected}
      onPress={onPress}
      style={[styles.row, isSelected && styles.selected]}
    >
      <PersonLines profileImage={user.profileImg} name={user.userName?.name} detail={user.email} />
      {isSelected && <Image source={ImageAssets.icCheckCircle} style={styles.check} />}
    </Pressable>
  );
}

const Separator = () => <View style={styles.separator} />;

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { flex: 1, paddingTop: 20, paddingHorizontal: 20, paddingBottom: 19 },
  rows: { paddingVertical: 30 },
  row: {
    height: 74,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: Palette.white,
    backgroundColor: Palette.white,
  },
  selected: { borderColor: Palette.deepSkyBlue, backgroundColor: '#e5f2ff' },
  check: { width: 25, height: 25 },
  separator: { height: 1, backgroundColor: Palette.border },
});
