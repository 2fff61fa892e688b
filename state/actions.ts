/** What screens, the router and the workers tell the state store. */
import type { getProfile } from '#/api/clients/user';
import type { newStoreList } from '#/api/clients/store';
import * as types from './actionTypes';
import { createAction, createType } from './actionTypes';
import type { RecruitState } from './recruit';
import type {
  DayLoad,
  LoadedDay,
  LoadedTemplates,
  LoadedWeek,
  ScheduleDeletion,
  ScheduleInsertInput,
  ScheduleSwap,
  SelectionChange,
  SelectionMap,
  SpinnerChange,
  TutorialCheck,
  WeekLoad,
} from './scheduleRecords';
import type { StoreGroupRecord } from './storeGroups';

// Where the router is, and the number of new posts on the timeline

export const trackSceneTitle = createAction<{ title: string }>(types.TRACK_SCENE_TITLE, 'title');
/**
 * The name passed as a string must be the field that the route reducer reads, here
 * `action.isDrawerOpen`.
 */
export const trackRouterIsOpen = createAction<{ isDrawerOpen: boolean }>(types.TRACK_ROUTER_IS_OPEN, 'isDrawerOpen');
export const trackDrawerRefresh = createAction<{ drawerRefresh: boolean }>(types.DRAWER_REFRESH, 'drawerRefresh');
/**
 * Carries the total, which replaces the number in the route state and is not added to it.
 */
export const newPostNumber = createAction<{ isNewPostNumber: number }>(types.NEW_POST_NUMBER, 'isNewPostNumber');

// Recruiting

export const getRecruitInfo = createAction(types.GET_RECRUIT_INFO);
/**
 * The recruit reducer spreads `info` over its state: fields left out keep their values, but one
 * given as undefined is overwritten.
 */
export const putRecruitInfo = createAction<{ info: Partial<RecruitState> }>(types.PUT_RECRUIT_INFO, 'info');
/**
 * Makes an action and is no React hook, whatever its first word suggests, so it can be called
 * outside components.
 */
export const useRecruitmentPromotionSuccess = createAction(types.USE_RECRUITMENT_PROMOTION_SUCCESS);
export const initUseRecruitmentPromotion = createAction(types.INIT_USE_RECRUITMENT_PROMOTION);

// Workplaces and the signed-in user

/** Asked with the device's token at each start of the workplace list: it is sent only where the server lacks it. */
export const putPushToken = createType<string, string>(types.PUT_PUSH_TOKEN);
export const registerSendCrashLog = createType(types.REGISTER_SEND_CRASH_LOG);
/**
 * The result type follows what `newStoreList` resolves to, so a change in that client surfaces
 * here when compiling.
 */
export const getStoreList = createType<{ refreshing: boolean }, Awaited<ReturnType<typeof newStoreList>>>(
  types.GET_STORE_LIST,
);
export const putStoreList = createType<StoreGroupRecord[], StoreGroupRecord[]>(types.PUT_STORE_LIST);
export const putListEmptyMessageIndex = createType<number, number>(types.PUT_LIST_EMPTY_MESSAGE_INDEX);
export const getStoreProfile = createType<object, Awaited<ReturnType<typeof getProfile>>>(types.GET_STORE_PROFILE);
export const postDashboardTutorialStart = createType(types.POST_DASHBOARD_TUTORIAL_START);

// Schedules

export const getScheduleEditAction = createType<WeekLoad, LoadedWeek>(types.GET_SCHEDULE_EDIT);
/**
 * SUCCESS brings the list together with the server's count, and the reducer replaces both at once
 * so that they stay in step.
 */
export const getScheduleTemplateAction = createType<object, LoadedTemplates>(types.GET_SCHEDULE_TEMPLATE);
/**
 * REQUEST also resets the weekly editor in the reducer, so asking for a day drops the weeks and
 * the selection held there.
 */
export const getScheduleListAction = createType<DayLoad, LoadedDay>(types.GET_SCHEDULE_LIST);
/** Asked with the key of the week that is shown. */
export const revertScheduleAction = createType<string>(types.REVERT_SCHEDULE);
/**
 * Only SUCCESS sets the editor's `isSave`, but both outcomes mark the overview as due for a
 * reload.
 */
export const saveScheduleAction = createType(types.SAVE_SCHEDULE);
export const checkScheduleTutorialAction = createType<TutorialCheck, boolean>(types.CHECK_SCHEDULE_TUTORIAL);
export const insertScheduleAction = createType<ScheduleInsertInput>(types.INSERT_SCHEDULE);
export const deleteScheduleAction = createType<ScheduleDeletion>(types.DELETE_SCHEDULE);
/**
 * The reducer acts on SUCCESS alone, so that is the one to dispatch for a spinner to change. The
 * payload has a `type` of its own, naming the part of the state.
 */
export const setSpinnerAction = createType<SpinnerChange, SpinnerChange>(types.SET_SPINNER);
export const setScheduleTutorialAction = createType(types.SET_SCHEDULE_TUTORIAL);
/**
 * REQUEST asks with changes to some cells, while SUCCESS must bring the complete new map, because
 * the reducer replaces the old one with it.
 */
export const setSelectedCellAction = createType<SelectionChange, SelectionMap>(types.SET_SELECTED_CELL);
export const swapCellsAction = createType<ScheduleSwap>(types.SWAP_CELLS);
/** Asked with a function, which hears whether the editor may open. */
export const getSchedulePermissionAction = createType<(mayOpen: boolean) => void>(types.GET_SCHEDULE_PERMISSION);
export const postSchedulePermissionAction = createType(types.POST_SCHEDULE_PERMISSION);
/**
 * SUCCESS takes the flag itself. Called without it, the payload becomes an empty object and the
 * reducer reads that as true.
 */
export const setScheduleSettingAction = createType<object, boolean>(types.SET_SCHEDULE_SETTING);
export const setScheduleIsFirstAction = createType(types.SET_SCHEDULE_IS_FIRST);
export const findByStoreIdAndIsEnabledAction = createType(types.FIND_BY_STORE_ID_AND_IS_ENABLED);
/**
 * SUCCESS puts `isSave` back to false once a save has been noticed; the schedule reducer ignores
 * the other two.
 */
export const isSaveReset = createType(types.IS_SAVE_RESET);
