import type { User } from '../../core/User';
import { articlesOf, summaries } from '../articles/summaries';

/** The latest favourite first. */
export const favoriteArticles = ({ profile }: User, serviceAddress: string) =>
  summaries(articlesOf([...profile.favoriteArticles].reverse()), serviceAddress);
