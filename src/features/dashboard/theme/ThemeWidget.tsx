import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState, type ComponentType } from 'react';
import { keyValueStore } from '@/platform/keyValueStore';
import type { ThemeModalProps } from './ThemeModal';

/** A link that has opened the app may lead on to another screen first. */
const BEFORE_QUESTION_MS = 1000;

const loadQuestion = () => import('./ThemeModal');

/** Asks once on each phone whether the app is to be light or dark, while the dashboard is in front. */
export function ThemeWidget() {
  const isInFront = useIsFocused();
  const [Question, setQuestion] = useState<ComponentType<ThemeModalProps>>();
  const [isAnswered, setIsAnswered] = useState(false);
  useEffect(() => {
    if (!isInFront) return;
    let isThere = true;
    const ask = async () => {
      if (await keyValueStore.getText('@themeMode')) return;
      const { ThemeModal } = await loadQuestion();
      if (isThere) setQuestion(() => ThemeModal);
    };
    // After a failure the next look asks.
    const timer = setTimeout(() => ask().catch(() => undefined), BEFORE_QUESTION_MS);
    return () => {
      isThere = false;
      clearTimeout(timer);
    };
  }, [isInFront]);
  const show = isInFront && !isAnswered;
  return Question && <Question show={show} handleClose={() => setIsAnswered(true)} />;
}
