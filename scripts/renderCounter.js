/** Counts in `renderCount` how many components React renders. Runs in the page before the app does, and uses the
 * interface of React's developer tools. */
{
  /** React's tags for functions, classes, `forwardRef` and the two kinds of `memo`. */
  const COMPONENT_TAGS = [0, 1, 11, 14, 15];
  /** The flag of a component that has rendered in this update. */
  const PERFORMED_WORK = 1;
  globalThis.renderCount = 0;

  const countMounted = ({ tag, child }) => {
    if (COMPONENT_TAGS.includes(tag)) globalThis.renderCount++;
    for (let next = child; next; next = next.sibling) countMounted(next);
  };
  const countUpdated = (fiber, previousFiber) => {
    if (COMPONENT_TAGS.includes(fiber.tag) && fiber.flags & PERFORMED_WORK) globalThis.renderCount++;
    if (fiber.child === previousFiber.child) return;
    for (let next = fiber.child; next; next = next.sibling) {
      if (next.alternate) countUpdated(next, next.alternate);
      else countMounted(next);
    }
  };
  globalThis.__REACT_DEVTOOLS_GLOBAL_HOOK__ = {
    supportsFiber: true,
    inject: () => 1,
    onCommitFiberRoot: (_, { current }) => {
      if (current.alternate) countUpdated(current, current.alternate);
      else countMounted(current);
    },
    onCommitFiberUnmount: () => {},
    onPostCommitFiberRoot: () => {},
  };
}
