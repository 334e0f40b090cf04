/** Returns `previous` if `next` has the same content, so that nothing re-renders or reloads. */
export const reuseIfEqual = <Value>(previous: Value, next: Value): Value =>
  JSON.stringify(previous) === JSON.stringify(next) ? previous : next;
