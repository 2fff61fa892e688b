/** The way to the main back end for the few screens that judge the reply and tell of a failure themselves. */
import { BASE_DOMAIN } from '#/core/configuration';
import { AuthService } from '#/core/storage/AuthService';
import { readJson } from './readJson';
import { generateCommonHeaderData, overNetwork, type ServerReply } from './reply';

const json = 'application/json;charset=UTF-8';

/**
 * Resolves with the reply whatever its code, and rejects with an error when there is none to read. Shows no alert.
 * A record is sent as JSON, a text as it is.
 */
export async function directPost<Reply = unknown>(
  path: string,
  content: object | string,
): Promise<ServerReply & Partial<Reply>> {
  const storage = AuthService.getInstance();
  const [token, userId] = await Promise.all([storage.getToken(), storage.getUserId()]);
  const [type, body] = typeof content === 'string' ? ['text/plain', content] : [json, JSON.stringify(content)];
  const headers = {
    Accept: json,
    'Content-Type': type,
    'access-token': token ?? '',
    user_id: userId ?? '',
    ...generateCommonHeaderData(),
  };
  const response = await overNetwork(fetch(BASE_DOMAIN + path, { method: 'POST', headers, body }));
  return (readJson(await overNetwork(response.text())) ?? {}) as ServerReply & Partial<Reply>;
}
