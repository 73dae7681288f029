import { adCopies } from './ads';
import { dayName, weekdayOf } from './calendar';
import { setArticle } from './draw/article';
import { divide } from './grid';
import { drawers, planPages } from './plan';
import { createRandom } from './random';
import { localEditions } from './region';
import type { Edition, Issue, Page } from './types';
import { writeArticle } from './write';

const width = 720;
const height = 1020;

export function makeIssue(edition: Edition, number: number): Issue {
  const day = dayName(number);
  const random = createRandom(`${edition.id}${day}`);
  const town = (localEditions.find(({ id }) => id === edition.id) ?? localEditions[0])?.town;
  if (!town) throw new Error('There is no town to write about');
  const pages = planPages(weekdayOf(number)).map((plan, index): Page => {
    const id = `${edition.id}-${day}-${index + 1}`;
    const top = index ? 74 : 140;
    const page: Page = { id, number: index + 1, section: plan.section, width, height, articles: [], ads: [] };
    for (const pane of divide(random.pick(plan.areas), {
      x: 36,
      y: top,
      width: width - 72,
      height: height - 36 - top,
    })) {
      if (pane.kind === 'ad') {
        const copy = random.pick(adCopies);
        page.ads.push({
          id: `${id}-${copy.id}`,
          title: copy.title,
          link: `https://example.org/${copy.id}`,
          box: pane.box,
        });
        continue;
      }
      const story = random.pick(drawers[plan.drawer]);
      const article = writeArticle(story, `${id}-${page.articles.length + 1}`, plan.section, town.name, {
        random,
        town,
        number,
      });
      const { paragraphs } = setArticle(article, pane.box, { accent: '' });
      page.articles.push({ article: { ...article, paragraphs }, box: pane.box });
    }
    return page;
  });
  return { day, edition, pages };
}
