import { FlatList, StyleSheet } from 'react-native';
import { MemberRow, MemberRowLine } from '#/domain/managers/MemberRow';
import { LoadFailed } from '#/ui/layout/LoadFailed';
import { Screen } from '#/ui/layout/Screen';
import { SalesProfileImage } from '../frame/SalesProfileImage';
import { SalesTabBar } from '../frame/SalesTabBar';
import { TeamHeader } from './TeamHeader';
import { badgeOf, staffRoleId, titleOf } from './teamRows';
import { useSalesTeam } from './useSalesTeam';

/** Everybody who works in the sales workplace, or is invited to. */
export function SalesTeamScreen() {
  const { rows, mayAdd, isLoading, hasFailed, reload, addMember, openMember } = useSalesTeam();
  return (
    <Screen header={<TeamHeader onPressAdd={mayAdd ? addMember : undefined} />} isBusy={isLoading}>
      <FlatList
        data={rows}
        renderItem={({ item }) => (
          <>
            <MemberRow
              portrait={
                <SalesProfileImage size={42} profileImage={item.imageUrl} isOwner={item.roleId > staffRoleId} />
              }
              title={titleOf(item)}
              email={item.email}
              invitation={badgeOf(item)}
              onPress={() => openMember(item)}
            />
            <MemberRowLine />
          </>
        )}
        ListHeaderComponent={hasFailed ? <LoadFailed onRetry={reload} /> : null}
        contentContainerStyle={styles.rows}
      />
      <SalesTabBar selectIndex={4} />
    </Screen>
  );
}

const styles = StyleSheet.create({ rows: { paddingBottom: 20 } });
