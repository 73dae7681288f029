/*
 * Draws what frames a cover, but not the articles on it. A supplement gets a coloured band with
 * its title and date. Any other issue gets the name with its bell, three teasers, a bar with
 * edition, date and number, and a line of contents at the foot. The heights are fixed and depend
 * on each other: the teasers end at 166, and the bar begins at 172.
 */
import { dayNumber, issueNumber, longDate } from '../calendar';
import { paperName } from '../region';
import { wrap } from '../type/wrap';
import type { Issue, Page } from '../types';
import { type Mark, rect } from './marks';
import { pictureMark } from './picture';

/**
 * Free space at the left and right edges, shared by the teasers, the bar and the foot.
 */
const margin = 36;

/** Three stories from inside, below the masthead: the corners beside that stay free for what apps put there. */
function setTeasers(issue: Issue, color: string): Mark[] {
  const marks: Mark[] = [];
  // Takes the first page of each section, in this order; a section that the issue lacks drops out.
  const pages = ['Sport', 'Kultur', 'Wissen', 'Leben', 'Welt'].flatMap(
    (section) => issue.pages.find((page) => page.section === section) ?? [],
  );
  // The start moves on by one page each day, so the teasers change. Without any pages this is NaN,
  // no page is found, and all three places are skipped.
  const first = (dayNumber(issue.day) ?? 0) % pages.length;
  // Three boxes and two gaps of 10 share the width between the margins: (720 - 72 - 20) / 3 is
  // about 209.
  const width = (720 - 2 * margin - 20) / 3;
  const top = 112;
  for (let i = 0; i < 3; i++) {
    const page = pages[(first + i) % pages.length];
    const article = page?.articles[0]?.article;
    const picture = article?.pictures[0];
    // A skipped teaser leaves a gap, because the place follows from `i` and the others do not move
    // up.
    if (!page || !article || !picture) continue;
    const x = margin + i * (width + 10);
    // The 66 are the picture's 54 and a space of 6 on either side of the text.
    const textWidth = width - 66;
    marks.push({ kind: 'path', d: rect(x, top, width, 54), fill: color });
    marks.push(pictureMark(picture.id, { x, y: top, width: 54, height: 54 }));
    const section = `${page.section} · Seite ${page.number}`;
    marks.push({
      kind: 'text',
      text: section,
      x: x + 60,
      y: top + 12,
      font: 'Helvetica-Bold',
      size: 7,
      color: '#ffe2a0',
    });
    // Three lines are the most that fit: their baselines are at 24, 35.5 and 47 of the box's 54.
    wrap(article.title, { font: 'Times-Bold', size: 10.5, width: textWidth })
      .slice(0, 3)
      .forEach((line, row, lines) => {
        // A title is cut only when its third line is not also its last.
        const cut = row === 2 && !line.last && lines.length === 3;
        // The last word makes way for the dots: `der Hafen wird` becomes `der Hafen …`.
        const text = cut ? `${line.text.replace(/\W*\s?\S*$/, '')} …` : line.text;
        marks.push({
          kind: 'text',
          text,
          x: x + 60,
          y: top + 24 + row * 11.5,
          font: 'Times-Bold',
          size: 10.5,
          color: '#ffffff',
        });
      });
  }
  return marks;
}

/** A small bell, the sign of the paper. */
const bell = (x: number, y: number, color: string): Mark[] => [
  { kind: 'path', d: `M${x - 17} ${y}q7 -6 7 -20q0 -14 10 -15q10 1 10 15q0 14 7 20z`, fill: color },
  { kind: 'path', d: `M${x - 4} ${y + 2.5}a4 4 0 0 0 8 0z`, fill: color },
  { kind: 'path', d: rect(x - 1.2, y - 39, 2.4, 5), fill: color },
];

/**
 * The stamp is added straight after the date or the price, so it must bring its own space or
 * separator.
 */
export function setCover(issue: Issue, page: Page, color: string, stamp: string): Mark[] {
  // A day that cannot be read counts as 0 and is printed as 1 January 1970.
  const number = dayNumber(issue.day) ?? 0;
  const right = page.width - margin;
  const small = { font: 'Helvetica', size: 7.8, color: '#333333' } as const;
  if (issue.edition.kind === 'supplement') {
    return [
      { kind: 'path', d: rect(0, 0, page.width, 133), fill: color },
      {
        kind: 'text',
        text: issue.edition.title,
        x: margin - 4,
        y: 102,
        font: 'Times-Italic',
        size: 96,
        color: '#ffffff',
      },
      {
        kind: 'text',
        text: `Das Wochenendmagazin der ${paperName}`,
        x: right,
        y: 52,
        font: 'Helvetica-Bold',
        size: 11,
        color: '#ffe2a0',
        align: 'right',
      },
      {
        kind: 'text',
        text: `${longDate(number)}${stamp}`,
        x: right,
        y: 68,
        font: 'Helvetica',
        size: 10,
        color: '#ffffff',
        align: 'right',
      },
    ];
  }
  const contents: string[] = [];
  // The cover itself is left out, and each section is listed once with its first page: Lokales on
  // 2 and 3 and Sport on 4 give `Lokales 2` and `Sport 4`.
  for (const { section, number: at } of issue.pages.slice(1)) {
    // The space after the name keeps a section from being taken for another whose name merely
    // begins the same way.
    if (section !== 'Anzeige' && !contents.some((entry) => entry.startsWith(`${section} `)))
      contents.push(`${section} ${at}`);
  }
  // The name is centred 28 to the right of the middle to make room for the bell: on a page 720
  // wide they are centred at 388 and 118.
  return [
    ...setTeasers(issue, color),
    {
      kind: 'text',
      text: paperName,
      x: page.width / 2 + 28,
      y: 87,
      font: 'Times-Bold',
      size: 78,
      color: '#1c1c1c',
      align: 'center',
    },
    ...bell(page.width / 2 - 242, 84, color),
    { kind: 'path', d: rect(margin, 172, page.width - 2 * margin, 18), fill: color },
    {
      kind: 'text',
      text: `Ausgabe ${issue.edition.title}`,
      x: margin + 8,
      y: 184.5,
      font: 'Helvetica-Bold',
      size: 9.5,
      color: '#ffffff',
    },
    {
      kind: 'text',
      text: longDate(number),
      x: page.width / 2,
      y: 184.5,
      font: 'Helvetica',
      size: 9.5,
      color: '#ffffff',
      align: 'center',
    },
    {
      kind: 'text',
      text: `Nr. ${issueNumber(number)} · 2,10 €${stamp}`,
      x: right - 8,
      y: 184.5,
      font: 'Helvetica',
      size: 9.5,
      color: '#ffffff',
      align: 'right',
    },
    { kind: 'path', d: rect(margin, 973, page.width - 2 * margin, 0.8), fill: color },
    { kind: 'text', text: contents.join('  ·  '), x: page.width / 2, y: 987, ...small, align: 'center' },
  ];
}
