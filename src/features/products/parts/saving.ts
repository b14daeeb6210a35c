import { BaseNotify } from '@/components/alerts/BaseNotify';
import type { ApiErrorBody } from '@/core/api/ApiErrorBody';
import { checkAuthError } from '@/core/errors/checkAuthError';
import { useLostSave } from '@/core/loading/useLostSave';
import type { RecordId } from '@/core/navigation/RouteParams';
import type { RootState } from '@/core/store/rootReducer';
import { getOwnAll } from '@/features/dietLog/actions/getOwnAll';

/** What saving and removing say in the forms of own products and meals. */

export const tellSuccess = (title: string) =>
  BaseNotify({ title, duration: 1500, componentProps: { type: 'success' } });

export const tellWrongForm = (errorMessage?: string | null) =>
  BaseNotify({
    title: 'Formularz zawiera błędy',
    duration: 3000,
    componentProps: { type: 'error', errorMessage },
  });

/** The service's own words; a lost connection has none. */
function detailOf(failure: unknown): string {
  if (typeof failure === 'string') return 'Błąd połączenia';
  const { error } = (failure ?? {}) as ApiErrorBody;
  if (Array.isArray(error)) return error.join('\n');
  if (typeof error === 'object' && error !== null) {
    const [first] = Object.values(error);
    return (Array.isArray(first) ? first[0] : first) ?? '';
  }
  return error ?? '';
}

export function tellRefusal(failure: unknown): void {
  if (failure !== '' && !checkAuthError(failure)) tellWrongForm(detailOf(failure));
}

type Named = { id: RecordId; title: string };

/** Own items are told by their names; see `useLostSave`. */
export const useLostItem = (itemsOf: (state: RootState) => readonly Named[]) =>
  useLostSave(
    () => getOwnAll(true),
    (state, name) =>
      itemsOf(state)
        .filter(({ title }) => title.trim() === name.trim())
        .map(({ id }) => id),
  );
