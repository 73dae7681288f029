import { addDays } from '../clock';
import type { NumberedEdition } from '../newsroom';

export type Grant = { edition: string; fromDay?: string; toDay?: string; weekdays?: string[] };

export type Reader = {
  username: string;
  password: string;
  /** For whoever tries the demo. */
  about: string;
  subscriptions: string[];
  grants(editions: NumberedEdition[], today: string): Grant[];
};

const compact = (day: string) => day.replaceAll('-', '');

/** Demo accounts. Their names and passwords stand in the README and in the terminal. */
export const readers: Reader[] = [
  {
    username: 'wiebke',
    password: 'gezeiten',
    about: 'subscribes to everything',
    subscriptions: ['Digitalabo Komplett'],
    grants: (editions) => editions.map(({ id }) => ({ edition: id })),
  },
  {
    username: 'jonte',
    password: 'leuchtturm',
    about: 'subscribes to the edition Birkenfurt',
    subscriptions: ['Digitalabo Lokal'],
    grants: (editions) => editions.slice(0, 1).map(({ id }) => ({ edition: id })),
  },
  {
    username: 'frauke',
    password: 'sandbank',
    about: 'had a subscription that has ended',
    subscriptions: ['Digitalabo Komplett (beendet)'],
    grants: (editions, today) =>
      editions.map(({ id }) => ({
        edition: id,
        fromDay: compact(addDays(today, -395)),
        toDay: compact(addDays(today, -30)),
      })),
  },
];

/** The shared account of devices that may read without an own one. */
export const guest: Reader = {
  username: 'lesesaal',
  password: 'lesesaal',
  about: 'reads without an account of its own',
  subscriptions: ['Lesesaal'],
  grants: (editions) => editions.map(({ id }) => ({ edition: id })),
};
