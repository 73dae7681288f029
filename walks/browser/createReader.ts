import type { Locator, Page } from 'playwright-core';
import { openScreen } from '../../e2e/harness/openScreen';
import { pressBack } from '../../e2e/harness/pressBack';
import { touch } from '../../e2e/harness/touch';
import type { Reader, Screens } from '../app';
import type { Time } from './time';

/** A reader who sees nothing of what they look for gives up. */
const PATIENCE = 10_000;
const GLANCE = 250;
/** So long a well server takes at most. */
const ANSWER = 3000;

/** Fingers on the screen of an app. */
export function createReader(getPage: () => Page, time: Time): Reader & Screens {
  const find = (id: string | RegExp) => getPage().getByTestId(id).filter({ visible: true }).first();
  const message = () => getPage().getByRole('alertdialog').getByRole('button').last();

  async function until(holds: () => Promise<boolean>, patience = PATIENCE): Promise<boolean> {
    for (let waited = 0; waited < patience; waited += GLANCE) {
      if (await holds()) return true;
      await time.pass(GLANCE);
    }
    return false;
  }

  /** Waits for it, and puts away what messages lie over it. */
  async function tap(target: Locator): Promise<boolean> {
    const isThere = await until(async () => {
      if (await message().isVisible()) await message().tap();
      return target.isVisible();
    });
    if (isThere) await target.tap();
    return isThere;
  }

  /** Does what leads to another screen, or to a message. */
  async function go(act: () => Promise<unknown>): Promise<void> {
    const from = getPage().url();
    await act();
    await until(async () => getPage().url() !== from || (await message().isVisible()));
  }

  /** With a message on show, back would only close that. */
  const goBack = () =>
    go(async () => {
      if (await message().isVisible()) await message().tap();
      await pressBack(getPage());
    });
  /** Does something on a screen to which several taps would lead. */
  async function visit(screen: string, act: () => Promise<boolean>): Promise<boolean> {
    const from = getPage().url();
    await openScreen(getPage(), screen, {});
    const isDone = await act();
    // The login leads back by itself.
    const isBack = await until(async () => getPage().url() === from, ANSWER);
    if (!isBack) await goBack();
    return isDone;
  }

  const firstArticle = () => find(/^test_pdf_article_/);

  async function openArticle(): Promise<void> {
    const article = firstArticle()
      .or(find(/^test_(article|search_result)_item_/))
      .first();
    const place = (await article.isVisible()) ? await article.boundingBox() : undefined;
    // On a page, the article's own button is for screen readers only.
    if (place) await go(() => getPage().touchscreen.tap(place.x + place.width / 2, place.y + place.height / 2));
  }

  async function openTab(place: number): Promise<void> {
    const tab = getPage().getByRole('tablist').last().getByRole('tab').nth(place);
    if (await tap(tab)) await until(async () => (await tab.getAttribute('aria-selected')) === 'true');
  }

  return {
    async chooseEdition(title) {
      const edition = getPage().getByTestId('test_modal_editions').getByText(title);
      return (await tap(find('test_button_text_showEdition'))) && (await tap(edition));
    },
    async chooseDay(day) {
      await tap(find('test_button_text_showCalendar'));
      const cell = find(`test_calendar_day_${day}`);
      // A month learns its days a moment after it was opened.
      const isOffered = await until(async () => (await cell.isVisible()) && (await cell.isEnabled()));
      if (isOffered) {
        await cell.tap();
        await tap(find('test_button_select_pubday'));
      } else await getPage().keyboard.press('Escape');
      return isOffered;
    },
    async pull() {
      await touch(getPage(), [[206, 300]], [[206, 700]]);
    },
    async switchTab(place) {
      // The first one, the home screen, stays: nothing else shows the issue of the day.
      const tab = getPage().getByRole('switch');
      await visit('EditBottomLineScreen', () => tap(tab.nth(place + 1)));
    },

    openEdition: () => go(() => tap(find('test_edition_item'))),
    closeEdition: () => go(() => tap(find('test_pdf_header_back'))),
    async removeEdition() {
      await tap(find('test_edition_remove'));
      await tap(find('test_button_remove_yes'));
    },
    async bookmark() {
      if (!(await firstArticle().isVisible())) return undefined;
      await openArticle();
      const [, article] = /\/article\/(\w+)/.exec(getPage().url()) ?? [];
      if (!article) return undefined;
      await tap(find('test_button_article_bookmark'));
      await goBack();
      return article;
    },
    async turnPages(count) {
      for (let turned = 0; turned < count; turned++) await tap(find('test_pdf_nav_next'));
    },
    async turnDevice() {
      const { width, height } = getPage().viewportSize() ?? { width: 0, height: 0 };
      await getPage().setViewportSize({ width: height, height: width });
    },

    followLink: async (path) => void (await getPage().goto(new URL(`/${path}`, getPage().url()).href)),

    logIn: (name, password) =>
      visit('LoginScreen', async () => {
        const login = getPage().getByTestId('test_screen_login');
        await login.getByLabel('Benutzername').fill(name);
        await login.getByLabel('Passwort', { exact: true }).fill(password);
        return tap(login.getByRole('button', { name: 'Anmelden' }));
      }),
    logOut: () => visit('LoginScreen', () => tap(getPage().getByRole('button', { name: 'Abmelden' }))),

    openTab,
    async search(word) {
      await openTab(3);
      await find('test_input_search').fill(word);
      await getPage().keyboard.press('Enter');
      await until(() => find('test_search_result_item_0').isVisible());
    },
    async chooseSection(place) {
      const sections = getPage().getByTestId(/^test_pdf_section_\d/);
      await until(async () => (await sections.count()) > 0);
      await tap(sections.nth(place % Math.max(1, await sections.count())));
    },
    openContents: () => go(() => tap(find('test_pdf_header_SectionListScreen'))),
    openArticle,
    goBack,
  };
}
