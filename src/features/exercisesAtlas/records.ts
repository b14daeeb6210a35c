import type { RecordId } from '@/core/RecordId';

/** All exercises that ship with the app, in the form of the maker's export. */
export interface ExercisesAtlasData {
  cacheHit: boolean;
  cacheTime: number;
  cacheExpireAtTime: number;
  male: { categories: AtlasCategory[] };
  female: { categories: AtlasCategory[] };
}

export interface AtlasCategory {
  id: number;
  name: string;
  /** Browsing lists leave it out; its exercises are still found by id and by address. */
  hidden?: boolean;
  image: string;
  sort: number;
  articles: AtlasExercise[];
}

export interface AtlasExercise {
  id: number;
  /** The exercise's page on the maker's site; pages of training plans link to exactly this text. */
  url: string;
  title: string;
  image: string;
  sort: number;
  /** The description: base64 of deflated HTML. */
  bgzhtml: string;
}

export type KeyedExercise = AtlasExercise & { categoryId: number; categoryTitle: string };

export type ListedExercise = AtlasExercise & { categoryID: RecordId };
export type ShortListedExercise = Omit<ListedExercise, 'bgzhtml'>;
export type ExerciseTile = Pick<AtlasExercise, 'id' | 'title' | 'image'>;

export type CategorySummary = { id: number; title: string; image: string; sort: number };
export type CategoryRow = Omit<AtlasCategory, 'articles'>;
export type CategoryName = Pick<AtlasCategory, 'id' | 'name'>;
