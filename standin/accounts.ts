/** Who can sign in to the stand-ins. The played host writes these credentials, the played back ends know them. */
export interface Account {
  userId: string;
  token: string;
  secret: string;
  /** Country of the account: the host signs in the first account of the launch country, else the one abroad. */
  country: string;
}

export const accounts: readonly Account[] = [
  { userId: '1001', token: 'token-of-owner', secret: 'secret-of-owner', country: 'KR' },
  { userId: '1002', token: 'token-of-owner-abroad', secret: 'secret-of-owner-abroad', country: 'US' },
  { userId: '1003', token: 'token-of-newcomer', secret: 'secret-of-newcomer', country: 'KR' },
];
