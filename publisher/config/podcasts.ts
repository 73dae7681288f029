import { shows } from '../podcasts/shows';
import { color } from './look';

/** What the app reads of podcasts, and how it shows them. */
export const podcastConfig = (origin: string) => ({
  podcasts: shows.map(({ id }) => ({ name: id, url: `${origin}/podcasts/${id}.xml` })),
  podcastsUI: {
    backgroundColor: color('page'),
    borderOpacity: 24,
    borderLocation: 'bottom',
    episode: { description: { lines: 3, readmoreColor: color('accent') } },
    updated: { backgroundColor: color('card') },
  },
});
