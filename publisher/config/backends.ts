/*
 * Puts together the settings for where editions and account data are fetched. epaper joins the
 * backend's name, that backend's addresses and the block common to the three kinds into one flat
 * object. account covers login, purchases and bookmarks, and the backend kind plays no part in it.
 */
import type { BackendKind } from '../http/types';

const common = {
  area: { from: 0, to: 10, additionalMonths: 1 },
  preselectedPublication: 13,
  archiveMinDate: '-3650',
  maxPublications: 3650,
  imageParameter: '',
  autoLoading: true,
  // Nothing lies over the front page's own teasers.
  banner: { buy: '', download: '', read: '' },
  removePublication: { backgroundColor: '#ffffffe0', icon: { name: 'trash', size: 20, color: '#1c1c1c' } },
};

/** Where the editions come from: the one block in which the three configurations differ. */
export function epaper(kind: BackendKind, origin: string, publicKey: string) {
  // The three entries are built on each call and one is picked. satisfies turns a kind without an
  // entry into a compile error, yet keeps the exact shape of the entries for the return type.
  const servers = {
    zarn: {
      servername: origin,
      editions: '/epaper/ausgaben',
      editionsTitle: '/epaper/ausgaben?titel=<title>',
      article: '/epaper/artikel/<uuid>.xml?stylesheet=Folvex2Html&channel=<channel>',
      image: '/epaper/bild/<uuid>.jpg',
      supplements: '/epaper/beilagen/<pubday>.xml',
    },
    hugo: { servername: `${origin}/hugo/`, editions: '', article: '', publicKey },
    fcms: { servername: `${origin}/fcms`, editions: '', article: `${origin}/fcms/artikel/<uuid>` },
  } satisfies Record<BackendKind, object>;
  // Order matters: common is spread last, so a key added there would win over a server key of the
  // same name.
  return { interface: kind, ...servers[kind], ...common };
}

export const account = (origin: string, application: string) => ({
  servername: `${origin}/konto`,
  accessid: { android: application, ios: application },
  login: '/login',
  purchases: '/berechtigungen',
  getNoAuth: '/gastzugang',
  loginWithCode: '/code',
  plakorticket: '/ticket',
  devices: '/geraete',
  readBookmarks: '/merkliste',
  writeBookmarks: '/merkliste',
  getPapersAndEditions: '/papers',
  interstitials: '/anzeigen/%EDITION%/%PAPER%/%PUBDAY%',
  newsstandzip: '/zip/<paper>/<edition>/<pubday>/<type>.zip',
});
