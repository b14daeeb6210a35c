/** An exercise as content/atlas describes it; README.md there explains the form. */
export interface WrittenExercise {
  id: number;
  title: string;
  film: string;
  /** Where its page lies on the site, if not in the usual place. */
  page?: string;
  sections: { label: string; text: string }[];
}

export interface WrittenCategory {
  id: number;
  name: string;
  hidden: boolean;
  exercises: WrittenExercise[];
  /** The ids of all that stand here, also of those that another category describes. */
  order: number[];
}

const LABELS: Record<string, string> = {
  Pozycja: 'Pozycja wyjściowa',
  Ruch: 'Ruch',
  Oddech: 'Oddech',
  Błędy: 'Najczęstsze błędy',
};

export function readCategory(text: string): WrittenCategory {
  const [head = '', ...parts] = text.split(/^## /m);
  const [, id, name] = /^# (\d+) (.+)$/m.exec(head) ?? fail('a category begins with "# ID Name"');
  return {
    id: Number(id),
    name: name!,
    hidden: /^hidden$/m.test(head),
    exercises: parts.filter((part) => part.includes('film: ')).map(readExercise),
    order: parts.map((part) => parseInt(part, 10)),
  };
}

function readExercise(text: string): WrittenExercise {
  const [, id, title] = /^(\d+) (.+)$/m.exec(text) ?? fail(`"${text.slice(0, 40)}" has no id`);
  const valueOf = (key: string) => new RegExp(`^${key}: (.+)$`, 'm').exec(text)?.[1];
  return {
    id: Number(id),
    title: title!,
    film: valueOf('film') ?? fail(`${title} has no film`),
    page: valueOf('page'),
    sections: Object.entries(LABELS).map(([key, label]) => ({
      label,
      text: valueOf(key) ?? fail(`${title} lacks "${key}"`),
    })),
  };
}

function fail(message: string): never {
  throw new Error(message);
}
