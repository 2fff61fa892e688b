import { Pressable, ScrollView, StyleSheet, Text } from 'react-native';
import type { ReadRole } from '#/api/clients/posts';
import type { SceneProps } from '#/core/scenes';
import { textOf } from '#/core/serverValues';
import { BottomButton } from '#/ui/buttons/BottomButton';
import { CloseTitleHeader } from '#/ui/layout/CloseTitleHeader';
import { LoadFailed } from '#/ui/layout/LoadFailed';
import { Screen } from '#/ui/layout/Screen';
import { LineIcon } from '#/ui/shapes/LineIcon';
import { Palette, Typography } from '#/ui/theme';
import { useReadRoles } from './useReadRoles';

declare module '#/core/scenes' {
  interface SceneProps {
    settingTimeLine: {
      storeId: string;
      /** With it the choice is saved here; a post that is not written yet has none. */
      postId?: number;
      selectedRoleArray?: ReadRole[];
      /** Called once the choice holds. Its owner closes this scene. */
      selectedSettingAuth: (readRoles: ReadRole[], postId?: number) => void;
    };
  }
}

/** Who may read a post. */
export function SettingTimeLineScreen(properties: SceneProps['settingTimeLine']) {
  const { offer, items, selection, toggle, save, isBusy } = useReadRoles(properties);
  return (
    <Screen header={<CloseTitleHeader title="조회권한 설정하기" />} isBusy={isBusy}>
      <ScrollView contentContainerStyle={styles.content}>
        <Text style={styles.question}>이 글을 누구에게 보이게 할까요?</Text>
        {items.map(({ roleCode, roleName }) => {
          const isSelected = selection.includes(roleCode);
          return (
            <Pressable
              key={roleCode}
              accessibilityRole="checkbox"
              accessibilityLabel={textOf(roleName) || roleCode}
              aria-checked={isSelected}
              onPress={() => toggle(roleCode)}
              style={[styles.row, isSelected && styles.selected]}
            >
              <LineIcon name="check" size={22} color={isSelected ? Palette.deepSkyBlue : Palette.veryLightThree} />
              <Text style={styles.name}>{textOf(roleName)}</Text>
            </Pressable>
          );
        })}
        {offer.hasFailed && <LoadFailed onRetry={offer.reload} />}
      </ScrollView>
      <BottomButton text="저장하기" onPress={save} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { gap: 14, padding: 18 },
  question: { ...Typography.subtitle1, marginVertical: 10, color: Palette.dark },
  row: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: Palette.lightPeriwinkle,
    borderRadius: 6,
  },
  selected: { borderColor: Palette.deepSkyBlue, backgroundColor: Palette.paleGrey },
  name: { ...Typography.body1, flex: 1, color: Palette.dark },
});
