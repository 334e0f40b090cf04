/** Runs in the page, before anything else: counts the components that React draws, as its own tools find them. */
{
  /** Functions, classes, and both when they forward a reference or are memoized. */
  const components = [0, 1, 11, 14, 15];
  const HAS_DRAWN = 1;
  globalThis.drawings = 0;

  const countNew = ({ tag, child }) => {
    if (components.includes(tag)) globalThis.drawings++;
    for (let next = child; next; next = next.sibling) countNew(next);
  };
  const countAgain = (now, before) => {
    if (components.includes(now.tag) && now.flags & HAS_DRAWN) globalThis.drawings++;
    if (now.child === before.child) return;
    for (let next = now.child; next; next = next.sibling) {
      if (next.alternate) countAgain(next, next.alternate);
      else countNew(next);
    }
  };
  globalThis.__REACT_DEVTOOLS_GLOBAL_HOOK__ = {
    supportsFiber: true,
    inject: () => 1,
    onCommitFiberRoot: (_, { current }) => {
      if (current.alternate) countAgain(current, current.alternate);
      else countNew(current);
    },
    onCommitFiberUnmount: () => {},
    onPostCommitFiberRoot: () => {},
  };
}
