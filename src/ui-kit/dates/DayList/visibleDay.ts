import { useState, useSyncExternalStore } from 'react';

/** Holds the day that a `DayList` shows, as the title of its section. The list updates the store while scrolling. With
 * React state in the page, the whole page would re-render each time, and not only the `DayStrip`. */
export type VisibleDayStore = {
  get: () => string | null;
  set: (title: string | null) => void;
  subscribe: (listener: () => void) => () => void;
};

/** The store only calls its listeners when the day changes. */
const createVisibleDayStore = (): VisibleDayStore => {
  let day: string | null = null;
  const listeners = new Set<() => void>();
  return {
    get: () => day,
    set: (title) => {
      if (title === day) return;
      day = title;
      for (const listener of listeners) listener();
    },
    subscribe: (listener) => {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  };
};

/** Creates the store that a page passes to both its `DayList` and its `DayStrip`. */
export const useVisibleDayStore = () => useState(createVisibleDayStore)[0];

/** Returns the visible day, and re-renders the component when the day changes. */
export const useVisibleDay = ({ subscribe, get }: VisibleDayStore) => useSyncExternalStore(subscribe, get);
