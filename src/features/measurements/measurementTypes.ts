/*
 * Holds the table of what can be measured and the rules for a value typed into a form. The rest of
 * the feature finds a row by its key, which must equal the `type` of the stored measurements, or
 * by its place. So changing a key cuts its measurements off, and moving a row changes which tab an
 * index opens; a new row is best added at the end.
 */
import * as v from 'valibot';
import type { ImageKey } from '@/core/images';
import { decimal } from '@/core/forms/rules';

export type MeasurementType = {
  /** The `type` of its measurements. */
  key: string;
  /** On its tab. */
  title: string;
  /** The genitive, after "pomiaru". */
  variety: string;
  /**
   * Stands over the current value on the page of its type.
   */
  label: string;
  /**
   * Written after each value and difference.
   */
  units: 'kg' | 'cm';
  img: ImageKey;
  /**
   * Needed even where one picture serves both, as for weight.
   */
  imgFemale: ImageKey;
};

/** Everything that is measured; a row's place is the `index` of the route "MeasurementsBrowse". */
export const measurementTypes: readonly MeasurementType[] = [
  {
    key: 'weight',
    title: 'Masa ciała',
    variety: 'wagi',
    label: 'Twoja masa ciała',
    units: 'kg',
    img: 'measurementsWeight',
    imgFemale: 'measurementsWeight',
  },
  {
    key: 'arm',
    title: 'Ramię',
    variety: 'ramienia',
    label: 'Obwód ramienia',
    units: 'cm',
    img: 'measurementsArm',
    imgFemale: 'measurementsArmFemale',
  },
  {
    key: 'chest',
    title: 'Klatka piersiowa',
    variety: 'klatki piersiowej',
    label: 'Obwód klatki piersiowej',
    units: 'cm',
    img: 'measurementsChest',
    imgFemale: 'measurementsChestFemale',
  },
  {
    key: 'belly',
    title: 'Brzuch',
    variety: 'brzucha',
    label: 'Obwód brzucha',
    units: 'cm',
    img: 'measurementsBelly',
    imgFemale: 'measurementsBellyFemale',
  },
  {
    key: 'hips',
    title: 'Biodra',
    variety: 'biodra',
    label: 'Obwód biodra',
    units: 'cm',
    img: 'measurementsHips',
    imgFemale: 'measurementsHipsFemale',
  },
  {
    key: 'thigh',
    title: 'Udo',
    variety: 'uda',
    label: 'Obwód uda',
    units: 'cm',
    img: 'measurementsThigh',
    imgFemale: 'measurementsThighFemale',
  },
  {
    key: 'calf',
    title: 'Łydka',
    variety: 'łydki',
    label: 'Obwód łydki',
    units: 'cm',
    img: 'measurementsCalf',
    imgFemale: 'measurementsCalfFemale',
  },
  {
    key: 'height',
    title: 'Wzrost',
    variety: 'wzrostu',
    label: 'Twój wzrost',
    units: 'cm',
    img: 'measurementsHeight',
    imgFemale: 'measurementsHeightFemale',
  },
];

/**
 * One upper limit serves kilograms and centimetres alike: "250" passes and "250,01" doesn't. There
 * is no lower limit, so "-4" passes. The number rule comes first, so "1,2,3" is reported as badly
 * filled in. Both rules let an empty text through, which is why `default` puts `nonEmpty` before
 * them and `defaultOptional` needs nothing more.
 */
const amount = [
  decimal.isNumber('Błędnie wypełnione pole.'),
  decimal.isBetween(-Infinity, 250, 'Maksmylana dopuszczalna wartość to 250.'),
] as const;

/** Rules for the text of a typed value. */
export const validators = {
  default: v.pipe(v.string(), v.nonEmpty('To Pole jest wymagane.'), ...amount),
  defaultOptional: v.pipe(v.string(), ...amount),
};
