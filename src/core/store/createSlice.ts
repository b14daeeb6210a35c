import type { StoreAction } from './StoreAction';

// Each handler says what its data is.
type Handler<State> = (state: State, data: any) => State;

type ActionOf<Handle> = Handle extends (state: never, ...data: infer Data) => unknown
  ? (...data: Data) => StoreAction
  : never;

/**
 * A feature's share of the store, each action written once:
 *
 *     const { reducer, actions } = createSlice(initialState, {
 *       ARTICLES_SET_STATE: (state, data: Partial<ArticlesState>) => ({ ...state, ...data }),
 *     });
 *     export const articlesReducer = reducer;
 *     export const setArticlesState = actions.ARTICLES_SET_STATE;
 *
 * The store knows an action by its key here, so keys begin with the slice's name.
 */
export function createSlice<State, Handlers extends Record<string, Handler<State>>>(
  initialState: State,
  handlers: Handlers & Record<string, Handler<State>>,
) {
  const actions = Object.fromEntries(
    Object.keys(handlers).map((type) => [type, (data?: unknown): StoreAction => ({ type, data })]),
  ) as { [Type in keyof Handlers]: ActionOf<Handlers[Type]> };
  const reducer = (state: State = initialState, { type, data }: StoreAction): State => {
    const handle = Object.hasOwn(handlers, type) ? handlers[type] : undefined;
    return handle ? handle(state, data) : state;
  };
  return { reducer, actions };
}
