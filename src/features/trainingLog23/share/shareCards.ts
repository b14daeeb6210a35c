import { Easing } from 'react-native';
import { showBanner } from '@/components/alerts/bannerQueue';
import type { ExerciseSeriesProps } from './ExerciseSeries';
import type { WorkoutDoneProps } from './WorkoutDone';

/** Cards over the whole app that can be shared as pictures. They stay until they are closed. */

const asCard = {
  isCard: true,
  duration: 0,
  queueMode: 'reset',
  showAnimationDuration: 800,
  showEasing: Easing.bounce,
} as const;

type Card<Props> = { title?: string; componentProps?: Props };

/** A finished workout in figures. */
export const workoutDoneNotify = ({
  title = '',
  componentProps = {},
}: Card<WorkoutDoneProps> = {}): void =>
  showBanner({
    ...asCard,
    title,
    componentProps,
    announcement: 'Trening ukończony!',
    loadView: async () => (await import('./WorkoutDone')).WorkoutDone,
  });

/** The sets of one exercise; for screens that have the atlas loaded. */
export const exerciseSeriesNotify = ({
  title = '',
  componentProps,
}: Card<ExerciseSeriesProps> & { componentProps: ExerciseSeriesProps }): void =>
  showBanner({
    ...asCard,
    title,
    componentProps,
    loadView: async () => (await import('./ExerciseSeries')).ExerciseSeries,
  });
