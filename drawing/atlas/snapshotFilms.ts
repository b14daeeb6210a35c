import type { Person } from './figure/body';
import { makeSnapshot } from './makeSnapshot';

/** Every film that the atlas names, once, and who is in it. */
export function snapshotFilms(): { person: Person; name: string }[] {
  const { male, female } = makeSnapshot();
  return Object.entries({ male, female }).flatMap(([person, { categories }]) => {
    const images = categories.flatMap(({ articles }) => articles.map(({ image }) => image));
    const names = images.map((image) => /([^/]+)\.jpg$/.exec(image)![1]!);
    return [...new Set(names)].map((name) => ({ person: person as Person, name }));
  });
}
