import { addDays, type Clock } from './clock';
import { issueId, itemId, readItemId } from './ids';
import { goOnline } from './onlineStories';
import type { Article, Edition, Issue, Page, Paper } from './paper/types';

export type NumberedEdition = Edition & { number: number };

/** An issue that has come out, with the numbers that all backends call it by. */
export type PublishedIssue = {
  id: string;
  day: string;
  edition: NumberedEdition;
  pages: Page[];
  articles: PublishedArticle[];
  modified: Date;
};
export type PublishedArticle = { id: string; article: Article; page: number };

const FIRST_NUMBER = 101;
const KEPT_ISSUES = 24;
const ARCHIVE_DAYS = 3653;

/** Decides what is out, and remembers corrections. Everything else about an issue comes from the paper. */
export class Newsroom {
  readonly editions: NumberedEdition[];
  private readonly released = new Map<string, { out: boolean; at: Date }>();
  private readonly corrections = new Map<string, { revision: number; at: Date }>();
  private readonly issues = new Map<string, PublishedIssue>();
  /** By the day of the issue: earlier days whose supplements come with it, too. */
  private readonly bound = new Map<string, string[]>();
  /** Where the second book begins, which counts its pages from 1 again. */
  secondBook = Number.POSITIVE_INFINITY;
  private lastStamp = 0;
  /** First day of the archive. */
  readonly firstDay: string;
  /** Since when the account server lists the papers as it does. */
  readonly opened: Date;
  /** When the list of editions last changed. */
  relisted: Date;
  /** From when on issues may be shown, as the maker's server writes it; 0 shows them as soon as they are out. */
  readyTime: string | number = 0;

  constructor(
    readonly paper: Paper,
    readonly clock: Clock,
  ) {
    this.editions = paper.editions.map((edition, index) => ({ ...edition, number: FIRST_NUMBER + index }));
    this.firstDay = addDays(clock.today(), -ARCHIVE_DAYS);
    this.opened = this.printed(this.firstDay);
    this.relisted = this.opened;
  }

  /** Two changes never share a second, because HTTP dates know no less. */
  private stamp(): Date {
    this.lastStamp = Math.max(Math.floor(this.clock.now().getTime() / 1000), this.lastStamp + 1);
    return new Date(this.lastStamp * 1000);
  }

  edition(idOrNumber: string | number): NumberedEdition | undefined {
    return this.editions.find((edition) => edition.id === idOrNumber || edition.number === Number(idOrNumber));
  }

  isOut(day: string): boolean {
    return this.released.get(day)?.out ?? (day >= this.firstDay && day <= this.clock.today());
  }

  /** Days of an edition that are out, newest first. */
  days(edition: Edition, from: string, to: string): string[] {
    const oldest = from > this.firstDay ? from : this.firstDay;
    const horizon = addDays(this.clock.today(), 31);
    return this.paper.days(edition.id, oldest, to < horizon ? to : horizon).filter((day) => this.isOut(day));
  }

  issue(edition: NumberedEdition, day: string): PublishedIssue | undefined {
    if (!this.isOut(day)) return undefined;
    const id = issueId(day, edition.number);
    const known = this.issues.get(id);
    if (known) return known;
    const printed = this.paper.issue(edition.id, day);
    if (!printed) return undefined;
    const issue = this.number(printed, edition);
    this.issues.set(id, issue);
    for (const oldest of this.issues.keys()) {
      if (this.issues.size <= KEPT_ISSUES) break;
      this.issues.delete(oldest);
    }
    return issue;
  }

  /** The issue behind an issue, page or article id. */
  issueOf(id: string): PublishedIssue | undefined {
    const parts = readItemId(id);
    const edition = parts && this.edition(parts.edition);
    return edition && this.issue(edition, parts.day);
  }

  page(id: string): { issue: PublishedIssue; page: Page } | undefined {
    const issue = this.issueOf(id);
    const page = issue?.pages.find((candidate) => this.pageId(issue, candidate) === id);
    return issue && page && { issue, page };
  }

  article(id: string): { issue: PublishedIssue; found: PublishedArticle } | undefined {
    const issue = this.issueOf(id);
    const found = issue?.articles.find((article) => article.id === id);
    return issue && found && { issue, found };
  }

  pageId(issue: PublishedIssue, page: Page): string {
    return itemId(issue.day, issue.edition.number, page.number);
  }

  revision(issue: PublishedIssue, page: Page): number {
    return this.corrections.get(this.pageId(issue, page))?.revision ?? 0;
  }

  pageModified(issue: PublishedIssue, page: Page): Date {
    return this.corrections.get(this.pageId(issue, page))?.at ?? this.printed(issue.day);
  }

  /** A new value means a new cover, so the first page's revision is part of it. */
  coverId(edition: NumberedEdition, day: string): string {
    const corrections = this.corrections.get(itemId(day, edition.number, 1))?.revision ?? 0;
    return `${issueId(day, edition.number)}-${corrections}`;
  }

  /** The page that a cover shows. */
  coverPage(coverId = ''): string {
    return `${coverId.split('-')[0]}001`;
  }

  /** When a list of issues that reaches up to today last changed. */
  listModified(): Date {
    return new Date(Math.max(this.printed(this.clock.today()).getTime(), this.lastStamp * 1000));
  }

  correctPage(edition: NumberedEdition, day: string, number: number): { id: string; revision: number } | undefined {
    const issue = this.issue(edition, day);
    const page = issue?.pages.find((candidate) => candidate.number === number);
    if (!issue || !page) return undefined;
    const id = this.pageId(issue, page);
    const at = this.stamp();
    const revision = this.revision(issue, page) + 1;
    this.corrections.set(id, { revision, at });
    issue.modified = at;
    this.corrections.set(issue.id, { revision: 0, at });
    return { id, revision };
  }

  /** The supplements that come with an issue, and the days on which they came out. */
  supplements(day: string): { edition: NumberedEdition; day: string }[] {
    return this.editions
      .filter(({ kind }) => kind === 'supplement')
      .flatMap((edition) =>
        [day, ...(this.bound.get(day) ?? [])]
          .filter((published) => this.days(edition, published, published).length > 0)
          .map((published) => ({ edition, day: published })),
      );
  }

  /** Today's issue brings the supplements of an earlier day as well. */
  bindIn(day: string): void {
    const today = this.clock.today();
    this.bound.set(today, [...(this.bound.get(today) ?? []), day]);
  }

  /** The number that is printed on a page. */
  printedNumber({ number }: Page): number {
    return number < this.secondBook ? number : number - this.secondBook + 1;
  }

  rename(edition: NumberedEdition, title: string): void {
    if (edition.title === title) return;
    edition.title = title;
    this.relisted = this.stamp();
  }

  holdBack(readyTime: string | number): void {
    if (this.readyTime === readyTime) return;
    this.readyTime = readyTime;
    this.relisted = this.stamp();
  }

  /** Without a day: the newest day held back, else the next day on which the paper appears. */
  publish(day = this.nextDay()): string {
    this.released.set(day, { out: true, at: this.stamp() });
    return day;
  }

  withdraw(day = this.clock.today()): string {
    this.released.set(day, { out: false, at: this.stamp() });
    return day;
  }

  /** Back to the paper as it came from the press. Stamps still move on, so that nobody keeps a changed copy. */
  reset(): void {
    for (const { id, title } of this.paper.editions) {
      const edition = this.edition(id);
      if (edition) this.rename(edition, title);
    }
    this.bound.clear();
    this.secondBook = Number.POSITIVE_INFINITY;
    this.holdBack(0);
    if (this.released.size + this.corrections.size === 0) return;
    this.released.clear();
    this.issues.clear();
    const at = this.stamp();
    for (const [id, correction] of this.corrections) this.corrections.set(id, { ...correction, revision: 0, at });
  }

  private nextDay(): string {
    const held = [...this.released].filter(([, release]) => !release.out).map(([day]) => day);
    if (held.length > 0) return held.sort().at(-1) ?? this.clock.today();
    let day = this.clock.today();
    do day = addDays(day, 1);
    while (this.isOut(day) || !this.editions.some(({ id }) => this.paper.days(id, day, day).length > 0));
    return day;
  }

  /** The presses stop in the evening before, which is never later than the day's own midnight. */
  private printed(day: string): Date {
    return this.released.get(day)?.at ?? new Date(`${addDays(day, -1)}T22:00:00Z`);
  }

  private number(printed: Issue, edition: NumberedEdition): PublishedIssue {
    const inPrint = new Map<string, { article: Article; page: number }>();
    for (const { articles, number: page } of printed.pages) {
      for (const { article } of articles) if (!inPrint.has(article.id)) inPrint.set(article.id, { article, page });
    }
    const pages = [...inPrint.values()].map(({ page }) => page);
    const articles = goOnline([...inPrint.values()].map(({ article }) => article)).map((article, index) => ({
      id: itemId(printed.day, edition.number, index + 1),
      article,
      page: pages[index] ?? 1,
    }));
    const id = issueId(printed.day, edition.number);
    const modified = this.corrections.get(id)?.at ?? this.printed(printed.day);
    return { id, day: printed.day, edition, pages: printed.pages, articles, modified };
  }
}
