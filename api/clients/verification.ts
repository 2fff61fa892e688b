/** Checks that a telephone number or an e-mail address belongs to the user, by a code sent there. */
import { unsignedPost } from './endpoint';

export const verificationKind = { phone: 1, email: 2 } as const;
export type VerificationKind = (typeof verificationKind)[keyof typeof verificationKind];

/** The record that has a code sent. The telephone number begins with its calling code and holds digits only. */
export interface CodeRequest {
  phone?: string;
  email?: string;
  [field: string]: unknown;
}

interface CodeCheck extends Pick<CodeRequest, 'phone' | 'email'> {
  type: VerificationKind;
  code: string;
  app_type: number;
}

export const verificationCode = unsignedPost<CodeRequest>('/api/v3/verification/send/verificationCode');
export const verifyCode = unsignedPost<CodeCheck>('/api/v3/verification/verifyCode');

// Offered by the server and used by no screen yet

export const confirmId = unsignedPost('/api/v3/verification/confirmId');
export const changeId = unsignedPost('/api/v3/verification/changeId');
