import type { ThunkAction } from 'redux-thunk';
import type { RootState } from './rootReducer';
import type { StoreAction } from './StoreAction';

/** An asynchronous action: `dispatch` returns what it returns. */
export type AppThunk<Result = void> = ThunkAction<Result, RootState, unknown, StoreAction>;
