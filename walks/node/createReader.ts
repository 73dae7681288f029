/*
 * Works the app by calling the handlers of its drawn views, such as `onPress`, and then letting
 * the walk's time go by so that the app can react. Views are looked up afresh for each action,
 * because the screen, or the whole run of the app, may have changed since the last one. Without a
 * running app nothing is found, and an action ends with false, undefined or no effect. Between
 * calls just `cover` is remembered.
 */
import type { Detours, MobileReader, Reader, Screens } from '../app';
import type { App } from './runApp';
import { CHOICE, COVERS, type Element, findById, HOME, READER, readRoute } from './screens';

/** So long a reader looks for something. */
const PATIENCE = 3000;
const GLANCE = 100;

/** Months that they turn the calendar back at most. */
const MONTHS = 2;

/** Fingers on the screens of an app that nobody sees. */
export function createReader(
  getApp: () => App | undefined,
  pass: (time: number) => Promise<void>,
): Reader & MobileReader & Detours & Pick<Screens, 'goBack'> {
  const find = (id: string | RegExp, screen?: string) => findById(getApp(), id, screen);
  // Compares the beginning, as an entry may show more than its title. If one title begins another,
  // `find` takes whichever is drawn first.
  const findTitle = (title: string) => (element: Element) => getApp()?.readText(element).startsWith(title) === true;
  const topScreen = () => getApp()?.getScreens().at(-1)?.name ?? HOME;

  async function tap(element: Element | undefined): Promise<boolean> {
    // Calling `onPress` directly would get past a disabled button, so that is checked here.
    if (!element || element.props.disabled) return false;
    element.props.onPress();
    // No time goes by, but the app finishes what the press has set off, so the next look sees the
    // result.
    await pass(0);
    return true;
  }

  /** Waits for it. */
  async function tapSoon(look: () => Element | undefined): Promise<boolean> {
    // 3000 / 100 makes 30 tries, the first at once and the last after 2900 ms. `look` is called
    // each time, since an element found earlier may be gone or still be disabled.
    for (let waited = 0; waited < PATIENCE; waited += GLANCE) {
      if (await tap(look())) return true;
      await pass(GLANCE);
    }
    return false;
  }

  // Closes the last drawn of the views that can be closed. It returns false so that it can stand
  // behind `||` as the result of a choice that failed, and no dialog stays open for the next step.
  async function closeDialog(): Promise<false> {
    getApp()
      ?.findAll(({ props }) => props.onRequestClose !== undefined)
      .at(-1)
      ?.props.onRequestClose();
    await pass(0);
    return false;
  }

  /** In the month that the calendar shows, or shortly before. */
  async function tapDay(day: string): Promise<boolean> {
    const look = () => find(`test_calendar_day_${day}`)[0];
    // Stops as soon as the day is there. For a day two months back it turns twice; for one further
    // back it also turns twice, and `tapSoon` then gives up.
    for (let turned = 0; turned < MONTHS && !look(); turned++) await tap(find('test_calendar_previous')[0]);
    return tapSoon(look);
  }

  /** The favourite on show. */
  let cover = 0;

  // `getApp` is asked anew in each method, so these stay usable when the app is closed and started
  // again.
  return {
    async chooseEdition(title) {
      await tap(find('test_button_text_showEdition', HOME)[0]);
      return (await tap(find(/^test_edition_choice_/).find(findTitle(title)))) || closeDialog();
    },
    async chooseDay(day) {
      await tap(find('test_button_text_showCalendar', HOME)[0]);
      return ((await tapDay(day)) && (await tapSoon(() => find('test_button_select_pubday')[0]))) || closeDialog();
    },
    async pull() {
      const [list] = getApp()?.findAll(({ props }) => props.refreshControl?.props.enabled === true) ?? [];
      // Not followed by `pass`: the caller decides how much time the loading gets.
      list?.props.refreshControl.props.onRefresh();
    },
    switchTab: async (place) => getApp()?.shown.touch?.switchTab(place),
    logIn: async (name, password) => getApp()?.shown.touch?.logIn(name, password) === true,
    logOut: async () => getApp()?.shown.touch?.logOut() === true,

    openEdition: async () => void (await tap(find('test_edition_item', HOME)[0])),
    async removeEdition() {
      await tap(find('test_edition_remove', HOME)[0]);
      await tap(find('test_button_remove_yes')[0]);
    },
    closeEdition: async () => void (await tap(find('test_pdf_header_back', READER)[0])),
    async turnPages(count) {
      // The button is looked up for each page. Where it is missing or disabled, the remaining
      // turns do nothing.
      for (let turned = 0; turned < count; turned++) await tap(find('test_pdf_nav_next', READER)[0]);
    },
    async bookmark() {
      const [article] = find(/^test_pdf_article_/, READER);
      const { edition, pubday } = readRoute(getApp()) ?? {};
      if (!article || !edition || !pubday) return undefined;
      // The id is what follows the prefix: "test_pdf_article_abc" gives "abc".
      const uuid = article.props.testID.slice('test_pdf_article_'.length);
      getApp()?.shown.touch?.bookmark({ uuid, title: article.props.accessibilityLabel, pubday, edition: edition.name });
      return uuid;
    },
    turnDevice: async () => getApp()?.turnDevice(),
    followLink: async (path) => getApp()?.receiveLink(`tidegram://org.example.tidegram/${path}`),
    async allowMobileData(answer) {
      const [question] = find('test_modal_allowDownload');
      // The buttons are told apart by their order alone: once, always, no.
      const [once, always, no] = getApp()?.findAll(({ props }) => props.onPress !== undefined, question) ?? [];
      // Without this condition a missing question would be dangerous: `findAll` given undefined
      // searches the whole screen, and the first three buttons there would be taken for the
      // answers.
      if (question) await tap({ once, always, no }[answer]);
    },

    goBack: async () => getApp()?.goBack(),
    async openCovers() {
      cover = 0;
      getApp()?.openScreen({ name: COVERS });
      await pass(0);
    },
    openCover: async () => void (await tap(find('test_edition_item', COVERS)[cover])),
    async lookInto(day, title) {
      getApp()?.lookInto(day, title);
      // Ends early once the page reader is on top, and otherwise after 3000 ms without an error.
      for (let waited = 0; waited < PATIENCE && topScreen() !== READER; waited += GLANCE) await pass(GLANCE);
    },
    async tickFavourite(title) {
      getApp()?.openScreen({ name: CHOICE });
      const isTicked = await tapSoon(() => find(/^test_edition_choice_/, CHOICE).find(findTitle(title)));
      // Goes back whether or not the title was found, so that the screen beneath is on top again.
      getApp()?.goBack();
      await pass(0);
      return isTicked;
    },
    async swipeCovers(place) {
      const covers = find('test_edition_item', COVERS);
      // Wraps around: place 4 of 3 covers is 1. `Math.max` avoids a remainder by zero, which would
      // be NaN.
      const next = place % Math.max(covers.length, 1);
      if (topScreen() !== COVERS || !covers[next] || next === cover) return undefined;
      const title = String(covers[next].props.accessibilityLabel).split(', ')[0];
      cover = next;
      const [list] = getApp()?.findAll(({ props }) => props.snapToInterval > 0) ?? [];
      // The list learns of a swipe from its offset: cover 2 at an interval of 300 is x = 600.
      list?.props.onScroll({ nativeEvent: { contentOffset: { x: next * list.props.snapToInterval } } });
      await pass(GLANCE);
      return title;
    },
    async chooseRange(day) {
      if (topScreen() !== COVERS) return false;
      await tap(find('test_button_header_showCalendarRange', COVERS)[0]);
      // The same day is tapped twice, for a range of a single day.
      return ((await tapDay(day)) && (await tapDay(day))) || closeDialog();
    },
  };
}
