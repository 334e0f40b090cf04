import { UIManager } from 'react-native';
import type { MeasureTogether } from './measuring.types';

type Tell = (x: number, y: number, width: number, height: number, left: number, top: number) => void;

const getPlace = (element: HTMLElement) => {
  let left = element.offsetLeft - window.scrollX;
  let top = element.offsetTop - window.scrollY;
  for (let parent = element.offsetParent; parent instanceof HTMLElement; parent = parent.offsetParent) {
    left += parent.offsetLeft + parent.clientLeft - parent.scrollLeft;
    top += parent.offsetTop + parent.clientTop - parent.scrollTop;
  }
  return { left, top };
};

let waiting: [element: HTMLElement, tell: Tell][] = [];

/** First every measure is taken, then every piece told: what it draws thereupon would have the page laid out anew. */
const tellAll = () => {
  const measured = waiting.flatMap(([element, tell]) => {
    const parent = element.parentElement;
    if (!parent || element.getClientRects().length === 0) return []; // gone, or on a page that another one covers
    const { left, top } = getPlace(element);
    const around = getPlace(parent);
    const { offsetWidth: width, offsetHeight: height } = element;
    return () => tell(left - around.left, top - around.top, width, height, left, top);
  });
  waiting = [];
  for (const tell of measured) tell();
};

/** The toolkit's own way draws once for each piece. */
export const measureTogether: MeasureTogether = () => {
  const measure = (element: HTMLElement | null, tell: Tell) => {
    if (!element) return;
    if (waiting.length === 0) setTimeout(tellAll);
    waiting.push([element, tell]);
  };
  Object.assign(UIManager, { measure });
};
