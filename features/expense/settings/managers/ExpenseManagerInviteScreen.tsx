/*
 * Shows one form for two cases: a new invitation, and an expired one that is sent again.
 * `useManagerInvitation` holds the address, the chosen role and the sending, while `isExpired`
 * decides here what can be edited and what the button says. The permissions below the tabs are
 * worked out from the chosen role on each render, so they follow the tabs without state of their
 * own.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { SceneProps } from '#/core/scenes';
import { SegmentedTabs } from '#/ui/choices/SegmentedTabs';
import { TextInput } from '#/ui/inputs/TextInput';
import { CloseTitleHeader } from '#/ui/layout/CloseTitleHeader';
import { FormScreen } from '#/ui/layout/FormScreen';
import { BottomConfirmButton } from '../../partners/form/BottomConfirmButton';
import { formStyles } from '../../partners/form/formStyles';
import { expenseColors } from '../../frame/expenseColors';
import { managerRoles, permissionsOf } from './managerRoles';
import { PermissionRow } from './PermissionRow';
import { useManagerInvitation } from './useManagerInvitation';

/**
 * Adds this scene to the shared `SceneProps`, so that whoever opens `costManageAdd` is checked
 * against these members.
 */
declare module '#/core/scenes' {
  interface SceneProps {
    costManageAdd: {
      /**
       * The list of managers passes its `reload` here; the form hands it on to `useSending`.
       */
      onRefresh: () => unknown;
      /** An expired invitation is sent again as it was; the three members below describe it. */
      isExpired: boolean;
      /**
       * Read only when `isExpired` is true, like `passRoleId`: a new invitation passes '' and 0,
       * and neither is shown.
       */
      passEmail: string;
      passRoleId: number;
      /**
       * Must be given when `isExpired` is true, since the repeated sending names the invitation by
       * this id alone.
       */
      invitationCodeId?: number;
    };
  }
}

/**
 * Serves as the visible question and as the label of the input, which has no other name for a
 * screen reader.
 */
const emailQuestion = '초대할 사람의 이메일 주소를 입력해주세요.';

/** Invites a manager by e-mail, with one of three roles. */
export function ExpenseManagerInviteScreen(properties: SceneProps['costManageAdd']) {
  const { isExpired, passEmail } = properties;
  const form = useManagerInvitation(properties);
  // For an expired invitation the address is plain text and the tabs are disabled, because a
  // repeated sending carries neither: a change made here would be lost.
  return (
    <FormScreen
      header={<CloseTitleHeader title="관리자 권한 설정" />}
      footer={
        <BottomConfirmButton
          isConfirm
          confirmTitle={isExpired ? '초대코드 재발송' : '초대코드 발송하기'}
          onPress={() => void form.sendInvitation()}
        />
      }
      isBusy={form.isSending}
    >
      <Text style={formStyles.title}>{emailQuestion}</Text>
      <View style={formStyles.underline}>
        {isExpired ? (
          <Text style={[formStyles.field, styles.fixedEmail]}>{passEmail}</Text>
        ) : (
          <TextInput
            accessibilityLabel={emailQuestion}
            value={form.email}
            onChangeText={form.setEmail}
            placeholder="manager@example.com"
            placeholderTextColor={expenseColors.hint}
            keyboardType="email-address"
            autoCapitalize="none"
            autoCorrect={false}
            selectTextOnFocus={false}
            style={formStyles.field}
          />
        )}
      </View>

      <Text style={[formStyles.title, styles.roleQuestion]}>초대할 사람에게 부여할 권한을 선택해주세요..</Text>
      <SegmentedTabs
        values={managerRoles.map(({ label }) => label)}
        selectedIndex={form.roleIndex}
        onChange={form.setRoleIndex}
        disabled={isExpired}
      />
      <View style={styles.permissions}>
        {permissionsOf(form.role).map((permission) => (
          <PermissionRow key={permission.text} {...permission} />
        ))}
      </View>
    </FormScreen>
  );
}

const styles = StyleSheet.create({
  fixedEmail: { color: expenseColors.hint },
  roleQuestion: { marginTop: 36 },
  permissions: { gap: 4, marginTop: 20 },
});
