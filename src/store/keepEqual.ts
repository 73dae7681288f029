/** The earlier record when the later one holds the very same values, so that nobody is told of a change that is none. */
export function keepEqual<State extends object>(earlier: State, later: State): State {
  const before: Partial<Record<string, unknown>> = earlier;
  const after: Partial<Record<string, unknown>> = later;
  const names = Object.keys(after);
  return names.length === Object.keys(before).length && names.every((name) => Object.is(before[name], after[name]))
    ? earlier
    : later;
}
