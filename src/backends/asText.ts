/** Ids are texts in the app, though some servers send numbers. */
export const asText = (value: string | number | null | undefined): string | undefined =>
  value === undefined || value === null ? undefined : String(value);
