/** The texts fixed when the app was built, by name. */
export type BuildExtra = () => Readonly<Record<string, unknown>>;
