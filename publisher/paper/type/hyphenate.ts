const vowels = 'aeiouäöüy';

/** Consonants that stay together at the start of a syllable, longest first. */
const onsets = 'schl schm schn schr schw str spr sch pfl ch ck ph qu zw sp bl br dr fl fr gl gr kl kr pl pr tr'.split(
  ' ',
);

/** Beginnings that stay whole, whatever follows. */
const prefix =
  /^(?:rathaus|haupt|markt|landes|gemeinde|arbeits|zusammen|wochen|kinder|jahres|schul(?!u)|bürger|verkehrs|sonder|feuer|wasser|winter|sommer|straßen|bahn|mittel|gegen|wieder|über|unter|ver|vor(?!i)|ent|zer|ein(?!ig)|aus|auf|an|ab|um|be|ge|er)(?=[a-zäöüß]{3})/;

/** Parts of compounds that syllables alone would tear apart, as in Alt-stadt, Kegel-abend or Bau-hof-leiter. */
const part =
  /(?:stadt|städt|ste[lhci]|stand|ständ|stoff|stück|stund|stur|storb|stahl|steg|staat|stempel|steuer|stöpsel|stiefel|stuhl|stühl|studio|stumpf|stoß|stöß|stimm|stat|strom|pfad|pflicht|platz|abend|arbeit|arzt|ärzt|aufgab|aufnahm|auftrag|ausfall|ausschuss|auszüg|applaus|akadem|agentur|ordnung|orchest|opfer|einander|ernte|insel|rezept|rund|raum|rand$|rad$|club|thek|land|länd|leit|legen|loch|ling|(?<=[dt])r[aä]t|(?<=[dm])uhr|(?<=laub)ruf|(?<=ehren|des|ungs)amt|(?<=tier|pflanzen|groß)art|(?<=monats|quartals)ende|(?<=mittag)essen|(?<=felsen)au|(?<=nachbar)ort|(?<=nes)stu)/y;

const isVowel = (letter: string | undefined): boolean => letter !== undefined && vowels.includes(letter);

/** Where the consonants between two vowels part; `to` is the second vowel. */
function breakBetween(word: string, from: number, to: number): number {
  for (let i = from; i <= to; i++) {
    part.lastIndex = i;
    if (part.test(word)) return i;
  }
  const cluster = word.slice(from, to);
  return to - (onsets.find((onset) => cluster.endsWith(onset))?.length ?? 1);
}

/** Positions at which a German word may break, at least three letters from either end. */
export function breakPoints(word: string): number[] {
  const lower = word.toLowerCase();
  const start = prefix.exec(lower)?.[0].length ?? 0;
  const points = [start];
  for (let i = start; i < lower.length; i++) {
    if (!isVowel(lower[i]) || isVowel(lower[i + 1])) continue;
    let next = i + 1;
    while (next < lower.length && !isVowel(lower[next])) next++;
    if (next === lower.length) break;
    const point = breakBetween(lower, i + 1, next);
    if (point > (points.at(-1) ?? 0) + 1) points.push(point);
  }
  return points.filter((point) => point >= 3 && point <= lower.length - 3);
}
