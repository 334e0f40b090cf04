/** Tells every listener what it is sent; listening answers how to stop. */
export function createSignal<Value>() {
  const listeners = new Set<(value: Value) => void>();
  return {
    send: (value: Value) => {
      for (const listener of listeners) listener(value);
    },
    listen: (listener: (value: Value) => void) => {
      listeners.add(listener);
      return () => {
        listeners.delete(listener);
      };
    },
  };
}
