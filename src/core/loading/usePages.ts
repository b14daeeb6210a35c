import { useLoaded, type LoadOptions } from './useLoaded';

type Page<Item> = { items: Item[]; hasMore: boolean };

type Options<Item> = LoadOptions & {
  /** What tells one item from another, where that isn't its `id`. */
  idOf?: (item: Item) => unknown;
};

const idOfRecord = (item: unknown) => (item as { id: unknown }).id;

/** A later page behind the items that are there. What is there already stays where it is. */
export function appendNew<Item>(
  held: readonly Item[],
  added: readonly Item[],
  idOf: (item: Item) => unknown = idOfRecord,
): Item[] {
  const known = new Set(held.map(idOf));
  return [...held, ...added.filter((item) => !known.has(idOf(item)))];
}

/**
 * A list that one screen keeps and the service gives page by page, from 1 on:
 *
 *     const { items, status, loadMore, refresh } = usePages(async (page) => {
 *       const { orders, total_pages } = await getOrdersAPI(page);
 *       return { items: orders, hasMore: page < total_pages };
 *     });
 *
 * It is `useLoaded` with `loadMore`, for the end of the list. A later page that fails is told, leaves
 * the list as it was, and is asked for again at the next end and when the connection is back.
 */
export function usePages<Item>(
  request: (page: number) => Promise<Page<Item>>,
  { idOf, ...options }: Options<Item> = {},
) {
  const { data, extend, change, ...list } = useLoaded(
    async () => ({ page: 1, ...(await request(1)) }),
    options,
  );

  const loadMore = async (): Promise<void> => {
    if (!data?.hasMore) return;
    await extend(async ({ page }) => {
      const { items, hasMore } = await request(page + 1);
      // What came on top meanwhile has moved the last items of one page to the next.
      return (held) => ({ page: page + 1, hasMore, items: appendNew(held.items, items, idOf) });
    });
  };

  return {
    ...list,
    items: data?.items ?? [],
    /** The last page loaded, 0 before the first. */
    page: data?.page ?? 0,
    hasMore: data?.hasMore ?? false,
    loadMore,
    /** Takes over what the user has changed, once the service has it. */
    changeItems: (update: (items: Item[]) => Item[]) =>
      change((held) => ({ ...held, items: update(held.items) })),
  };
}
