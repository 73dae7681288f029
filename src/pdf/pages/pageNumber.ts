/** The number of a page, which servers give as a number, a text or a printed label. */
export const pageNumber = (page: string | number | undefined): number => Number.parseInt(String(page), 10);
