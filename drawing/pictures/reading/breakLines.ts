/** Breaks a text into lines of much the same length, none longer than `most` letters. */
export function breakLines(words: string, most: number): string[] {
  const count = Math.ceil(words.length / most);
  const wanted = words.length / count;
  const lines = [''];
  for (const word of words.split(' ')) {
    const line = lines.at(-1)!;
    const isFull = line.length + word.length / 2 > wanted && lines.length < count + 1;
    if (line && (isFull || line.length + word.length > most)) lines.push(word);
    else lines[lines.length - 1] = `${line} ${word}`.trim();
  }
  return lines;
}
