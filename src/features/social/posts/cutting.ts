/** For a box that cuts its content. A phone measures the content as a whole only if the box may scroll. */
export const cutting = { overflow: 'scroll' } as const;
