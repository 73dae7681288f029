/*
 * Decides which pages an issue has, what each is called and where its stories come from. planPages
 * chooses between a daily list, which grows with the weekday, and the fixed list of the
 * supplement. For every plan, planIssue picks one of the areas, divides it into panes and takes
 * stories from the named drawers, the largest pane first. Nothing here is random or changed later,
 * so the plans can be shared between issues.
 */
import { covers, four, market, puzzles, three, two } from './areas';
import { type Area, rows } from './grid';
import type { Story } from './story';
import { kultur } from './texts/kultur';
import { leben } from './texts/leben';
import { lokal } from './texts/lokal';
import { magazin } from './texts/magazin';
import { meinung } from './texts/meinung';
import { region } from './texts/region';
import { raetsel, tabelle, termine, wetter } from './texts/service';
import { sport } from './texts/sport';
import { welt } from './texts/welt';
import { wirtschaft } from './texts/wirtschaft';
import { wissen } from './texts/wissen';

/** `step` is how far the drawer moves on from day to day, so that neighbouring days differ. */
export const drawers = {
  lokal: { stories: lokal, step: 11 },
  region: { stories: region, step: 5 },
  welt: { stories: welt, step: 7 },
  wirtschaft: { stories: wirtschaft, step: 3 },
  sport: { stories: sport, step: 5 },
  kultur: { stories: kultur, step: 5 },
  wissen: { stories: wissen, step: 4 },
  leben: { stories: leben, step: 5 },
  meinung: { stories: meinung, step: 3 },
  magazin: { stories: magazin, step: 1 },
  raetsel: { stories: raetsel, step: 0 },
  termine: { stories: termine, step: 0 },
  tabelle: { stories: tabelle, step: 0 },
  wetter: { stories: wetter, step: 0 },
} satisfies Record<string, { stories: Story[]; step: number }>;

/**
 * Taken from the table's own keys, so a plan that names a drawer missing there does not compile.
 */
export type DrawerName = keyof typeof drawers;

export type PagePlan = {
  /** Empty when the page is named after its story. */
  section: string;
  /** For the largest article, the next one and so on; the last serves for the rest. */
  drawers: DrawerName[];
  /**
   * Alternatives, not parts: one of them is picked for each page, so the list must not be empty.
   */
  areas: Area[];
  /** Differs from edition to edition. */
  local?: boolean;
};

/**
 * Wrapping and flattening lets a single name stand for a list: 'welt' becomes ['welt'], while a
 * list stays as it is.
 */
const page = (section: string, drawer: DrawerName | DrawerName[], areas: Area[], local = false): PagePlan => ({
  section,
  drawers: [drawer].flat(),
  areas,
  local,
});

const ads = page('Markt', 'leben', market);
/**
 * The whole page is one ad pane, so the drawer named here is never opened.
 */
const poster = page('Anzeige', 'leben', ['ad']);

/** Sixteen pages, twenty on Mondays (for the sport) and towards the weekend, twenty-four on Saturdays. */
function dailyPages(town: string, weekday: number): PagePlan[] {
  const monday = weekday === 1;
  const long = monday || weekday > 3;
  const saturday = weekday === 6;
  return [
    page('Titelseite', ['lokal', 'region', 'welt', 'lokal'], covers, true),
    page('Meinung', 'meinung', three),
    page('Das Tal', 'region', three),
    ...(saturday ? [page('Das Tal', 'region', two)] : []),
    page('Welt', 'welt', three),
    page('Wirtschaft', 'wirtschaft', three),
    ...(long ? [poster] : []),
    page(town, 'lokal', three, true),
    page(town, 'lokal', four, true),
    page(town, 'lokal', two, true),
    page('Termine', 'termine', two, true),
    page('Sport', 'sport', three),
    page('Sport', ['tabelle', 'sport'], two),
    ...(monday || saturday ? [page('Sport', 'sport', three)] : []),
    page('Kultur', 'kultur', three),
    ...(saturday ? [page('Kultur', 'kultur', two), poster] : []),
    page('Rätsel', 'raetsel', puzzles),
    ...(long ? [ads] : []),
    page('Wissen', 'wissen', two),
    ...(long && !monday ? [page('Wissen', 'wissen', two)] : []),
    page('Leben', 'leben', three),
    ...(long ? [page('Leben', 'leben', two)] : []),
    page('Panorama', ['welt', 'wetter', 'welt'], three),
  ];
}

/**
 * With an empty section, the page takes the kicker of its first story as its name.
 */
const feature = page('', 'magazin', ['article']);
/**
 * The shares count the gap of 20 as well. On an inside page 908 high, one share is (908 + 20) / 20
 * = 46.4, so the article gets 676 and the ad 212, starting at 696.
 */
const featureWithAd = page('', 'magazin', [rows([15, 'article'], [5, 'ad'])]);

/**
 * The cover has to stay first, because the first page gets its own content box. Plans may appear
 * several times, since the section name found later is written to the finished page and not to the
 * plan.
 */
const supplementPages: PagePlan[] = [
  page('Titelseite', 'magazin', ['article']),
  poster,
  feature,
  featureWithAd,
  page('Leben', 'leben', three),
  page('Leben', 'leben', two),
  page('Kultur', 'kultur', three),
  ads,
  featureWithAd,
  feature,
  page('Wissen', 'wissen', two),
  feature,
  feature,
  page('Meinung', 'meinung', two),
  page('Rätsel', 'raetsel', puzzles),
  poster,
];

/**
 * The supplement belongs to no town, so a missing name is what selects its pages; the weekday then
 * plays no part.
 */
export const planPages = (town: string | undefined, weekday: number): PagePlan[] =>
  town ? dailyPages(town, weekday) : supplementPages;
