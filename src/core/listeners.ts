/** Listeners of one kind of event. One that throws doesn't keep the event from the others. */
export function createListeners<Values extends unknown[]>() {
  const entries = new Set<{ listener: (...values: Values) => void }>();
  return {
    /** Gives back its own end. */
    add(listener: (...values: Values) => void): () => void {
      const entry = { listener };
      entries.add(entry);
      return () => void entries.delete(entry);
    },
    isEmpty: () => entries.size === 0,
    tell(...values: Values) {
      for (const entry of [...entries]) {
        try {
          if (entries.has(entry)) entry.listener(...values);
        } catch (error) {
          console.error(error);
        }
      }
    },
  };
}
