import type { PodcastEpisode, PodcastFeed } from '@/foundation/records/podcast';
import { readDuration } from './readDuration';
import { readFeedDate } from './readFeedDate';

type XmlElement = Record<string, unknown>;

/** An element without attributes or children is its text. */
const asElement = (value: unknown): XmlElement =>
  typeof value === 'object' && value !== null && !Array.isArray(value) ? (value as XmlElement) : {};
const asList = (value: unknown): unknown[] => (Array.isArray(value) ? value : value === undefined ? [] : [value]);

/** The text of an element, with or without attributes; of several, the first one's. */
function textOf(value: unknown): string | undefined {
  const [first] = asList(value);
  const text = typeof first === 'object' ? asElement(first)['#text'] : first;
  return typeof text === 'string' || typeof text === 'number' ? `${text}` : undefined;
}

function attributeOf(value: unknown, name: string): string | undefined {
  const [first] = asList(value);
  const attribute = asElement(asElement(first).attribute)[name];
  return typeof attribute === 'string' ? attribute : undefined;
}

const withoutGaps = (html: string | undefined) => html?.replace(/(<\/p>)\s+/g, '$1').replace(/\s+(<p>)/g, '$1');

type Feed = Pick<PodcastFeed, 'title' | 'copyright' | 'imageUrl'>;

function readEpisode(value: unknown, { title: podcastTitle, copyright, imageUrl }: Feed): PodcastEpisode {
  const item = asElement(value);
  const audioUrl = attributeOf(item.enclosure, 'url');
  return {
    // Without an id of its own, an episode is known by its sound.
    guid: textOf(item.guid) || audioUrl || '',
    title: textOf(item.title),
    description: textOf(item.description),
    pubDate: textOf(item.pubDate),
    link: textOf(item.link),
    episode: textOf(item['itunes:episode']),
    audioUrl,
    duration: readDuration(textOf(item['itunes:duration'])),
    podcastTitle,
    copyright,
    imageUrl,
  };
}

/** Newest first; those without a readable date stand at the end. */
function sortEpisodes(episodes: PodcastEpisode[]): PodcastEpisode[] {
  const times = new Map(episodes.map((episode) => [episode, readFeedDate(episode.pubDate) ?? 0]));
  return episodes.sort((a, b) => (times.get(b) ?? 0) - (times.get(a) ?? 0));
}

/** The podcast in a parsed RSS document. */
export function readFeed(document: unknown): PodcastFeed {
  const channel = asElement(asElement(asElement(document).rss).channel);
  if (Object.keys(channel).length === 0) throw new Error('the document has no rss channel');
  const feed: PodcastFeed = {
    title: textOf(channel.title),
    description: withoutGaps(textOf(channel.description)),
    link: textOf(channel.link),
    copyright: textOf(channel.copyright),
    imageUrl: textOf(asElement(asList(channel.image)[0]).url) || attributeOf(channel['itunes:image'], 'href'),
  };
  if (channel.item === undefined) return feed;
  // What has neither an id nor a sound could neither be played nor told apart.
  const episodes = asList(channel.item).map((item) => readEpisode(item, feed));
  return { ...feed, episodes: sortEpisodes(episodes.filter(({ guid }) => guid)) };
}
