import type { DeepPartial } from './DeepPartial';

/** Writes the given part over a record, at any depth; lists are replaced whole. */
export function mergeInto<T extends object>(
  target: T,
  part: DeepPartial<NoInfer<T>> | undefined,
): T {
  for (const [key, value] of Object.entries(part ?? {})) {
    // A key of this name would reach into every object of the process.
    if (value === undefined || key === '__proto__') continue;
    const fields = target as Record<string, unknown>;
    const current = fields[key];
    if (isRecord(current) && isRecord(value)) mergeInto(current, value as object);
    else fields[key] = value;
  }
  return target;
}

function isRecord(value: unknown): value is Record<string, unknown> {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}
