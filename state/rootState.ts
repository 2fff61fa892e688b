/** The state store's slices, and how components read them and tell the store something. */
import { useDispatch, useSelector } from 'react-redux';
import { combineReducers, type Action, type Dispatch } from 'redux';
import { recruit } from './recruit';
import { route } from './route';
import { schedule } from './schedule';
import { store } from './store';

export const rootReducer = combineReducers({ route, recruit, store, schedule });

export type RootState = ReturnType<typeof rootReducer>;

export const useAppState = useSelector.withTypes<RootState>();
export const useAppDispatch = useDispatch.withTypes<Dispatch<Action>>();
