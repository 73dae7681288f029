/*
 * Reads from the app's drawn views what somebody in front of the phone would see. Views are found
 * by test id, if need be within one screen, and `readScreens` puts together the view for whichever
 * screen is on top. Nothing here changes the app, and without an app the result is an empty home
 * screen.
 */
import type { PDFViewParams } from '../../src/navigation/routes';
import type { View } from '../app';
import { readCover } from '../readCover';
import type { App } from './runApp';

/**
 * Derived from the app's own `findAll`, as that is where the elements come from.
 */
export type Element = ReturnType<App['findAll']>[number];

export const HOME = 'MainNavigator';
/** "Titelseiten". */
export const COVERS = 'titelseiten';
/** Where readers tick their favourites. */
export const CHOICE = 'ausgabenwahl';
export const READER = 'PDFViewScreen';

/** Those with this test id on a screen, or anywhere. */
export function findById(app: App | undefined, id: string | RegExp, screen?: string): Element[] {
  if (!app) return [];
  const within = screen
    ? app.findAll(({ type, props }) => type === ('Screen' as string) && props.name === screen)[0]
    : undefined;
  // Needed because `findAll` searches everything when `within` is undefined: a screen that isn't
  // drawn would otherwise yield views of others.
  if (screen && !within) return [];
  return app.findAll(
    ({ props: { testID = '' } }) => (typeof id === 'string' ? testID === id : id.test(testID)),
    within,
  );
}

/** The issue that the page reader was opened for. */
export function readRoute(app: App | undefined) {
  const { name, params = {} } = app?.getScreens().at(-1) ?? {};
  // Other screens have other parameters, so the cast below holds just after this check.
  if (name !== READER) return undefined;
  const { configEdition: edition, pubday } = params as PDFViewParams;
  return { edition, pubday };
}

/** The page reader, if it lies over all. */
function readPages(app: App | undefined): View['reader'] {
  const route = readRoute(app);
  if (!app || !route) return undefined;
  // The first heading found on the drawn pages stands for the whole spread.
  const [heading] = findById(app, /^test_pdf_page_/, READER).flatMap((page) =>
    app.findAll(({ props }) => props.accessibilityRole === 'header', page),
  );
  // One label names all pages of the spread: "A. B" gives two.
  const pages = heading?.props.accessibilityLabel.split('. ') ?? [];
  const [drawn] = app.findAll(({ props }) => props.isfocused === true);
  // The focused view must have as many sources as the heading names pages. With one of two it
  // isn't readable yet.
  const isReadable = drawn !== undefined && drawn.props.source.length === pages.length;
  return { edition: route.edition?.title ?? '', day: route.pubday ?? '', pages, isReadable };
}

/** What the reader has in front of them, beside what isn't drawn. */
export function readScreens(app: App | undefined): Pick<View, 'home' | 'covers' | 'reader' | 'address' | 'hidden'> {
  const name = app?.getScreens().at(-1)?.name ?? HOME;
  // Looked up on the top screen, since screens beneath may have items with the same test id.
  const covers = findById(app, 'test_edition_item', name).map(({ props }) => readCover(props.accessibilityLabel));
  const [cover] = covers;
  if (name === HOME) {
    const isStored = findById(app, 'test_edition_remove', HOME).length > 0;
    // Without a cover `home` is undefined. The button for removing an issue is what tells that it
    // is stored.
    return { address: '/', home: cover && { ...cover, isStored } };
  }
  // On a screen that is neither of the two, `readPages` gives undefined, and the address alone
  // tells where the reader is.
  const content = name === COVERS ? { covers } : { reader: readPages(app) };
  return { ...content, address: `/${name}`, hidden: ['home'] };
}
