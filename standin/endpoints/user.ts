import { signed } from '../endpoint';

export const userEndpoints = [
  signed('GET', '/api/v3/user/getProfile', ({ account, world }) => ({
    profileVO: world.users.find(({ user_id }) => String(user_id) === account.userId),
  })),
];
