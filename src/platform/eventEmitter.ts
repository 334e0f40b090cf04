/** Creates an event that passes a value to its listeners. `subscribe` returns a function that removes the listener. */
export function createEventEmitter<Value>() {
  const listeners = new Set<(value: Value) => void>();
  return {
    emit: (value: Value) => {
      for (const listener of listeners) listener(value);
    },
    subscribe: (listener: (value: Value) => void) => {
      listeners.add(listener);
      return () => {
        listeners.delete(listener);
      };
    },
  };
}
