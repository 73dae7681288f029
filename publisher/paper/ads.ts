/**
 * Holds the wording and colours of the advertisements as plain data. Each entry has a dark colour
 * first and a light one second.
 */
export type AdCopy = { id: string; title: string; claim: string; lines: string[]; colors: [string, string] };

/**
 * Titles must differ, because setAd looks up the copy by title and takes the first match.
 */
export const adCopies: AdCopy[] = [
  {
    id: 'baeckerei-kornrade',
    title: 'Bäckerei Kornrade',
    claim: 'Um vier Uhr früh denken wir an Ihr Frühstück.',
    lines: ['Täglich frisch ab 6 Uhr', 'Auch sonntags'],
    colors: ['#7a3e16', '#fbe9cf'],
  },
  {
    id: 'radhaus-vossberg',
    title: 'Radhaus Vossberg',
    claim: 'Auf zwei Rädern ist jeder Weg ein Umweg wert.',
    lines: ['Verkauf · Werkstatt · Verleih'],
    colors: ['#0e5a63', '#d9efee'],
  },
];
