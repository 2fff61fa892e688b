import type { Account } from '../accounts';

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
