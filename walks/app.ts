import type { Fault } from '../publisher/desk/faults';
import type { BackendKind } from '../publisher/http/types';

export type Part = 'home' | 'covers' | 'reader' | 'bookmarks';

/** What the reader has in front of them. Editions go by their titles, days are like "2027-01-16". */
export type View = {
  /** The names in the bar. */
  tabs: string[];
  home?: {
    edition: string;
    day: string;
    /** The issue is on the phone. */
    isStored: boolean;
    /** In a browser: something keeps the front page from being seen, as when it has only half come up. */
    isDim?: boolean;
  };
  /** The favourites side by side. */
  covers?: { edition: string; day: string }[];
  /** An open edition. */
  reader?: {
    edition: string;
    day: string;
    /** The page on show, or two side by side: "3", or "Atempause 1" of a magazine that is bound in. */
    pages: string[];
    /** The pages can be read, and don't only say that they will come. */
    isReadable: boolean;
  };
  /** The ids of articles. */
  bookmarks: string[];
  /** In a browser, screens lie over others. These can't be seen now. */
  hidden?: readonly Part[];
  /** Of the screen on show there, such as "/article/20270115101003". */
  address?: string;
  /** All that a screen reader says there. */
  words?: string;
  /** Whatever was thrown and caught by nobody, since the walk began. */
  thrown: string[];
  /** Requests that were repeated without a pause since then. */
  hurried: string[];
};

type Phone = {
  /** After `close`, it is as if the app had never run, but for what the phone keeps. */
  start(): Promise<void>;
  close(): Promise<void>;
  /** The app stays in memory. */
  leave(): Promise<void>;
  comeBack(): Promise<void>;
};

/** What readers do. All of it may come to nothing, as taps do; some of it says so with false. */
export type Reader = {
  /** By the beginning of its title. */
  chooseEdition(title: string): Promise<boolean>;
  /** False when the calendar doesn't offer the day. */
  chooseDay(day: string): Promise<boolean>;
  /** Pulls the home screen down to have it loaded anew. */
  pull(): Promise<void>;
  /** Switches the tab at this place of the settings on or off. */
  switchTab(place: number): Promise<void>;

  /** Taps on the front page of the home screen. */
  openEdition(): Promise<void>;
  closeEdition(): Promise<void>;
  /** Takes the issue on the home screen off the phone. */
  removeEdition(): Promise<void>;
  /** Sets or deletes the bookmark of the first article on the page on show, and gives its id. */
  bookmark(): Promise<string | undefined>;
  turnPages(count: number): Promise<void>;
  turnDevice(): Promise<void>;
  /** Follows a link into the app, such as "pubday/2027-01-16". */
  followLink(path: string): Promise<void>;

  logIn(name: string, password: string): Promise<boolean>;
  logOut(): Promise<boolean>;
};

/** What readers do in a browser besides. */
export type Screens = {
  /** The bar's first one is the home screen. */
  openTab(place: number): Promise<void>;
  search(word: string): Promise<void>;
  /** Goes to a section of the open edition, whose pages may still be on their way. */
  chooseSection(place: number): Promise<void>;
  openContents(): Promise<void>;
  /** The first one on the page of an edition, or in a list. */
  openArticle(): Promise<void>;
  goBack(): Promise<void>;
};

/** What readers do where a link needn't start the app anew, and with their favourites, which a screen shows side by side. */
export type Detours = {
  /** Opens an issue that needn't be the one on the home screen. */
  lookInto(day: string, title: string): Promise<void>;
  /** Ticks an edition to have it among them, or takes the tick away. */
  tickFavourite(title: string): Promise<boolean>;
  openCovers(): Promise<void>;
  /** The one in sight. */
  openCover(): Promise<void>;
  /** Gives the title of the edition that comes into sight. */
  swipeCovers(place: number): Promise<string | undefined>;
  /** In the calendar of that screen. False when it doesn't offer the day. */
  chooseRange(day: string): Promise<boolean>;
};

/** What readers do on a phone besides. */
export type MobileReader = {
  /** Answers whether issues may be loaded over mobile data, if that is the question on show. */
  allowMobileData(answer: 'no' | 'once' | 'always'): Promise<void>;
};

export type Connection = 'none' | 'wifi' | 'mobile';

type World = {
  setNetwork(connection: Connection): Promise<void>;
  /** Fills the phone with other things, or makes room again. */
  setFull(isFull: boolean): Promise<void>;
  /** The newspaper's servers behave so from now on; without a fault they are well. */
  setFault(fault?: Fault): Promise<void>;
  /** It is the morning of that day, for the newspaper and the phone. An app in memory has slept since. */
  turnTo(day: string): Promise<void>;
  /** Has a push message announce the issue of that day. */
  announce?(day: string): Promise<void>;
  /** The closed app has a new version, which looks for its configuration in another folder. */
  update?(): Promise<void>;
  /** The reader has a new phone, with the app as it comes from the store. */
  replacePhone?(): Promise<void>;
  /** An order to the newspaper's desk: `desk('publish', {})`. */
  desk(task: string, order: object): Promise<void>;
  /** So many milliseconds go by. */
  pass(time: number): Promise<void>;
};

/** An app that can be walked: on Node without screens, or built, in a browser. */
export type WalkedApp = Phone &
  Reader &
  Partial<Screens & Detours & MobileReader> &
  World & {
    look(): Promise<View>;
    /** What is wrong with the files of the issue on the home screen. */
    checkFiles?(): Promise<string[]>;
    /** What can help to understand a failure. */
    tell(): string;
    end(): Promise<void>;
  };

/** Begins with a phone on which the app has never run, and a newspaper in order. */
export type OpenWalk = (server: BackendKind) => Promise<WalkedApp>;
