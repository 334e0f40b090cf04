/** The old record while the new one says the same, so that nothing draws or loads again for it. */
export const keepEqual = <Value>(old: Value, next: Value): Value =>
  JSON.stringify(old) === JSON.stringify(next) ? old : next;
