/** The earlier training log as the service keeps it. */

export interface ClassicSeries {
  reps: number;
  value: number;
  units: 'kg' | 'sec.' | '-';
}

export interface ClassicExercise {
  id: number;
  series: ClassicSeries[];
}

export interface ClassicTemplate {
  id: number;
  title: string;
  /** "plan" comes from the maker and stays as it is. */
  type: 'plan' | 'custom';
  exercises: string[];
  /** What the plan says to the exercise at the same place. */
  notes?: string[];
}

export interface ClassicTraining {
  id: number;
  type: 'training';
  templateID: number | '';
  date: string;
  title: string;
  duration: string;
  exercisesList: ClassicExercise[];
}

export interface ClassicNote {
  id: number;
  type: 'note';
  date: string;
  body: string;
}

export interface ClassicLogState {
  /** How many trainings of three years or more the demo makes up for a person. */
  demoTrainings: number;
  templates: ClassicTemplate[];
  /** The latest first; trainings and notes share their ids. */
  items: (ClassicTraining | ClassicNote)[];
  lastId: number;
  lastChange: string;
}
