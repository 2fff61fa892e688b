/*
 * Feeds the settings menu and decides how it is left. The close button and the back key take the
 * same way out, through `leaveForLastTab` with the dashboard as the scene to open. The clock-in
 * text is a copy in state, read again upon a host update named `StoreInfoSetting`.
 */
import { useEffect, useState } from 'react';
import { CommonData } from '#/core/commonData';
import { useHostUpdate } from '#/core/hostRequests';
import { useBackKey, useOwnScene, type OwnScene } from '#/core/ownScene';
import { openScene } from '#/core/scenes';
import { leaveForLastTab } from '#/domain/tabBar/leaveForLastTab';
import { NavCloseButton } from '#/ui/navigation/navButtons';
import { commuteTypeText } from './commuteTypeText';

const closeMenu = (menu: OwnScene) => void leaveForLastTab(menu, () => openScene('dashboard'));

export function useStoreInfoSetting() {
  const scene = useOwnScene();
  const [commuteType, setCommuteType] = useState(commuteTypeText);
  useHostUpdate('StoreInfoSetting', () => setCommuteType(commuteTypeText()));

  useEffect(() => scene.refresh({ left: <NavCloseButton onPress={() => closeMenu(scene)} /> }), [scene]);
  useBackKey(() => {
    closeMenu(scene);
    // Marks the key as handled, so the default way back does not run as well.
    return true;
  });

  return {
    commuteType,
    // The shipping flag is read at the press, not when the menu is drawn.
    openDevices: () =>
      openScene('deviceManagement', { dashboardInfo: { shipping: CommonData.getInstance().getIsShipping() } }),
    openViewPermission: () => openScene('staffWorkLogViewPermission'),
  };
}
