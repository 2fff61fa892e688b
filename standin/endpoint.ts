/** How an endpoint of the played back ends is written: a few lines beside the data it answers from. */
import type { Account } from './accounts';
import type { World } from './data/world';

export interface Call {
  /** The values of the `:names` in the endpoint's path. */
  ids: Record<string, string>;
  query: URLSearchParams;
  // What a client sent is checked by the endpoint as far as its answer needs it.
  // eslint-disable-next-line @typescript-eslint/no-explicit-any
  body: any;
  /** The body as it came, for uploads. */
  bytes: Buffer;
  headers: Record<string, string | undefined>;
  account: Account;
  /** Changes stay until the next reset. */
  world: World;
}

export interface Endpoint {
  method: string;
  path: string;
  access: 'signed' | 'token' | 'public';
  /**
   * The reply's own fields; the success marks of the envelope are added. A text or a `FileReply` is sent as it is. In both `{web}` stands
   * for the address of the played web.
   */
  answer: (call: Call) => object | string | void;
}

/** An endpoint that takes only calls signed with the user's secret. */
export function signed(method: string, path: string, answer: Endpoint['answer']): Endpoint {
  return { method, path, access: 'signed', answer };
}

/** An endpoint of the older kind, which looks at the token alone. */
export function unsigned(method: string, path: string, answer: Endpoint['answer']): Endpoint {
  return { method, path, access: 'token', answer };
}

/** An address that anybody may call: a page, a picture, another maker's service. Its record gets no envelope. */
export function open(method: string, path: string, answer: (call: Omit<Call, 'account'>) => object | string): Endpoint {
  return { method, path, access: 'public', answer };
}

/** Endpoints by the back end that answers them below `/dev/<name>`; `web` is the rest of the internet. */
export type BackEnds = Partial<Record<'main' | 'payroll' | 'bank' | 'expense' | 'sales' | 'web', Endpoint[]>>;

/** An answer that is no record: a page, a picture, a recording. */
export class FileReply {
  constructor(
    readonly type: string,
    readonly content: string | Uint8Array,
    readonly status = 200,
  ) {}
}

/** A file that never ends: after its beginning the filler is sent again and again, until the caller hangs up. */
export class EndlessReply extends FileReply {
  constructor(
    type: string,
    beginning: string,
    readonly filler: string,
  ) {
    super(type, beginning);
  }
}

/** Thrown by an endpoint to refuse a call as the real back end would: with a code and a message. */
export class Refusal {
  constructor(
    readonly code: number,
    readonly message: string,
    /** What else the caller reads from the refusal. */
    readonly fields: object = {},
  ) {}
}

export function refuse(code: number, message: string, fields?: object): never {
  throw new Refusal(code, message, fields);
}
