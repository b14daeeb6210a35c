/** Phones page by the width of the view. */
export const snapping = { track: undefined, page: undefined };
