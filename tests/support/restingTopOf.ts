import type { Locator } from '@playwright/test';

/**
 * Scrolling has come to rest once the part stays where it is for ten pictures: a busy machine may
 * draw none for a while.
 */
export const restingTopOf = (part: Locator): Promise<number> =>
  part.evaluate(async (element) => {
    const top = () => element.getBoundingClientRect().top;
    let last = top();
    for (let still = 0; still < 10;) {
      await new Promise(requestAnimationFrame);
      still = top() === last ? still + 1 : 0;
      last = top();
    }
    return last;
  });
