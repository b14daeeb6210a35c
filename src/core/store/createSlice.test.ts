/*
 * Checks that a slice's actions and reducer work together by key.
 */
import { createSlice } from './createSlice';

test('an action reaches its own handler only, with data of the handler’s type', () => {
  const { reducer, actions } = createSlice(
    { count: 0 },
    {
      COUNT_ADD: (state, by: number) => ({ count: state.count + by }),
      COUNT_CLEAR: () => ({ count: 0 }),
    },
  );
  // @ts-expect-error -- a text is no number
  actions.COUNT_ADD('1');
  const counted = reducer(undefined, actions.COUNT_ADD(2));
  expect(counted).toEqual({ count: 2 });
  // Plain objects inherit "toString", so a lookup not limited to own keys would call that function
  // and replace the state.
  expect(reducer(counted, { type: 'toString' })).toBe(counted);
  expect(reducer(counted, actions.COUNT_CLEAR())).toEqual({ count: 0 });
});
