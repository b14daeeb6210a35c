import { setTimeout as pause } from 'node:timers/promises';
import type { RouteName } from '@/core/navigation/RouteParams';
import { findLostTaps } from './findLostTaps';
import { findSizeFaults } from './findSizeFaults';
import type { Box } from './layout/Box';
import { isText } from './layout/measureText';
import { allShown } from './layout/shownBoxes';
import type { Phone } from './Phone';

/** Of a long row of headings the first ones tell enough. */
const MOST_UNFOLDED = 3;

/** On a busy machine a large screen takes its time. */
const PATIENCE_MS = 2_000;

/** What else opens something there; pressed in turn. */
const OPENERS: { [Name in RouteName]?: string[] } = {
  DietPlan: ['Wymień posiłek'],
  ReservationLocalStudios: ['Spotkanie indywidualne', 'Trening personalny'],
  SocialPost: ['Opcje wpisu'],
  TrainingLog23: ['Ćwiczenia'],
  TrainingLog23Template: ['Dodaj ćwiczenie'],
  TrainingLog23Workout: ['Rozpocznij trening'],
};

/** Opens what is folded on a screen, and tells of what a person couldn't see or press there. */
export async function* lookAround(phone: Phone, screen: string): AsyncGenerator<string> {
  const { views } = phone;
  yield* findSizeFaults(phone);
  yield* findLostTaps(phone);

  const openers = [...(OPENERS[screen as RouteName] ?? [])];
  const unfolded = new Set<string>();
  const findFolded = () =>
    [...allShown(phone.windows)]
      .filter(isFolded)
      .map(({ view }) => views.nameOf(view))
      .find((name) => unfolded.size < MOST_UNFOLDED && !unfolded.has(name));
  for (;;) {
    const folded = findFolded();
    if (folded) unfolded.add(folded);
    const button = folded ?? openers.shift();
    if (!button) return;

    const before = readableTexts(phone);
    await phone.press(button);
    const hasNews = () => [...readableTexts(phone)].some((text) => !before.has(text));
    const latest = Date.now() + PATIENCE_MS;
    while (!hasNews() && Date.now() < latest) await pause(50);
    if (!hasNews()) yield `"${button}" is pressed, but nothing comes`;
    yield* findSizeFaults(phone);
    yield* findLostTaps(phone);
    while (phone.windows.length > 1) await phone.goBack();
  }
}

const isFolded = ({ view }: Box) => view.props.accessibilityState?.expanded === false;

/** Whatever a person can read here, if only after scrolling. */
function readableTexts({ windows, views }: Phone): Set<string> {
  const texts = [...allShown(windows)].filter(({ view }) => isText(view));
  return new Set(texts.filter(hasRoom).map(({ view }) => views.nameOf(view)));
}

const hasRoom = (box: Box): boolean =>
  box.width > 0 && box.height > 0 && (!box.around || hasRoom(box.around));
