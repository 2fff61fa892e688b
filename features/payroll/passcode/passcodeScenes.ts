/*
 * Leads on from the passcode screens, either replacing the given scene with the salary tab or
 * opening the passcode change.
 */
import type { OwnScene } from '#/core/ownScene';
import { openScene } from '#/core/scenes';

export const enterPayroll = (scene: OwnScene) => scene.replaceWith('salaryTab', { isReal: true, needToUpdate: true });

export function openPasscodeChange({ startCurrentPassword }: { startCurrentPassword: boolean }): void {
  openScene('zorvelSettingChangePasscode', { isFirst: false, startCurrentPassword });
}
