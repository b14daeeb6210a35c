import { useLoaded, type LoadOptions } from './useLoaded';

type Page<Item> = { items: Item[]; hasMore: boolean };

/**
 * A list that one screen keeps and the service gives page by page, from 1 on:
 *
 *     const { items, status, loadMore, refresh } = usePages(async (page) => {
 *       const { orders, total_pages } = await getOrdersAPI(page);
 *       return { items: orders, hasMore: page < total_pages };
 *     });
 *
 * It is `useLoaded` with `loadMore`, for the end of the list. A later page that fails is told, leaves
 * the list as it was, and is asked for again at the next end.
 */
export function usePages<Item extends { id: unknown }>(
  request: (page: number) => Promise<Page<Item>>,
  options?: LoadOptions,
) {
  const { data, extend, change, ...list } = useLoaded(
    async () => ({ page: 1, ...(await request(1)) }),
    options,
  );
  return {
    ...list,
    items: data?.items ?? [],
    /** The last page loaded, 0 before the first. */
    page: data?.page ?? 0,
    hasMore: data?.hasMore ?? false,
    loadMore: async (): Promise<void> => {
      if (!data?.hasMore) return;
      await extend(async ({ page }) => {
        const { items, hasMore } = await request(page + 1);
        return (held) => {
          // What came on top meanwhile has moved the last items of one page to the next.
          const known = new Set(held.items.map(({ id }) => id));
          const added = items.filter(({ id }) => !known.has(id));
          return { page: page + 1, hasMore, items: [...held.items, ...added] };
        };
      });
    },
    /** Takes over what the user has changed, once the service has it. */
    changeItems: (update: (items: Item[]) => Item[]) =>
      change((held) => ({ ...held, items: update(held.items) })),
  };
}
