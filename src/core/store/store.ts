import { applyMiddleware, createStore } from 'redux';
import { thunk, type ThunkDispatch } from 'redux-thunk';
import { rootReducer, type RootState } from './rootReducer';
import type { StoreAction } from './StoreAction';

export type AppDispatch = ThunkDispatch<RootState, unknown, StoreAction>;

/** The one store of the app, in memory only. Screens reach it through `useAppSelector`. */
export const store = createStore(rootReducer, applyMiddleware<AppDispatch, RootState>(thunk));
