/** The answers come from the played phone. Without one all is allowed here, and the browser asks when it is used. */
import { playedPhone } from './browserHost';
import type { Permission } from './permissions';

declare module './browserHost' {
  interface PlayedPhone {
    /** What the app has not been allowed so far. */
    missingPermissions: Permission[];
    /** What the user says when asked for one of those. */
    permissionAnswer: 'allow' | 'refuse';
    /** Every one that the app has asked for, oldest first. */
    askedPermissions: Permission[];
    isLocationOn: boolean;
    systemVersion: number;
  }
}

/** A browser counts as an Android phone of this API level. */
export const systemVersion = (): number => playedPhone()?.systemVersion ?? 35;

export async function hasPermission(permission: Permission): Promise<boolean> {
  return !playedPhone()?.missingPermissions.includes(permission);
}

export async function requestPermission(permission: Permission): Promise<boolean> {
  const phone = playedPhone();
  phone?.askedPermissions.push(permission);
  if (phone?.permissionAnswer === 'allow') {
    phone.missingPermissions = phone.missingPermissions.filter((missing) => missing !== permission);
  }
  return hasPermission(permission);
}

export const isLocationOn = async (): Promise<boolean> => playedPhone()?.isLocationOn ?? true;
