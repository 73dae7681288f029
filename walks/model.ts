import type { BackendKind } from '../publisher/http/types';
import { createPaper } from '../publisher/paper/paper';

const paper = createPaper();
const DAY = 86_400_000;

export const dayAfter = (day: string, count = 1) => new Date(Date.parse(day) + count * DAY).toISOString().slice(0, 10);

/** The editions that readers can choose. One server has the magazine only within the others. */
export const editionsOf = (server: BackendKind): string[] =>
  paper.editions.filter(({ kind }) => server !== 'fcms' || kind === 'local').map(({ title }) => title);

const findEdition = (title: string) => paper.editions.find((one) => one.title === title);

/** What the newspaper's desk calls it. */
export const deskName = (title: string) => findEdition(title)?.id;

/** The others are magazines. */
export const isLocal = (title: string) => findEdition(title)?.kind === 'local';

/** The days on which an edition has appeared lately, newest first. */
export function issueDays(title: string, today: string, count = 14): string[] {
  const edition = findEdition(title);
  return edition ? paper.days(edition.id, dayAfter(today, 1 - count), today) : [];
}

/** Which of the server's editions is meant; it may have got a longer name. */
export const findTitle = (server: BackendKind, shown = '') =>
  editionsOf(server).find((title) => shown.startsWith(title));

/** What is so, and what the reader wants: out of both follows what should be on show. */
export type Model = {
  server: BackendKind;
  /** Of the walk. */
  firstDay: string;
  /** The newspaper's day. */
  today: string;
  /** Of the issues that are out; tomorrow's may be already. */
  newest: string;
  isOnline: boolean;
  /** Online over mobile data. */
  isMobile: boolean;
  /** The servers have some trouble. */
  isTroubled: boolean;
  isRunning: boolean;
  /** In front of the reader. */
  isOpen: boolean;
  edition: string;
  /** By their titles. The first one was the reader's edition when they were last chosen. */
  favourites: string[];
  /** Something came out while the app was in front of the reader. It need not know of that before the next visit. */
  hasNews: boolean;
  /** Issues are shown from the morning of their day on, though they may be out earlier. One server lists them no sooner. */
  isHeldBack: boolean;
  /** An issue that a push message has brought before its day, like "Birkenfurt 2027-01-18". */
  brought?: string;
  /** An older day that the reader chose. */
  chosenDay?: string;
  /** What the reader has turned to in an open edition. */
  page?: string;
  /** The addresses of screens that the reader opened, each over the one before. */
  screens: string[];
  isLoggedIn: boolean;
  /** The phone has no room. */
  isFull: boolean;
  /** Issues that the reader has taken off the phone, like "Wellhafen 2027-01-16". They don't come back by themselves. */
  removed: string[];
  bookmarks: Bookmarks;
};

/** By the ids of articles. */
type Bookmarks = {
  onPhone: string[];
  /** What the account keeps over a logout. */
  inAccount: string[];
  /** Set or deleted since the app was last at rest. */
  recent: string[];
  /** A logout came before the account surely knew of them. */
  unsure: string[];
};

export const newModel = (server: BackendKind, today: string): Model => ({
  server,
  firstDay: today,
  today,
  newest: today,
  isOnline: true,
  isMobile: false,
  isTroubled: false,
  isRunning: true,
  isOpen: true,
  edition: editionsOf(server)[0] ?? '',
  favourites: editionsOf(server).slice(0, 1),
  hasNews: false,
  isHeldBack: server === 'hugo',
  screens: [],
  isLoggedIn: false,
  isFull: false,
  removed: [],
  bookmarks: { onPhone: [], inAccount: [], recent: [], unsure: [] },
});

/** The day of the newest issue that may be shown. */
export function newestDay(model: Model, edition = model.edition): string | undefined {
  const { newest, today, isHeldBack, brought } = model;
  const isEarly = newest <= today || !isHeldBack || brought === `${edition} ${newest}`;
  return issueDays(edition, isEarly ? newest : today)[0];
}

/** The issues that "Titelseiten" is to show. None came out on a chosen day: then what was there stays. */
export function favouriteIssues(model: Model): string[] | undefined {
  const { favourites, chosenDay } = model;
  const issues = favourites.flatMap((title) => {
    const day = chosenDay ? issueDays(title, chosenDay, 1)[0] : newestDay(model, title);
    return day ? [`${title} ${day}`] : [];
  });
  return issues.length > 0 ? issues : undefined;
}
