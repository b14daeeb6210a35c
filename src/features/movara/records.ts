/** One training film with what the user reads about it. */
export type VideoCourse = {
  id: number;
  title: string;
  /** A picture's address. */
  cover_img: string;
  /** "1:05": hours and minutes. */
  duration?: string;
  /** 0 to 5, from easy to hard. */
  level?: number;
  description: string;
  /** The film's chapters. */
  timetable: Chapter[];
  warnings: JointLoads;
  video: {
    thumbnail_half?: string;
    thumbnail_full?: string;
    /** The film's address. Only the monthly training has it, others are asked for at each start. */
    source?: string;
  };
};

/** `seconds`: where it begins in the film; no two chapters begin together. */
export type Chapter = { name: string; seconds: number };

/** How much a training asks of the joints, 0 to 3. */
export type JointLoads = {
  knees_level?: number;
  episode_lumbar_level?: number;
  wrist_level?: number;
  elbows_level?: number;
};

export type CatalogueAnswer = {
  courses: VideoCourse[];
  recommended: number[];
  syncId?: string;
  syncLastUpdate?: string;
};
