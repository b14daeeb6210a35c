import type { RecordId } from '@/core/navigation/RouteParams';

/** Without an id a removal would ask the service to remove who knows what. */
export function requireId(id?: RecordId | null): RecordId {
  if (id === undefined || id === null || id === '') throw {};
  return id;
}
