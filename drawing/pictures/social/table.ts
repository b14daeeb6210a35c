import { drawFood } from '../food/foodPicture';
import { at } from '../food/pieces';
import { fork, knife, napkin, tables, tableTop } from '../food/scene';
import { group } from '../shapes';

const SIDE = 480;

/** What lies on a table: its name for `drawFood` or its drawing, where, how large and how turned. */
export type Laid = [thing: string, x: number, y: number, size?: number, turn?: number];

const drawing = (thing: string) => (thing.startsWith('<') ? thing : drawFood(thing));

export const draw = (things: Laid[]) =>
  things.map(([thing, x, y, size = 1, turn = 0]) => at(x, y, drawing(thing), size, turn)).join('');

const top = (table: number, seed: number) =>
  group('scale(1.5)', tableTop(tables[table % tables.length]!, seed));

const corners =
  '<radialGradient id="corners" r=".78"><stop offset=".6" stop-opacity="0"/><stop offset="1" stop-opacity=".3"/></radialGradient>' +
  `<path d="M0 0H${SIDE}V${SIDE}H0Z" fill="url(#corners)"/>`;

/** Things as one lays them out for a photo, seen from above. */
export const layOut = (table: number, things: Laid[]) =>
  top(table, things.length + table) + draw(things) + corners;

/** A dish for one, near enough to smell it. */
export const serve = (dish: string, table: number, about: Laid[] = []) =>
  top(table, table + 3) +
  at(64, 404, napkin(tables[table % tables.length]!.napkin), 1.2, -8) +
  at(28, 282, fork(), 1.15, 10) +
  at(458, 262, knife(), 1.15, -8) +
  draw(about) +
  at(242, 258, drawing(dish), 2.1) +
  corners;
