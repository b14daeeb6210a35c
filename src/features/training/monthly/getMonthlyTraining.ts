import { formatISO } from 'date-fns/formatISO';
import { loadPart } from '@/core/loading/loadPart';
import { getMonthlyTrainingAPI } from '../requests';
import { loadMonthlyTraining } from '../store';

/** Loads the course that the service has chosen for this month. */
export const getMonthlyTraining = loadPart({
  part: ({ training }) => training.monthlyTraining,
  mark: loadMonthlyTraining,
  request: getMonthlyTrainingAPI,
  store: ({ course = {} }) =>
    loadMonthlyTraining({
      loaded: true,
      pending: false,
      syncLastUpdate: formatISO(new Date()),
      course,
    }),
});
