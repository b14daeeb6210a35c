/** The log's count words have a form of their own for 2, 3 and 4 alone: "22 treningów". */
const countWord = (one: string, few: string, many: string) => (count: number) =>
  count === 1 ? one : count > 1 && count < 5 ? few : many;

export const translateTrainingAmountLabel = countWord('trening', 'treningi', 'treningów');
export const translateNotesAmountLabel = countWord('notatka', 'notatki', 'notatek');

const exerciseWord = countWord('ćwiczenie', 'ćwiczenia', 'ćwiczeń');
export const translateExercisesNumber = (count: number) => `${count} ${exerciseWord(count)}`;
