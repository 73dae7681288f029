/**
 * Makes text plain by spelling out umlauts and turning each run of white space into one
 * underscore: "Süße Äpfel" becomes "Suesse_Aepfel".
 */
const letters: Record<string, string> = { ä: 'ae', ö: 'oe', ü: 'ue', Ä: 'Ae', Ö: 'Oe', Ü: 'Ue', ß: 'ss' };

export const replaceUmlauts = (text: string) => text.replace(/[äöüÄÖÜß]/g, (letter) => letters[letter] ?? letter);

export const replaceSpaces = (text: string) => text.replace(/\s+/g, '_');

export const replaceUmlautsAndSpaces = (text: string) => replaceSpaces(replaceUmlauts(text));
