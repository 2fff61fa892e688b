/** What both ways to the back ends share: methods, the reply's envelope, common headers and codes. */
import { languageService } from '#/core/language';
import { AuthService } from '#/core/storage/AuthService';
import { strings } from '#/core/texts/strings';
import { appVersion, deviceId, deviceTimeZone } from '#/platform/device';
import { readJson } from './readJson';

export const HEADERS_METHOD = Object.freeze({
  get: 'get',
  post: 'post',
  put: 'put',
  delete: 'delete',
  patch: 'patch',
});

export type RequestMethod = keyof typeof HEADERS_METHOD;

/** The envelope of every reply; an endpoint's own fields stand beside these. */
export interface ServerReply {
  success?: boolean;
  return_code?: number;
  return_message?: string;
  error?: { message?: string; errorMessage?: string };
}

export const SUCCESSFUL_RESPONSE = { OK: 200, AUTH_ERROR: 403 } as const;

/** Paths whose failures stay silent and never end the sign-in. */
export const WHITE_URL: Readonly<Record<string, string>> = {
  '/api/auth/logout': 'logout',
  '/api/v3/user/updatePushToken': 'updatePushToken',
  '/api/v3/health/serverStatus': 'serverStatus',
  '/api/v3/appLog/insertLog': 'insertLog',
  '/api/v3/appLog/insertLogList': 'insertLogList',
  '/api/v3/rolls/commuteList': 'commuteList',
  '/api/v3/user/getProfile': 'getProfile',
  '/api/v3/banner/': 'banner',
  '/api/v3/banner/reads': 'reads',
  '/api/v3/banner/list': 'list',
};

export function generateCommonHeaderData(): Record<string, string> {
  return {
    'app-version': appVersion(),
    locale: languageService.defaultLan,
    timezone: deviceTimeZone(),
    uuid: deviceId(),
  };
}

/** Explanations for the user come as texts; anything else explains nothing. */
export const wordsOf = (value: unknown) => (typeof value === 'string' ? value : '');

/** The server has turned the request away. From 500 on it has failed itself, and may have acted before that. */
export const isRefusingStatus = (status: number) => status >= 400 && status < 500;

/** A gateway has got no answer from the service behind it. */
export const isGatewayStatus = (status: number) => status === 502 || status === 504;

/** For status 403. Whoever has signed in anew while the call was under way must not hear that the sign-in has expired. */
export async function textOfExpiry(sentToken: string | undefined): Promise<string> {
  const token = (await AuthService.getInstance().getToken()) ?? '';
  return (sentToken ?? token) === token ? strings.invalidToken : strings.invalidAttempt;
}

/** Waits for a step over the network. A platform's own words for a lost connection are replaced by a text for users. */
export async function overNetwork<Result>(step: Promise<Result>): Promise<Result> {
  try {
    return await step;
  } catch {
    throw new Error(strings.checkYourNetwork);
  }
}

export class ErrorHandler {
  /** The reply's record; fails with a text for the user when there is none to read. */
  async validateResponse(response: Response | null | undefined): Promise<ServerReply | null> {
    if (response?.status === SUCCESSFUL_RESPONSE.AUTH_ERROR) throw new Error(strings.invalidToken);
    if (!response?.ok) throw new Error(strings.invalidAttempt);
    return readJson(await overNetwork(response.text())) as ServerReply | null;
  }

  getErrorMsgForUser(message?: string | null): string {
    return message || strings.invalidAttempt;
  }
}
