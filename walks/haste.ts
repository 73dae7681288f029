/** In so many milliseconds nobody asks for the same so often who makes a pause before each try. */
const OFTEN = 40;
const SHORT_TIME = 10_000;

/** Notices requests that are repeated without a pause. */
export function createHaste() {
  const asked = new Map<string, number[]>();
  const hurried = new Set<string>();
  return {
    note(request: string, now: number): void {
      const earlier = (asked.get(request) ?? []).filter((moment) => moment > now - SHORT_TIME);
      asked.set(request, [...earlier, now]);
      if (earlier.length >= OFTEN) hurried.add(request);
    },
    list: () => [...hurried],
  };
}

export type Haste = ReturnType<typeof createHaste>;
