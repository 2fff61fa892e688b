import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import type { SceneProps } from '#/core/scenes';
import { FButton } from '#/ui/buttons/FButton';
import { SegmentedTabs } from '#/ui/choices/SegmentedTabs';
import { TextInput } from '#/ui/inputs/TextInput';
import { CloseTitleHeader } from '#/ui/layout/CloseTitleHeader';
import { FormScreen } from '#/ui/layout/FormScreen';
import { fontFamily, nanumSquare, Palette } from '#/ui/theme';
import { managerLabel, staffLabel } from '../team/teamRows';
import { CheckedLine } from './CheckedLine';
import { ConditionsModal } from './ConditionsModal';
import { PrivacyTip } from './PrivacyTip';
import type { TeamEntry } from './teamChanges';
import { useTeamMember } from './useTeamMember';

declare module '#/core/scenes' {
  interface SceneProps {
    teamManageAdd: TeamEntry & {
      /** Called once the scene has closed after a change. */
      onRefresh: () => unknown;
      /** An entry of the team is shown, which can only be removed. Otherwise somebody new is invited. */
      isExistMember?: boolean;
      passEmail?: string;
      isOwner?: boolean;
    };
  }
}

const emailQuestion = '초대할 사람의 이메일 주소를 입력해주세요.';
/** The same for both roles. */
const permissions = ['통화기록(수발신 기록, 메모) 조회', '통화 녹음/녹취파일', '연락처 정보 조회'];
const hintColor = '#aeaeae';

/** Invites somebody to the team, or shows a member or an invitation and removes it. */
export function SalesTeamMemberScreen(properties: SceneProps['teamManageAdd']) {
  const { isExistMember = false, isOwner, passEmail } = properties;
  const form = useTeamMember(properties);
  const removeButton = isExistMember && !isOwner ? <RemoveButton onPress={form.remove} /> : undefined;
  return (
    <FormScreen
      header={<CloseTitleHeader title="팀추가" titleStyle={removeButton && styles.centred} rightItem={removeButton} />}
      footer={<RequestButton disabled={isExistMember} onPress={form.askToConfirm} />}
      contentStyle={styles.form}
      isBusy={form.isSending}
    >
      <Text style={styles.question}>{emailQuestion}</Text>
      <View style={styles.underline}>
        {isExistMember ? (
          <Text style={styles.fixedEmail}>{passEmail}</Text>
        ) : (
          <TextInput
            accessibilityLabel={emailQuestion}
            value={form.email}
            onChangeText={form.setEmail}
            placeholder="sales@example.com"
            placeholderTextColor={hintColor}
            keyboardType="email-address"
            autoCapitalize="none"
            autoCorrect={false}
            selectTextOnFocus={false}
            style={styles.field}
          />
        )}
      </View>

      <Text style={[styles.question, styles.roleQuestion]}>추가할 팀원에게 부여할 권한을 선택해주세요.</Text>
      <SegmentedTabs
        values={[staffLabel, managerLabel]}
        selectedIndex={form.roleTab}
        onChange={form.setRoleTab}
        disabled={isExistMember}
      />
      <PrivacyTip />
      <View style={styles.permissions}>
        {permissions.map((title) => (
          <CheckedLine key={title} text={title} />
        ))}
      </View>

      <ConditionsModal isVisible={form.isConfirming} onConfirm={form.invite} onCancel={form.cancel} />
    </FormScreen>
  );
}

function RemoveButton({ onPress }: { onPress: () => void }) {
  return (
    <TouchableOpacity accessibilityRole="button" onPress={onPress} style={styles.remove}>
      <Text style={styles.removeText}>팀원삭제</Text>
    </TouchableOpacity>
  );
}

function RequestButton({ disabled, onPress }: { disabled: boolean; onPress: () => void }) {
  return (
    <View style={styles.bar}>
      <FButton
        color="blue"
        bgColor={disabled ? '#ced0d4' : ''}
        disable={disabled}
        onPress={onPress}
        style={styles.request}
      >
        <FButton.MainText>정보조회 권한 요청하기</FButton.MainText>
      </FButton>
    </View>
  );
}

const styles = StyleSheet.create({
  // By as much as the button at the right is wider than the one at the left.
  centred: { marginLeft: 40 },
  remove: { minWidth: 90, height: 50, alignItems: 'center', justifyContent: 'center' },
  removeText: { fontFamily, fontSize: 15, color: '#ff3a00' },
  form: { padding: 20, paddingTop: 30 },
  question: { fontFamily: nanumSquare.bold, fontSize: 16, lineHeight: 22, color: Palette.black },
  underline: {
    height: 48,
    justifyContent: 'center',
    marginTop: 15,
    borderBottomWidth: 2,
    borderBottomColor: Palette.deepSkyBlue,
  },
  field: { flex: 1, padding: 0, fontSize: 16, color: Palette.black },
  fixedEmail: { fontFamily, fontSize: 16, color: hintColor },
  roleQuestion: { marginTop: 40, marginBottom: 30 },
  permissions: { gap: 18, marginTop: 33 },
  bar: { paddingHorizontal: 30, paddingVertical: 10, borderTopWidth: 1, borderTopColor: Palette.whiteGrey },
  request: { height: 50 },
});
