/**
 * A dialog over everything else, with one "OK" unless buttons are given (at most three, the most welcome one last).
 * Resolves with the index of the pressed button, or with -1 when the reader leaves it without one.
 */
export type ShowAlert = (title: string, message?: string, buttons?: string[]) => Promise<number>;
