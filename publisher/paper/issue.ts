import { adCopies } from './ads';
import { dayName, weekdayOf } from './calendar';
import { type Area, divide, type Pane } from './grid';
import { pictureStory } from './pictureStory';
import { type DrawerName, drawers, type PagePlan, planPages } from './plan';
import { createRandom, type Random } from './random';
import { localEditions, type Town } from './region';
import type { Story } from './story';
import { eclipse } from './texts/eclipse';
import type { Box, Edition, Issue, Page } from './types';
import { inSeason, writeArticle } from './write';

const width = 720;
const height = 1020;
const margin = 36;

/** Where articles and ads may stand; the cover needs room for the masthead. */
function contentBox(edition: Edition, number: number) {
  // The supplement's cover is coloured to the edges.
  if (number === 1 && edition.kind === 'supplement') return { x: 0, y: 132, width, height: height - 132 };
  const top = number > 1 ? 76 : 206;
  const bottom = number > 1 ? 36 : 58;
  return { x: margin, y: top, width: width - 2 * margin, height: height - top - bottom };
}

/**
 * Takes stories from the drawers, each one only once an issue. `place` says which of the editions this is: they begin
 * at different stories, so that those of one day share only their general pages.
 */
function createDeck(day: number, place: number): (name: DrawerName) => Story | undefined {
  const taken = new Map<DrawerName, number>();
  let unique = place === 0 && dayName(day) === eclipse.day ? eclipse.story : undefined;
  return (name) => {
    if (unique) {
      const story = unique;
      unique = undefined;
      return story;
    }
    const { stories, step }: { stories: Story[]; step: number } = drawers[name];
    const ahead = place < 0 ? stories.length / 2 : name === 'lokal' ? place * 10 : 0;
    const start = day * step + Math.ceil(ahead);
    for (let i = taken.get(name) ?? 0; i < stories.length; i++) {
      const story = stories[(start + i) % stories.length];
      taken.set(name, i + 1);
      if (story && inSeason(story, day)) return story;
    }
    return undefined;
  };
}

const area = ({ box }: Pane): number => box.width * box.height;

type PlannedPage = {
  plan: PagePlan;
  /** Goes on where the plan has stopped. */
  random: Random;
  town: Town;
  /** The largest first; without a story there is an ad. */
  panes: { box: Box; story: Story | undefined }[];
};

/** Which stories an issue has, and where. Nothing is written yet, so this is cheap. */
export function planIssue(edition: Edition, number: number): PlannedPage[] {
  const day = dayName(number);
  const place = localEditions.findIndex(({ id }) => id === edition.id);
  const home = localEditions[0]?.town;
  const town = localEditions[place]?.town;
  if (!home) throw new Error('There is no town to write about');
  const take = createDeck(number, place);
  return planPages(town?.name, weekdayOf(number)).map((plan, index) => {
    // General pages are the same in all local editions.
    const random: Random = createRandom(`${day}${plan.local ? edition.id : edition.kind}${index}`);
    const divided = divide(random.pick<Area>(plan.areas), contentBox(edition, index + 1));
    let count = 0;
    const panes = divided
      .sort((a, b) => area(b) - area(a))
      .map(({ kind, box }) => {
        const drawer = plan.drawers[Math.min(count, plan.drawers.length - 1)] ?? 'lokal';
        // Out of season a drawer may run empty; there is always something to tell from town.
        const story = kind === 'article' ? (take(drawer) ?? take('lokal')) : undefined;
        if (story) count++;
        return { box, story };
      });
    return { plan, random, town: (plan.local && town) || home, panes };
  });
}

export function makeIssue(edition: Edition, number: number): Issue {
  const day = dayName(number);
  const adShift = createRandom(`${day}ads`).int(0, adCopies.length - 1);
  let adCount = 0;

  const makePage = ({ plan, random, town, panes }: PlannedPage, index: number): Page => {
    const id = `${edition.id}-${day}-${index + 1}`;
    const page: Page = { id, number: index + 1, section: plan.section, width, height, articles: [], ads: [] };
    for (const { box, story } of panes) {
      if (!story) {
        const copy = adCopies[(adShift + adCount++) % adCopies.length];
        if (copy)
          page.ads.push({ id: `${id}-${copy.id}`, title: copy.title, link: `https://example.org/${copy.id}`, box });
        continue;
      }
      page.section ||= story.kicker;
      const desk = { random, town, number };
      const article = writeArticle(story, `${id}-${page.articles.length + 1}`, page.section, desk);
      if (box.width < 200 && box.height < 480) article.pictures = [];
      // The day's first story has seven pictures to swipe through.
      if (page.number === 1 && page.articles.length === 0) article.pictures.push(...pictureStory(article.id));
      page.articles.push({ article, box });
    }
    return page;
  };
  return { day, edition, pages: planIssue(edition, number).map(makePage) };
}
