/*
 * Lays out one page of an issue as a flat list of marks that either painter can draw. setPage puts
 * the cover or the page head first, then the rules, the articles and the ads, which is also the
 * painting order. The boxes are already placed when they arrive; the rules are worked out from
 * them.
 */
import { dayNumber, longDate } from '../calendar';
import { articleLook, pageColor } from '../looks';
import { paperName } from '../region';
import type { Box, Issue, Page } from '../types';
import { setAd } from './ad';
import { setArticle } from './article';
import { setCover } from './cover';
import { line, type Mark, rect } from './marks';

const margin = 36;

/** Fine lines in the gaps between the boxes. */
function setRules(page: Page): Mark[] {
  const boxes: Box[] = [...page.articles, ...page.ads].map(({ box }) => box);
  // With no boxes this is Infinity, but then the flatMap below yields no rules either.
  const top = Math.min(...boxes.map(({ y }) => y));
  // The slack of 1 ignores tiny differences: with a top of 80, a box at 80.5 gets no line above
  // it, one at 300 gets a line at 290.
  return boxes.flatMap(({ x, y, width, height }): Mark[] => [
    ...(y > top + 1
      ? [{ kind: 'path', d: line([x, y - 10], [x + width, y - 10]), stroke: '#9a9a9a', lineWidth: 0.5 } as const]
      : []),
    ...(x > margin + 1
      ? [{ kind: 'path', d: line([x - 7, y], [x - 7, y + height]), stroke: '#c4c4c4', lineWidth: 0.4 } as const]
      : []),
  ]);
}

/** Section, date and number at the head of an inner page; the outer edge carries the number. */
function setPageHead(issue: Issue, page: Page, color: string, stamp: string): Mark[] {
  // Even pages have their outer edge on the left, so page 4 shows its number at x 36 and its date
  // ends at width - 36.
  const even = page.number % 2 === 0;
  const outer = even ? margin : page.width - margin;
  const inner = even ? page.width - margin : margin;
  const [near, far] = even ? (['left', 'right'] as const) : (['right', 'left'] as const);
  const date = `${longDate(dayNumber(issue.day) ?? 0)} · ${paperName}${stamp}`;
  return [
    { kind: 'path', d: rect(margin, 60, page.width - 2 * margin, 2), fill: color },
    { kind: 'text', text: String(page.number), x: outer, y: 52, font: 'Times-Bold', size: 24, color, align: near },
    {
      kind: 'text',
      text: page.section,
      x: page.width / 2,
      y: 52,
      font: 'Times-Bold',
      size: 24,
      color,
      align: 'center',
    },
    { kind: 'text', text: date, x: inner, y: 52, font: 'Helvetica', size: 8, color: '#444444', align: far },
  ];
}

export function setPage(issue: Issue, page: Page, revision: number): Mark[] {
  const color = pageColor(issue, page);
  const stamp = revision > 0 ? ` · Aktualisierte Fassung ${revision}` : '';
  return [
    ...(page.number === 1 ? setCover(issue, page, color, stamp) : setPageHead(issue, page, color, stamp)),
    ...setRules(page),
    ...page.articles.flatMap(({ article, box }, i) => setArticle(article, box, articleLook(issue, page, box, i))),
    ...page.ads.flatMap(setAd),
  ];
}
