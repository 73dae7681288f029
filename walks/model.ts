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
  /** The newspaper's day when the app was last started or came back. It need not know of later issues. */
  known: string;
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
  known: today,
  screens: [],
  isLoggedIn: false,
  isFull: false,
  removed: [],
  bookmarks: { onPhone: [], inAccount: [], recent: [], unsure: [] },
});
