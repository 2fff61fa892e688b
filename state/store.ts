import type { UnknownAction } from 'redux';
import type { StoreModule } from '#/api/clients/store';
import type { UserProfile } from '#/api/clients/user';
import { joinName } from '#/core/nameJoiner';
import {
  GET_STORE_LIST,
  GET_STORE_PROFILE,
  POST_DASHBOARD_TUTORIAL_START,
  PUT_LIST_EMPTY_MESSAGE_INDEX,
  PUT_PUSH_TOKEN,
  PUT_STORE_LIST,
} from './actionTypes';
import { buildPayrollGroups, buildStoreGroups, type PayrollGroupRecord, type StoreGroupRecord } from './storeGroups';

export interface StoreState {
  /** No list of workplaces has been loaded yet, or none since it was emptied. */
  isInit: boolean;
  isSpinnerShow: boolean;
  /** The user's workplaces by company. */
  dataSource: StoreGroupRecord[];
  /** The push token that the server has had from this run of the app. */
  pushToken: string | null;
  /** The list is being reloaded by a pull. */
  refreshing: boolean;
  /** 0 when the user has no workplace, -1 otherwise. */
  listEmptyMessageIndex: number;
  profileImage: string;
  name: string;
  payRollStoreGroupIdList: PayrollGroupRecord[];
}

const initial: StoreState = {
  isInit: true,
  isSpinnerShow: false,
  dataSource: [],
  pushToken: null,
  refreshing: false,
  listEmptyMessageIndex: -1,
  profileImage: '',
  name: '',
  payRollStoreGroupIdList: [],
};

/** A list that cannot be read leaves the one before, as a failed load does. */
function withStoreList(state: StoreState, modules: StoreModule[]): StoreState {
  const settled = { ...state, refreshing: false, isSpinnerShow: false };
  try {
    return {
      ...settled,
      isInit: false,
      dataSource: buildStoreGroups(modules),
      payRollStoreGroupIdList: buildPayrollGroups(modules),
      listEmptyMessageIndex: modules.length > 0 ? -1 : 0,
    };
  } catch {
    return settled;
  }
}

function withProfile(state: StoreState, profile: UserProfile | null | undefined): StoreState {
  if (!profile) return state;
  const { profile_img, first_name, last_name } = profile;
  return { ...state, profileImage: profile_img ?? '', name: joinName(first_name, last_name) };
}

export function store(state = initial, { type, payload }: UnknownAction): StoreState {
  switch (type) {
    case PUT_PUSH_TOKEN.SUCCESS:
      return { ...state, pushToken: payload as string };
    case GET_STORE_LIST.REQUEST:
      return { ...state, isSpinnerShow: true, refreshing: (payload as { refreshing: boolean }).refreshing };
    case GET_STORE_LIST.SUCCESS:
      return withStoreList(state, (payload as { store_module_list: StoreModule[] }).store_module_list);
    case GET_STORE_LIST.FAILURE:
      return { ...state, refreshing: false, isSpinnerShow: false };
    case GET_STORE_PROFILE.SUCCESS:
      return withProfile(state, (payload as { profileVO?: UserProfile }).profileVO);
    case PUT_STORE_LIST.SUCCESS:
      return { ...state, dataSource: payload as StoreGroupRecord[], isInit: true };
    case PUT_LIST_EMPTY_MESSAGE_INDEX.SUCCESS:
      return { ...state, listEmptyMessageIndex: payload as number };
    case POST_DASHBOARD_TUTORIAL_START.REQUEST:
      return { ...state, isSpinnerShow: true };
    case POST_DASHBOARD_TUTORIAL_START.SUCCESS:
    case POST_DASHBOARD_TUTORIAL_START.FAILURE:
      return { ...state, isSpinnerShow: false };
    default:
      return state;
  }
}
