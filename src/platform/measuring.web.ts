import { UIManager } from 'react-native';
import type { EnableBatchedMeasuring } from './measuring.types';

type MeasureCallback = (x: number, y: number, width: number, height: number, left: number, top: number) => void;

/** Returns an element's position in the window, without its transforms, as React Native Web's `measure` does. */
const getPosition = (element: HTMLElement) => {
  let left = element.offsetLeft - window.scrollX;
  let top = element.offsetTop - window.scrollY;
  for (let parent = element.offsetParent; parent instanceof HTMLElement; parent = parent.offsetParent) {
    left += parent.offsetLeft + parent.clientLeft - parent.scrollLeft;
    top += parent.offsetTop + parent.clientTop - parent.scrollTop;
  }
  return { left, top };
};

let pendingMeasurements: [element: HTMLElement, callback: MeasureCallback][] = [];

/** Measures all elements before it calls any callback. A callback can change the page, and then the browser would have
 * to recalculate the layout for the next element. */
const runPendingMeasurements = () => {
  const reports = pendingMeasurements.flatMap(([element, callback]) => {
    const parent = element.parentElement;
    if (!parent || element.getClientRects().length === 0) return []; // removed, or on a hidden page
    const { left, top } = getPosition(element);
    const parentPosition = getPosition(parent);
    const { offsetWidth: width, offsetHeight: height } = element;
    return () => callback(left - parentPosition.left, top - parentPosition.top, width, height, left, top);
  });
  pendingMeasurements = [];
  for (const report of reports) report();
};

/** Replaces React Native Web's `measure`. The original reports each element separately, so the app would render once
 * per element. */
export const enableBatchedMeasuring: EnableBatchedMeasuring = () => {
  const measure = (element: HTMLElement | null, callback: MeasureCallback) => {
    if (!element) return;
    if (pendingMeasurements.length === 0) setTimeout(runPendingMeasurements);
    pendingMeasurements.push([element, callback]);
  };
  Object.assign(UIManager, { measure });
};
