import { handOff } from '#/core/handOff';
import type { OwnScene } from '#/core/ownScene';
import { popScene } from '#/core/scenes';
import { AuthService } from '#/core/storage/AuthService';

/**
 * Closes a scene that the host's payroll automation settings may have led to, and then gives control back to them.
 * `fromHome` runs in place of the closing when the home tab was the last one chosen.
 */
export async function leaveForLastTab(scene: OwnScene, fromHome?: () => void): Promise<void> {
  const lastTab = await AuthService.getInstance().getItem('base_tab_name');
  // A second press must not close the scene below as well.
  if (!scene.isOnTop()) return;
  if (lastTab === 'dashboardTab' && fromHome) return fromHome();
  popScene();
  if (lastTab === 'payrollSettingTab') await handOff('goAutomationSetting', 'PayrollSettingActivity');
}
