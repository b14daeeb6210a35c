import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Food } from './Food';

/**
 * Reads one table of food: its title, the head of the columns, and a row for each food. Figures are
 * those of 100 g; a measure ends with the grams in it.
 */
export function readTable(name: string): Food[] {
  const text = readFileSync(join(__dirname, 'tables', `${name}.txt`), 'utf8');
  const [title = '', , , ...rows] = text.trimEnd().split('\n');
  return rows.map((row) => {
    const [
      id,
      food = '',
      energy,
      proteins,
      fats,
      carbohydrates,
      measures = '',
      picture = '',
      code,
    ] = row.split('|').map((cell) => cell.trim());
    return {
      id: Number(id),
      name: food,
      group: title,
      per100Grams: [Number(energy), Number(proteins), Number(fats), Number(carbohydrates)],
      measures: Object.fromEntries(measures.split(', ').map(readMeasure)),
      picture,
      barcode: code || undefined,
    };
  });
}

function readMeasure(text: string): [label: string, grams: number] {
  const end = text.lastIndexOf(' ');
  return [text.slice(0, end), Number(text.slice(end))];
}
