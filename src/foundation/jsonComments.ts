const STRING = '"[^"\\\\]*(?:\\\\[\\s\\S][^"\\\\]*)*"';
const STRINGS_AND_COMMENTS = new RegExp(`${STRING}|//[^\\n\\r]*|/\\*[\\s\\S]*?\\*/`, 'g');
const STRINGS_AND_LAST_COMMAS = new RegExp(`${STRING}|,(?=\\s*[\\]}])`, 'g');

const blankUnlessString = (match: string) => (match.startsWith('"') ? match : match.replace(/[^\n\r]/g, ' '));

/** Blanks out comments and trailing commas, so that `JSON.parse` reads the text. */
export function removeJSONComments(text: string): string;
export function removeJSONComments(text: string | undefined): string | undefined;
export function removeJSONComments(text: string | undefined): string | undefined {
  return text?.replace(STRINGS_AND_COMMENTS, blankUnlessString).replace(STRINGS_AND_LAST_COMMAS, blankUnlessString);
}
