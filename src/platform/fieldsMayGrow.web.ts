/**
 * Nothing holds fields back here: the jumping concerns Android 13 alone.
 */
export const fieldsMayGrow = true;
