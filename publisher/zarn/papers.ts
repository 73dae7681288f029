import { identity } from '../config/identity';
import type { Newsroom } from '../newsroom';

/** Papers and editions as the maker's account server lists them. */
export const papers = ({ paper, editions, readyTime }: Newsroom) => [
  {
    sortIndex: 1,
    name: identity.paper,
    channel: 'Online',
    authname: identity.paper,
    portal: identity.tenant,
    title: paper.name,
    free: 'false',
    tenant: identity.tenant,
    Editions: editions.map(({ id, title, kind }, index) => ({
      name: id,
      shortname: id,
      authname: id,
      title,
      channel: 'Online',
      portal: identity.tenant,
      free: kind === 'supplement',
      default: index === 0,
      startDate: '-3650',
      readyTime,
      paper: identity.paper,
      tenant: identity.tenant,
    })),
  },
];
