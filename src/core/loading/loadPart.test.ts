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

test.each(['answers before the newer one fails', 'answers after the newer one has failed'])(
  'an overtaken load steps in: it %s',
  async (order) => {
    const { asked, load } = loads();
    const older = load();
    const newer = load().catch((failure: unknown) => failure);
    const answers = [() => asked[0]!.answer('older'), () => asked[1]!.fail('no connection')];
    if (order.includes('after')) answers.reverse();
    for (const come of answers) {
      come();
      await new Promise(setImmediate);
    }
    await older;
    expect(await newer).toBe('no connection');
    expect(flags.part).toMatchObject({ loaded: true, pending: false, data: 'older' });
  },
);

test('an overtaken load never replaces a newer one, nor a change made meanwhile', async () => {
  const { asked, load } = loads();
  const all = [load(), load()];
  asked[1]!.answer('newer');
  await all[1];
  asked[0]!.answer('older');
  await all[0];
  expect(flags.part.data).toBe('newer');

  const older = load();
  const newer = load().catch(() => undefined);
  asked[2]!.answer('older');
  await older;
  flags.part = { ...flags.part, data: 'changed' };
  asked[3]!.fail('no connection');
  await newer;
  expect(flags.part).toMatchObject({ loaded: false, failed: true, data: 'changed' });
});
