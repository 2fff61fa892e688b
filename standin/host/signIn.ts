import type { Account } from '../accounts';
import configuration from '../configuration.json';

/** What the host leaves in the shared store once a user has signed in. */
export const signInOf = ({ token, userId, secret }: Account): Record<string, string> => ({
  token,
  user_id: userId,
  secret,
  auth_type: 'email',
  firebase_token: `push-${userId}`,
  native_bottom_navigation_bar_click: 'false',
  native_top_navigation_bar_click: 'false',
});

const userKeys = ['store_id', 'store_name', 'base_tab_name', configuration.HOST_KEY_SCENE_INFO];
const userKeyBeginnings = /^(zorvel_|biometric|payroll_|insurance|authority|staffInfo|finance_)/;

/** What the host removes from the shared store at a sign-out, besides the sign-in itself. */
export const isForgottenAtSignOut = (key: string) => userKeys.includes(key) || userKeyBeginnings.test(key);
