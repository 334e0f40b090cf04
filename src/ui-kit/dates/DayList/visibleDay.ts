import { useState, useSyncExternalStore } from 'react';

/** The day that a list shows, by its section's title. The list writes it at every scroll, and only who subscribes is
 * drawn again: the strip of days, not the page. */
export type DayInSight = {
  get: () => string | null;
  set: (title: string | null) => void;
  subscribe: (listener: () => void) => () => void;
};

const createDayInSight = (): DayInSight => {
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

/** For the page that has a list and a strip: keeps what the two share. */
export const useSharedDay = () => useState(createDayInSight)[0];

export const useDayInSight = ({ subscribe, get }: DayInSight) => useSyncExternalStore(subscribe, get);
