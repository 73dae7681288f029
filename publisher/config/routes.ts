/*
 * Maps the GET addresses under /config/, plus a connectivity check, to their answers. The main
 * configuration is built anew for every request from the kind of backend, the origin and the user
 * agent. The other JSON documents are fixed objects, wrapped by one helper that puts in the
 * caller's origin. Icons and pictures go through the file store with a function that can make
 * them, and fonts are read by name. An unknown icon or picture yields undefined instead of an
 * answer.
 */
import { file, json, refused } from '../http/answers';
import type { Answer, PublisherRequest, Routes } from '../http/types';
import type { HugoTokens } from '../hugo/tokens';
import type { Newsroom } from '../newsroom';
import type { PressFiles } from '../pressFiles';
import { articleConfig } from './articleConfig';
import { readFont } from './fonts';
import { archive, editionChoice } from './grids/archive';
import { archiveSearch } from './grids/archiveSearch';
import { bookmarkCell } from './grids/bookmarkCell';
import { covers } from './grids/covers';
import { media } from './grids/media';
import { news } from './grids/news';
import { settingsPage } from './grids/settings';
import { help, offer, pageOverview } from './grids/smallScreens';
import { today } from './grids/today';
import { drawIcon } from './icons/drawIcon';
import { shapes } from './icons/shapes';
import { looks } from './includes';
import { english, german } from './languages';
import { mainConfig } from './mainConfig';
import { messages } from './messages';
import { pictures } from './pictures/pictures';

/**
 * Keys are addresses below /config/, and other documents refer to them as plain text, as the tab
 * bar does with grids/heute.json. Renaming a key therefore means changing those references too.
 */
const documents: Record<string, object> = {
  'messages.json': messages,
  'artikel.json': articleConfig,
  'bausteine.json': looks,
  'sprachen/de.json': german,
  'sprachen/en.json': english,
  'grids/heute.json': today,
  'grids/nachrichten.json': news,
  'grids/ausgaben.json': archive,
  'grids/ausgabenwahl.json': editionChoice,
  'grids/archivsuche.json': archiveSearch,
  'grids/einstellungen.json': settingsPage,
  'grids/titelseiten.json': covers,
  'grids/hilfe.json': help,
  'grids/seiten.json': pageOverview,
  'grids/angebot.json': offer,
  'grids/medien.json': media,
  'grids/merkzettel.json': bookmarkCell,
};

type Parts = { newsroom: Newsroom; files: PressFiles; tokens: HugoTokens; edited: Date };

/** The configuration and all that it names. `edited` is when its sources last changed. */
export function configRoutes({ newsroom, files, tokens, edited }: Parts): Routes {
  // Taken once, when the routes are set up, so the stamp stays the same for as long as they serve.
  const started = new Date();

  async function main({ kind, url, headers }: PublisherRequest): Promise<Answer> {
    // The Hugo server's key is new at every start, and with it the document.
    const [publicKey, modified] = kind === 'hugo' ? [await tokens.publicKey(), started] : ['', edited];
    // A missing user agent counts as an empty string, hence as no phone. The word boundaries let
    // "Mobile/15E148" match, but not "Mobiles".
    const isPhone = /\bMobile\b/.test(headers['user-agent'] ?? '');
    return json(mainConfig({ kind, origin: url.origin, publicKey, isPhone }), { modified });
  }

  const document =
    (content: object) =>
    ({ url }: PublisherRequest): Answer => {
      const answer = json(content, { modified: edited });
      return { ...answer, body: String(answer.body).replaceAll('%ORIGIN%', url.origin) };
    };

  return {
    'GET /config/config.json': main,
    ...Object.fromEntries(
      Object.entries(documents).map(([path, content]) => [`GET /config/${path}`, document(content)]),
    ),
    'GET /config/icons/:icon.png': async ({ params: { icon = '' } }) => {
      // The name comes from the address. Without hasOwn, "constructor" would find something that
      // every object inherits.
      const shape = Object.hasOwn(shapes, icon) ? shapes[icon] : undefined;
      if (!shape) return undefined;
      return file(`${icon}.png`, await files.kept(`icons/${icon}.png`, () => drawIcon(shape)), edited);
    },
    'GET /config/bilder/:name': async ({ params: { name = '' } }) => {
      const make = Object.hasOwn(pictures, name) ? pictures[name] : undefined;
      return make && file(name, await files.kept(`static/${name}`, () => make(newsroom.paper)), edited);
    },
    'GET /config/schriften/:name.ttf': async ({ params: { name = '' } }) => {
      const font = await readFont(name);
      return font && file(`${name}.ttf`, font, edited);
    },
    // Apps ask for it to find out whether the internet can be reached.
    'GET /cache-test-object.html': () => ({ ...refused(200, 'ok'), headers: { 'Cache-Control': 'no-store' } }),
  };
}
