/*
 * Lists the rows that `useManagerList` has loaded, with a button below for a new invitation. A
 * failed load puts a retry above the list.
 */
import { FlatList } from 'react-native';
import { MemberRow, MemberRowLine } from '#/domain/managers/MemberRow';
import { CloseTitleHeader } from '#/ui/layout/CloseTitleHeader';
import { LoadFailed } from '#/ui/layout/LoadFailed';
import { Screen } from '#/ui/layout/Screen';
import { BottomConfirmButton } from '../../partners/form/BottomConfirmButton';
import { useManagerList } from './useManagerList';

/** Who manages the workplace, and who is invited to. An expired invitation can be sent again. */
export function ExpenseManagerListScreen() {
  const { rows, isLoading, hasFailed, reload, invite, resend } = useManagerList();
  // `invitation` is taken out of the row before the rest is spread, because `MemberRow` wants a
  // word in its place: 'expired' or 'sent', or undefined for somebody who has joined. Only an
  // expired one gets an `onPress`.
  return (
    <Screen header={<CloseTitleHeader title="관리자 리스트" />} isBusy={isLoading}>
      <FlatList
        data={rows}
        renderItem={({ item: { invitation, ...member } }) => (
          <>
            <MemberRow
              {...member}
              invitation={invitation && (invitation.isExpired ? 'expired' : 'sent')}
              onPress={invitation?.isExpired ? () => resend(invitation) : undefined}
            />
            <MemberRowLine />
          </>
        )}
        ListHeaderComponent={hasFailed ? <LoadFailed onRetry={reload} /> : null}
      />
      <BottomConfirmButton isConfirm confirmTitle="+ 관리자 추가하기" onPress={invite} />
    </Screen>
  );
}
