import { dayNumber, longDate } from '../calendar';
import { paperName } from '../region';
import type { Issue, Page } from '../types';
import { setAd } from './ad';
import { setArticle } from './article';
import { type Mark, rect } from './marks';

export function setPage(issue: Issue, page: Page, revision: number): Mark[] {
  const marks: Mark[] = [];
  const date = longDate(dayNumber(issue.day) ?? 0);
  const accent = '#0f5c66';
  const front = page.number === 1;
  marks.push({ kind: 'path', d: rect(36, front ? 126 : 60, page.width - 72, 1), fill: accent });
  if (front) {
    marks.push({
      kind: 'text',
      text: paperName,
      x: page.width / 2,
      y: 100,
      font: 'Times-Bold',
      size: 78,
      color: '#1c1c1c',
      align: 'center',
    });
  }
  marks.push({ kind: 'text', text: page.section, x: 36, y: 50, font: 'Helvetica-Bold', size: 14, color: accent });
  const stamp = revision > 0 ? `Aktualisierte Fassung ${revision} · ` : '';
  marks.push({
    kind: 'text',
    text: `${date} · ${stamp}${page.number}`,
    x: page.width - 36,
    y: 50,
    font: 'Helvetica',
    size: 9,
    color: '#333333',
    align: 'right',
  });
  for (const { article, box } of page.articles) marks.push(...setArticle(article, box, { accent }).marks);
  for (const ad of page.ads) marks.push(...setAd(ad));
  return marks;
}
