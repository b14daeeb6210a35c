/*
 * Turns the written exercises of both genders into the app's data. Each file is read as one
 * category, all exercises of a gender are gathered by id, and each category then picks its
 * articles from them in its own order. Clips and pictures are only linked by address; the
 * description travels inside the data, compressed.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { strToU8, zlibSync } from 'fflate';
import type { AtlasCategory, ExercisesAtlasData } from '../../src/features/exercisesAtlas/records';
import { readCategory, type WrittenExercise } from './readCategory';

const CONTENT = join(__dirname, '../../content/atlas');
export const SITE = 'https://tervanta.example';

type Gender = 'male' | 'female';

const pagesOf: Record<Gender, string> = {
  male: '/atlas-cwiczen',
  female: '/atlas-cwiczen/cwiczenia-dla-kobiet',
};

/** Puts the texts of content/atlas into the form in which they ship with the app. */
export const makeSnapshot = (): ExercisesAtlasData => ({
  cacheHit: false,
  cacheTime: 1686313662,
  cacheExpireAtTime: 1686320861,
  male: { categories: readCategories('male') },
  female: { categories: readCategories('female') },
});

function readCategories(gender: Gender): AtlasCategory[] {
  // Sorted as text, so "10" comes before "2" unless the numbers are padded. The order has to stay
  // as it is here, because files[index] below is matched with written[index].
  const files = readdirSync(join(CONTENT, gender)).sort();
  const written = files.map((file) =>
    readCategory(readFileSync(join(CONTENT, gender, file), 'utf8')),
  );
  // Gathered across all categories, so that one can list an exercise another describes. Its
  // address then keeps the describing category. If an id occurs twice, the last one wins.
  const exercises = new Map(
    written.flatMap(({ name, exercises }) =>
      exercises.map((exercise) => [exercise.id, makeExercise(exercise, name, gender)]),
    ),
  );
  return written.map(({ id, name, hidden, order }, index) => {
    // The place in the order gives the sort number, from 1 up, on a copy: the same exercise can
    // stand third here and first elsewhere.
    const articles = order.map((exerciseId, place) => {
      const exercise = exercises.get(exerciseId);
      if (!exercise) throw new Error(`${name}: nobody describes exercise ${exerciseId}`);
      return { ...exercise, sort: place + 1 };
    });
    // The files' numbers leave gaps for categories to come.
    const sort = parseInt(files[index]!, 10);
    // The first article lends the category its picture, so the order must not be empty.
    return { id, name, hidden, image: articles[0]!.image, sort, articles };
  });
}

function makeExercise(exercise: WrittenExercise, category: string, gender: Gender) {
  const { id, title, film, page } = exercise;
  const media = `${SITE}/media/atlas/${gender}/${film}`;
  return {
    id,
    url: SITE + (page ?? `${pagesOf[gender]}/${slug(category)}/${slug(title)}`),
    title,
    image: `${media}.jpg`,
    sort: 0,
    bgzhtml: pack(describe(exercise, media)),
  };
}

/** While the clip is on its way, or where it can't be had, the picture stands in its place. */
const describe = ({ sections }: WrittenExercise, media: string) =>
  [
    '<p>&nbsp;</p>',
    `<p><video poster="${media}.jpg" preload="auto" autoplay loop muted playsinline width="480" height="270"><source src="${media}.mp4" type="video/mp4"></video></p>`,
    ...sections.map(
      ({ label, text }) => `<p><br><span class="bold">${label}</span><br>${escapeHtml(text)}</p>`,
    ),
  ].join('\r\n');

/**
 * The ampersand goes first; otherwise "<" would become "&amp;lt;".
 */
const escapeHtml = (text: string) =>
  text.replace(/&/g, '&amp;').replace(/</g, '&lt;').replace(/>/g, '&gt;');

const pack = (html: string) =>
  Buffer.from(zlibSync(strToU8(html), { level: 8 })).toString('base64');

/** "Ćwiczenie „Łódka”" becomes "cwiczenie-lodka". */
const slug = (text: string) =>
  text
    .toLowerCase()
    .replace(/ł/g, 'l')
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .replace(/[^a-z0-9]+/g, '-')
    .replace(/^-|-$/g, '');
