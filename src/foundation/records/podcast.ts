export type PodcastEpisode = {
  /** Key of everything that the app keeps for the episode. */
  guid: string;
  title?: string;
  /** HTML. */
  description?: string;
  pubDate?: string;
  link?: string;
  episode?: string | number;
  audioUrl?: string;
  /** Seconds. */
  duration?: number;
  podcastTitle?: string;
  copyright?: string;
  imageUrl?: string;
};

export type PodcastFeed = {
  title?: string;
  /** HTML. */
  description?: string;
  link?: string;
  copyright?: string;
  imageUrl?: string;
  /** Newest first. */
  episodes?: PodcastEpisode[];
};
