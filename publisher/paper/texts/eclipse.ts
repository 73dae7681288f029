import type { Story } from '../story';

/** A story that the paper told only once. */
export const eclipse: { day: string; story: Story } = {
  day: '2026-08-13',
  story: {
    kicker: 'Himmel über dem Tal',
    title: 'Als über {ort} der Tag kurz innehielt',
    teaser: 'Tausende sahen die Sonnenfinsternis an der {fluss}. Die Vögel schwiegen, die Kameras nicht.',
    scene: 'space',
    caption: 'Kurz nach acht am Abend schiebt sich der Mond vor die Sonne.',
    text: `
Um kurz nach acht wurde das Licht am Ufer seltsam dünn. Gespräche brachen ab, Hunde legten sich hin, und {w1} vom Sternfreunde-Verein senkte ihr Fernrohr. „Schauen Sie einfach nur“, sagte sie. „Das Bild machen heute andere.“
Auf der Wiese standen nach Schätzung der Stadt {n#1800-2400} Menschen, die meisten mit Schutzbrillen aus Pappe. Wer keine hatte, bekam eine geliehen.
Die nächste Gelegenheit kommt im August 2027. {m1} hat sich den Platz an der Kaimauer schon gemerkt.
`,
  },
};
