import { loadPart } from '@/core/loading/loadPart';
import { getSectionsAPI } from '../requests';
import { loadData, setState } from '../store';

const load = loadPart({
  part: ({ articles }) => articles,
  mark: setState,
  request: getSectionsAPI,
  store: loadData,
});

/** Loads the articles of every place anew, unless they are on their way. */
export const getSections = () => load('unless pending');
