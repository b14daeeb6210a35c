/*
 * Drives the plan editor through its buttons against prepared answers and looks at what is drawn
 * and sent. The first case loads a plan into the store, moves its circuit, then saves once without
 * a connection and once with the answer held back. The second starts a new plan and follows the
 * message about its title. The waits between steps give sheets and requests time before the next
 * query.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { navigationRef } from '@/core/navigation/navigationRef';
import { push } from '@/core/navigation/navigate';
import { store } from '@/core/store/store';
import { answer, holdAnswers, loseConnection, requestsTo } from '@/testing/answerRequests';
import { openScreens } from '@/testing/openScreens';
import { settle } from '@/testing/settle';
import { tl23GetAll } from '../actions/tl23GetAll';
import Tl23TemplateScreen from './Tl23TemplateScreen';

const SAVE = 'training/diary/v2/template';
const [SQUAT, PUSH_UP, PLANK] = [1941, 1832, 5701];

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

test('an edited plan keeps what its form doesn’t show, and is sent once however often one presses', async () => {
  const template = {
    id: 3,
    title: 'Plan na zimę, z ławką i drążkiem (dom)', // longer than one may type
    type: 'custom' as const,
    information: 'Dwa razy w tygodniu.',
    warmUp: { items: null },
    cardio: null,
    items: [
      {
        type: 'exercise' as const,
        exerciseId: SQUAT,
        seriesNote: '3 x 8',
        note: null,
        items: [],
        series: [{ type: 'weight', reps: null, value: null }],
      },
      {
        type: 'circuit' as const,
        items: [PUSH_UP, PLANK].map((exerciseId) => ({ type: 'exercise' as const, exerciseId })),
      },
    ],
  };
  answer('training/diary/v2/data', { templates: [template] });
  await store.dispatch(tl23GetAll(true));
  openScreens({ Main: null, TrainingLog23Template: Tl23TemplateScreen });
  act(() => push('TrainingLog23Template', { id: '3' }));
  await settle();

  // The circuit stands second, so moving it up puts it before the squat; the order sent below
  // shows that the move reached the form.
  press('Opcje: Obwód');
  await settle(300);
  fireEvent.press(screen.getByRole('menuitem', { name: 'Przesuń w górę' }));
  await settle(300);

  // The first save fails, which must leave the screen open and the button usable for another try.
  loseConnection(SAVE);
  press('Zapisz zmiany');
  await settle();
  answer(SAVE, { template });
  const release = holdAnswers(SAVE);
  const save = screen.getByRole('button', { name: 'Zapisz zmiany' });
  // Both presses fall into one act, so the second comes before the button is redrawn as pending.
  act(() => {
    fireEvent.press(save);
    fireEvent.press(save);
  });
  await settle();
  expect(screen.getByLabelText('Nazwa planu').props.editable).toBe(false);
  release();
  await settle(400);
  expect(navigationRef.getCurrentRoute()?.name).toBe('Main');

  // Two requests: the one that was lost and a single one for the double press.
  const sent = requestsTo(SAVE).map(({ data }) => data);
  expect(sent).toHaveLength(2);
  // Groups go out flat, their members marked circuit:0, and toEqual would fail if an editor key
  // were left on an entry.
  expect(sent[1]).toEqual({
    ...template,
    items: [
      { type: 'exercise', exerciseId: PUSH_UP, group: 'circuit:0' },
      { type: 'exercise', exerciseId: PLANK, group: 'circuit:0' },
      template.items[0],
    ],
  });
});

test('a title that was emptied says at once what it lacks, one that nobody has begun doesn’t', async () => {
  openScreens({ Main: null, TrainingLog23Template: Tl23TemplateScreen });
  act(() => push('TrainingLog23Template'));
  await settle();
  const type = async (text: string) => {
    fireEvent.changeText(screen.getByLabelText('Nazwa planu'), text);
    await settle();
  };
  // Adding a group changes the items, which has the title checked while it is still empty.
  press('Utwórz grupę ćwiczeń');
  await settle(300);
  press('Seria łączona');
  await settle(600);
  expect(screen.getByText('Seria łączona')).toBeOnTheScreen();
  expect(screen.queryByText('Proszę podać nazwę planu.')).toBeNull();
  await type('Nogi');
  await type('');
  expect(screen.getByText('Proszę podać nazwę planu.')).toBeOnTheScreen();
});
