import type { Page } from '@playwright/test';

/**
 * Opens a route by its name, for the screens that no button leads to. The page offers no way in:
 * the navigation container is found among what React keeps of the drawn page.
 */
export const openRoute = (page: Page, name: string, params?: object): Promise<void> =>
  page.evaluate(
    ([routeName, routeParams]) => {
      const root = document.getElementById('root') as any;
      const parts = [root[Object.keys(root).find((key) => key.startsWith('__reactContainer'))!]];
      while (parts.length > 0) {
        const part = parts.pop();
        if (!part) continue;
        const container = part.memoizedProps?.value;
        if (container?.resetRoot) return container.navigate(routeName, routeParams);
        parts.push(part.sibling, part.child);
      }
      throw new Error('The app has not started yet');
    },
    [name, params] as const,
  );
