const vowels = 'aeiouäöüy';
/** Consonants that stay together at the start of a syllable. */
const onsets = [
  'sch',
  'ch',
  'ck',
  'ph',
  'qu',
  'bl',
  'br',
  'dr',
  'fl',
  'fr',
  'gl',
  'gr',
  'kl',
  'kr',
  'pl',
  'pr',
  'tr',
  'str',
  'schl',
  'schw',
  'schr',
];
/** Compounds break between their parts; the rule for syllables would tear these apart. */
const parts =
  /(stadt|rathaus|haupt|markt|landes|gemeinde|arbeits|über|unter|ver(?=[aeiouöü])|vor(?=[aeiouäöü])|zusammen|wochen|kinder|jahres|schul|bürger|verkehrs|sonder|feuer|wasser|winter|sommer|straßen|bahn|wirtschafts|mittel|gegen|wieder|ein|aus|auf|an|ab)(?=[a-zäöüß]{4})/y;

const isVowel = (letter: string | undefined): boolean => letter !== undefined && vowels.includes(letter);

/** Positions at which a German word may break, at least three letters from either end. */
export function breakPoints(word: string): number[] {
  const lower = word.toLowerCase();
  const points: number[] = [];
  parts.lastIndex = 0;
  const part = parts.exec(lower);
  let from = 0;
  if (part) {
    from = part[0].length;
    if (from >= 3) points.push(from);
  }
  for (let i = from; i < lower.length; i++) {
    if (!isVowel(lower[i]) || isVowel(lower[i + 1])) continue;
    let next = i + 1;
    while (next < lower.length && !isVowel(lower[next])) next++;
    if (next >= lower.length) break;
    const cluster = lower.slice(i + 1, next);
    if (/[^a-zßäöü]/.test(cluster)) continue;
    const onset = onsets.filter((start) => cluster.endsWith(start)).sort((a, b) => b.length - a.length)[0];
    const point = next - (onset?.length ?? 1);
    if (point >= 3 && point <= lower.length - 3 && point > from) points.push(point);
  }
  return points;
}
