import type { UnknownAction } from 'redux';
import { DRAWER_REFRESH, NEW_POST_NUMBER, TRACK_ROUTER_IS_OPEN, TRACK_SCENE_TITLE } from './actionTypes';

export interface RouteState {
  /** The scene that the router is moving to; empty once it has arrived. */
  scene: string;
  isDrawerOpen: boolean;
  drawerRefresh: boolean;
  /** How many new posts the timeline has. */
  isNewPostNumber: number;
}

const initial: RouteState = { scene: '', isDrawerOpen: false, drawerRefresh: false, isNewPostNumber: 0 };

export function route(state = initial, action: UnknownAction): RouteState {
  switch (action.type) {
    case TRACK_SCENE_TITLE:
      return { ...state, scene: action.title as string };
    case TRACK_ROUTER_IS_OPEN:
      return { ...state, isDrawerOpen: action.isDrawerOpen as boolean };
    case DRAWER_REFRESH:
      return { ...state, drawerRefresh: action.drawerRefresh as boolean };
    case NEW_POST_NUMBER:
      return { ...state, isNewPostNumber: action.isNewPostNumber as number };
    default:
      return state;
  }
}
