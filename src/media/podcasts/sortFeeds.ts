import type { PodcastFeed } from '@/foundation/records/podcast';
import { readFeedDate } from './feeds/readFeedDate';

export type NamedFeed = { name: string; feed: PodcastFeed };

/** The podcast with the newest episode first; those whose newest has no readable date stand at the end. */
export const sortFeeds = (feeds: Record<string, PodcastFeed> | undefined): NamedFeed[] =>
  Object.entries(feeds ?? {})
    .map(([name, feed]) => ({ name, feed, time: readFeedDate(feed.episodes?.[0]?.pubDate) ?? 0 }))
    .sort((a, b) => b.time - a.time);
