/*
 * Checks which answer `loadPart` keeps when loads overlap or the part changes under them. The real
 * store only runs the thunks: `mark` and `store` write to `flags` themselves and return
 * `noAction`, since something must be dispatched. `asked` keeps the requests in the order of
 * asking.
 */
import { store } from '@/core/store/store';
import { loadPart, type LoadFlags } from './loadPart';
import { signedOut } from '../store/rootReducer';

const flags: { part: LoadFlags & { data: string } } = {
  part: { loaded: false, pending: false, failed: false, data: '' },
};
const noAction = signedOut();

/** Loads that answer in the order in which the test says. */
function loads() {
  const asked: { answer: (data: string) => void; fail: (reason: string) => void }[] = [];
  flags.part = { loaded: false, pending: false, failed: false, data: '' };
  const load = loadPart<string>({
    part: () => flags.part,
    mark: (marks) => {
      flags.part = { ...flags.part, ...marks };
      return noAction;
    },
    request: () => new Promise((answer, fail) => void asked.push({ answer, fail })),
    store: (data) => {
      flags.part = { loaded: true, pending: false, failed: false, data };
      return noAction;
    },
  });
  return { asked, load: () => store.dispatch(load(true)) };
}

test('an overtaken load never replaces a newer one, nor a change made meanwhile', async () => {
  const { asked, load } = loads();
  const all = [load(), load()];
  asked[1]!.answer('newer');
  await all[1];
  asked[0]!.answer('older');
  await all[0];
  expect(flags.part.data).toBe('newer');

  const late = load();
  flags.part = { ...flags.part, data: 'changed' };
  asked[2]!.answer('newer');
  // The part no longer equals the snapshot taken before asked[2], so `loadPart` drops that answer
  // and asks again. Waiting for setImmediate lets its promises run, so that asked[3] exists.
  await new Promise(setImmediate);
  expect(flags.part.data).toBe('changed');
  asked[3]!.answer('changed');
  await late;
  expect(flags.part).toMatchObject({ loaded: true, data: 'changed' });
});
