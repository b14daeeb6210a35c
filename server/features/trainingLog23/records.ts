/** The workout log as the service keeps it. Its unfinished workouts stay on the phones. */

export interface Series {
  reps: number;
  value: number | null;
  type: 'weight' | 'time' | 'none';
  flag?: 'warmUp' | 'failure' | null;
}

export interface Exercise {
  type: 'exercise';
  exerciseId: number;
  seriesNote?: string;
  seriesPerSide?: number;
  note?: string | null;
  clientNote?: string | null;
  series?: Series[];
  /** An exercise has no members. */
  items?: [];
}

export interface Group {
  type: 'combined' | 'circuit';
  note?: string;
  items: Exercise[];
}

export interface Block {
  items: { exerciseId: number; seriesNote: string }[];
}

/** What templates and workouts share, and the app never sends back. */
export interface PlanText {
  information?: string;
  cardioDescription?: string;
}

export interface Template extends PlanText {
  id: number;
  title: string;
  type: 'custom' | 'plan' | 'studio';
  warmUp?: Block | null;
  stretching?: Block | null;
  cardio?: number | null;
  items: (Exercise | Group)[];
}

export interface Workout extends PlanText {
  id: number;
  type: 'training';
  title: string;
  templateId: number | null;
  date: string;
  duration: string;
  warmUp?: Block | null;
  warmUpDone?: boolean | null;
  stretching?: Block | null;
  stretchingDone?: boolean | null;
  cardio?: number | null;
  cardioDone?: number | string | null;
  items: (Exercise | Group)[];
  /** "plan" for a workout of the maker's plan. */
  source?: string;
}

export interface Note {
  id: number;
  type: 'note';
  date: string;
  body: string;
}

export interface WorkoutLogState {
  /** How much of a log the demo makes up for a person. */
  demoWeeks: number;
  templates: Template[];
  /** Workouts and notes, the latest first; they share their ids. */
  entries: (Workout | Note)[];
  lastTemplateId: number;
  lastEntryId: number;
  lastChange: string;
}
