import type { Story } from '../story';

export const lokal: Story[] = [
  {
    kicker: 'Stadtrat',
    title: 'Der Markt wird autofrei – zunächst für {n} Wochen',
    teaser: 'Der Rat stimmt nach langer Debatte für einen Versuch. Die Händler bleiben geteilter Meinung.',
    text: `Vom kommenden Monat an gehört der Marktplatz den Fußgängern. Der Stadtrat beschloss am {gestern} mit {:18-24} zu {:8-14} Stimmen, die Zufahrt für {n:6-12} Wochen zu sperren.
„Wir probieren es aus, statt noch ein Jahr darüber zu reden“, sagte Bürgermeisterin {mayor}. Lieferwagen dürfen bis zehn Uhr morgens fahren.
{w1}, die an der {strasse} einen Schreibwarenladen führt, fürchtet um ihre Stammkunden. Buchhändler {m1} sieht es anders: „Wer flaniert, bleibt auch vor Schaufenstern stehen.“
Die Stadt stellt Bänke und zwanzig Pflanzkübel auf. Im Herbst entscheidet der Rat, ob es dabei bleibt.`,
    scene: 'hills',
    caption: 'Der Marktplatz von {ort}, wie ihn sich die Planer wünschen.',
  },
];
