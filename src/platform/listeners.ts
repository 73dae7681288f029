export type Listeners<Event> = {
  add(listener: (event: Event) => void): () => void;
  tell(event: Event): void;
};

/** Adds a listener that also hears the present state, if there is one to tell, and not before the caller is ready. */
export function addWithPresent<State>(
  listeners: Listeners<State>,
  listener: (state: State) => void,
  present: () => State | undefined,
): () => void {
  const stop = listeners.add(listener);
  const timer = setTimeout(() => {
    const state = present();
    if (state !== undefined) listener(state);
  });
  return () => {
    clearTimeout(timer);
    stop();
  };
}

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
