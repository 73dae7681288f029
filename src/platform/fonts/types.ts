/** Registers fonts under the given names; the values are addresses of the documents folder. Rejects when one fails. */
export type LoadFonts = (fonts: Record<string, string>) => Promise<void>;
