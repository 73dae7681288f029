/** Leaves only what servers can search for. Pasted umlauts may come as a letter with its dots behind it. */
export const filterSearchText = (text: string): string => text.normalize('NFC').replace(/[^0-9a-zA-ZäöüÄÖÜß -]/g, '');
