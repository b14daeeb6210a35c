/** Blind to case and Polish marks: "Łydki" and "lydki" are the same. */
export const stringNormalize = (text: string): string =>
  text
    .toLowerCase()
    .replaceAll('ł', 'l') // a letter of its own, not an "l" with a mark
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '');

/** Tells of a text whether it holds every word of the query, in any order and wherever they stand. */
export function searchWords(query: string): (text: string) => boolean {
  const words = query.split(' ').map(stringNormalize);
  return (text) => {
    const normalized = stringNormalize(text);
    return words.every((word) => normalized.includes(word));
  };
}
