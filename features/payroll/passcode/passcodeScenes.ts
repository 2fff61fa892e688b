import { openScene, replaceScene } from '#/core/scenes';

export const enterPayroll = () => replaceScene('salaryTab', { isReal: true, needToUpdate: true });

export function openPasscodeChange({ startCurrentPassword }: { startCurrentPassword: boolean }): void {
  openScene('zorvelSettingChangePasscode', { isFirst: false, startCurrentPassword });
}
