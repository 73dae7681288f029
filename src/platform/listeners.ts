export type Listeners<Event> = {
  add(listener: (event: Event) => void): () => void;
  tell(event: Event): void;
};

export function createListeners<Event>(): Listeners<Event> {
  const all = new Set<(event: Event) => void>();
  return {
    add(listener) {
      // An object of its own for each subscription: the same function may be added twice.
      const own = (event: Event) => listener(event);
      all.add(own);
      return () => all.delete(own);
    },
    tell(event) {
      for (const listener of [...all]) listener(event);
    },
  };
}
