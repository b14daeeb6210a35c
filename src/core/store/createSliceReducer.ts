import type { StoreAction } from './StoreAction';

// Payloads are checked where actions are made; the table below only routes them.
type Handlers<State> = Record<string, (state: State, data: any) => State>;

/** A reducer from a table "action type → new state"; any other action returns the same record. */
export function createSliceReducer<State>(initialState: State, handlers: Handlers<State>) {
  return (state: State = initialState, action: StoreAction): State => {
    const handle = Object.hasOwn(handlers, action.type) ? handlers[action.type] : undefined;
    return handle ? handle(state, action.data) : state;
  };
}
