/** How the actions of the state store are named and made. */
export const REQUEST = 'REQUEST';
export const SUCCESS = 'SUCCESS';
export const FAILURE = 'FAILURE';

/** The three actions of one piece of background work: it is asked for, and then succeeds or fails. */
export interface RequestTypes {
  /**
   * The full type, such as 'GET_STORE_LIST_REQUEST', and not the bare suffix that the constant of
   * the same name holds.
   */
  REQUEST: string;
  SUCCESS: string;
  FAILURE: string;
}

/**
 * The data travels under `payload`, unlike the actions of `createAction`, whose fields lie beside
 * `type`.
 */
export interface RequestAction<Payload = unknown> {
  type: string;
  payload: Payload;
}

/**
 * Joins base and suffix with an underscore: 'SAVE_SCHEDULE' gives 'SAVE_SCHEDULE_REQUEST' and its
 * two siblings. Each base must be unique, or reducers could not tell two requests apart.
 */
export function createRequestTypes(base: string): RequestTypes {
  return { REQUEST: `${base}_${REQUEST}`, SUCCESS: `${base}_${SUCCESS}`, FAILURE: `${base}_${FAILURE}` };
}

/**
 * The outer call fixes the type, the inner one the payload. A payload that is left out becomes an
 * empty object, which counts as true in a reducer that applies `Boolean`; null, false and 0 pass
 * through unchanged.
 */
function actionMaker<Payload>(type: string) {
  return (payload: Payload = {} as Payload): RequestAction<Payload> => ({ type, payload });
}

/** The makers of a request's three actions. `Asked` is what a screen sends along, `Result` what the work gives. */
export function createType<Asked = object, Result = unknown>(types: RequestTypes) {
  return {
    REQUEST: actionMaker<Asked>(types.REQUEST),
    SUCCESS: actionMaker<Result>(types.SUCCESS),
    FAILURE: actionMaker<unknown>(types.FAILURE),
  };
}

/** The maker of a plain action: it takes the values of the named fields in their order. */
export function createAction<Fields extends object = object>(type: string, ...names: (keyof Fields & string)[]) {
  // Pairs names and values by index: the type 'track_scene_title' with the name 'title', called
  // with 'Home', gives { type: 'track_scene_title', title: 'Home' }. A value left out becomes an
  // undefined field and a surplus one is dropped. The compiler checks neither the number nor the
  // order of the values. A field called `type` would overwrite the action's own, since the fields
  // are spread last.
  return (...values: Fields[keyof Fields][]) =>
    ({ type, ...Object.fromEntries(names.map((name, index) => [name, values[index]])) }) as { type: string } & Fields;
}

/**
 * These are single strings for `createAction`, without request, success and failure forms.
 */
export const TRACK_SCENE_TITLE = 'track_scene_title';
export const TRACK_ROUTER_IS_OPEN = 'track_router_is_open';
export const DRAWER_REFRESH = 'drawer_refresh';
export const NEW_POST_NUMBER = 'new_post_number';
export const GET_RECRUIT_INFO = 'get_recruit_info';
export const PUT_RECRUIT_INFO = 'put_recruit_info';
export const INIT_USE_RECRUITMENT_PROMOTION = 'init_use_recruitment_promotion';
export const USE_RECRUITMENT_PROMOTION_SUCCESS = 'use_recruitment_promotion_success';

/**
 * From here on each constant is an object of three strings, so a reducer's case has to name one of
 * them, such as `PUT_PUSH_TOKEN.REQUEST`; the object itself would match no action.
 */
export const PUT_PUSH_TOKEN = createRequestTypes('PUT_PUSH_TOKEN');
export const REGISTER_SEND_CRASH_LOG = createRequestTypes('REGISTER_SEND_CRASH_LOG');
export const GET_STORE_LIST = createRequestTypes('GET_STORE_LIST');
export const PUT_STORE_LIST = createRequestTypes('PUT_STORE_LIST');
export const PUT_LIST_EMPTY_MESSAGE_INDEX = createRequestTypes('PUT_LIST_EMPTY_MESSAGE_INDEX');
export const GET_STORE_PROFILE = createRequestTypes('GET_STORE_PROFILE');
export const POST_DASHBOARD_TUTORIAL_START = createRequestTypes('POST_DASHBOARD_TUTORIAL_START');

export const GET_SCHEDULE_EDIT = createRequestTypes('GET_SCHEDULE_EDIT');
export const GET_SCHEDULE_TEMPLATE = createRequestTypes('GET_SCHEDULE_TEMPLATE');
export const GET_SCHEDULE_LIST = createRequestTypes('GET_SCHEDULE_LIST');
export const REVERT_SCHEDULE = createRequestTypes('REVERT_SCHEDULE');
export const SAVE_SCHEDULE = createRequestTypes('SAVE_SCHEDULE');
export const CHECK_SCHEDULE_TUTORIAL = createRequestTypes('CHECK_SCHEDULE_TUTORIAL');
export const INSERT_SCHEDULE = createRequestTypes('INSERT_SCHEDULE');
export const DELETE_SCHEDULE = createRequestTypes('DELETE_SCHEDULE');
export const SET_SPINNER = createRequestTypes('SET_SPINNER');
export const SET_SCHEDULE_TUTORIAL = createRequestTypes('SET_SCHEDULE_TUTORIAL');
export const SET_SELECTED_CELL = createRequestTypes('SET_SELECTED_CELL');
export const SWAP_CELLS = createRequestTypes('SWAP_CELLS');
export const GET_SCHEDULE_PERMISSION = createRequestTypes('GET_SCHEDULE_PERMISSION');
export const POST_SCHEDULE_PERMISSION = createRequestTypes('POST_SCHEDULE_PERMISSION');
export const SET_SCHEDULE_SETTING = createRequestTypes('SET_SCHEDULE_SETTING');
export const SET_SCHEDULE_IS_FIRST = createRequestTypes('SET_SCHEDULE_IS_FIRST');
export const FIND_BY_STORE_ID_AND_IS_ENABLED = createRequestTypes('FIND_BY_STORE_ID_AND_IS_ENABLED');
export const IS_SAVE_RESET = createRequestTypes('IS_SAVE_RESET');
