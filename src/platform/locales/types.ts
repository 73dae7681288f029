/** The reader's languages as tags such as "de-DE", the preferred one first; never empty. */
export type PreferredLocales = () => string[];
