import { useState } from 'react';
import type { ScrollView, View } from 'react-native';
import type { RecordId } from '@/core/RecordId';

const RETRY_MS = 100;
const MOST_TRIES = 50;

/** Scrolls a list whose headings and rows say where they are: they differ in height. */
function createSectionScroll() {
  let scroller: ScrollView | null = null;
  let content: View | null = null;
  const places = new Map<string, View>();
  let latest = 0;
  let tellSection = (_title: string): void => undefined;

  const scrollTo = (place: string) => {
    latest += 1;
    const mine = latest;
    let lastY: number | undefined;
    const attempt = (triesLeft: number) => {
      if (!scroller || !content || mine !== latest || triesLeft === 0) return;
      const again = () => setTimeout(() => attempt(triesLeft - 1), RETRY_MS);
      const view = places.get(place);
      if (!view) return again(); // it will soon be drawn
      view.measureLayout(content, (_x, y) => {
        if (y === lastY) return;
        // What is drawn on the way may be higher than was guessed: look once more.
        scroller?.scrollTo({ y, animated: lastY === undefined });
        lastY = y;
        again();
      });
    };
    attempt(MOST_TRIES);
  };

  return {
    setScroller: (view: ScrollView | null) => {
      scroller = view;
    },
    setContent: (view: View | null) => {
      content = view;
    },
    note: (place: string, view: View | null) => {
      if (view) places.set(place, view);
      else places.delete(place);
    },
    scrollToSection: (title: string) => {
      tellSection(title);
      scrollTo(headingOf(title));
    },
    /** Whoever marks the section is told where the list goes. */
    onSection: (tell: (title: string) => void) => {
      tellSection = tell;
    },
    scrollToRow: (id: RecordId) => scrollTo(rowOf(id)),
  };
}

export const headingOf = (title: string) => `heading ${title}`;
export const rowOf = (id: RecordId) => `row ${id}`;

export const useSectionScroll = () => useState(createSectionScroll)[0];

export type SectionScroll = ReturnType<typeof createSectionScroll>;
