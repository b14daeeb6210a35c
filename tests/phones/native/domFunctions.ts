import type { DrawnViews, View } from './DrawnViews';

/** As browsers say it. */
const IS_AROUND_OTHER = 16;
const IS_WITHIN_OTHER = 8;

/** Where views lie, and how they lie in each other: a touch reaches all around the one under the finger. */
export const domFunctions = (views: DrawnViews) => ({
  measure: views.places.measure,
  measureInWindow: views.places.measureInWindow,
  measureLayout: views.places.measureLayout,
  getBoundingClientRect: views.places.getBoundingClientRect,
  getParentNode: (view: View) => views.handleAround(view) ?? null,
  compareDocumentPosition(view: View, other: View) {
    if (views.isWithin(other, view)) return IS_AROUND_OTHER;
    return views.isWithin(view, other) ? IS_WITHIN_OTHER : 0;
  },
});
