/*
 * Works out the podcasts' episodes from the show table and today's date, and writes them as RSS.
 * Nothing is stored but the dates of episodes published while the program runs. The feed and the
 * search for a sound build the same list and the same paths, so a link from the feed leads back to
 * its episode.
 */
import { addDays, type Clock } from '../clock';
import { attributes, escapeXml } from '../http/escapeXml';
import { type Show, shows } from './shows';

export type Episode = { number: number; published: Date; title: string; text: string; seconds: number };

/**
 * Lengths run from 150 to 269 seconds. The minutes thus stay a single digit, which the form with
 * hours below relies on.
 */
const SHORTEST = 150;
const SPREAD = 120;

/** Feeds write the length in many ways, and some not at all. */
const lengths: ((seconds: number) => string | undefined)[] = [
  (seconds) => `${seconds}`,
  (seconds) => `${Math.floor(seconds / 60)}:${`${seconds % 60}`.padStart(2, '0')}`,
  (seconds) => `0:0${Math.floor(seconds / 60)}:${`${seconds % 60}`.padStart(2, '0')}`,
  () => undefined,
];

/**
 * Undefined leaves the whole tag out. The text goes in unescaped, so pass nothing that holds
 * markup characters.
 */
const element = (name: string, text: string | undefined) => (text === undefined ? '' : `<${name}>${text}</${name}>`);

/** The tales come in seasons, each of which counts from one. */
const SEASON = 3;
/**
 * Episode 4 of the tales lies at staffel-2/moorgeschichten-1.wav: 4 / 3 rounds up to 2, and 3 % 3
 * + 1 is 1.
 */
const soundPath = ({ id }: Show, { number }: Episode) =>
  id === 'moorgeschichten'
    ? `staffel-${Math.ceil(number / SEASON)}/${id}-${((number - 1) % SEASON) + 1}.wav`
    : `${id}-${number}.wav`;

/** The newspaper's podcasts. New episodes come out when the desk says so. */
export class Podcasts {
  private readonly added = new Map<string, Date[]>();
  /**
   * The feed's modification date. It must move forward with each change, or clients that ask by
   * date would keep their old copy.
   */
  private changed: Date;

  constructor(private readonly clock: Clock) {
    this.changed = new Date(`${clock.today()}T04:00:00Z`);
  }

  show(id: string | undefined): Show | undefined {
    return shows.find((show) => show.id === id);
  }

  /** Newest first. */
  episodes(show: Show): Episode[] {
    const added = this.added.get(show.id) ?? [];
    const count = show.episodes + added.length;
    return Array.from({ length: count }, (_, index) => {
      const number = count - index;
      // Counts back from the newest built-in episode. Added episodes don't enter here, so
      // publishing leaves the older dates alone.
      const day = addDays(this.clock.today(), -show.newest - (show.episodes - number) * show.every);
      const topic = show.topics[number % show.topics.length];
      return {
        number,
        published: added[number - show.episodes - 1] ?? new Date(`${day}T04:00:00Z`),
        title: `#${number}: ${topic?.title}`,
        text: topic?.text ?? '',
        seconds: SHORTEST + ((number * 37) % SPREAD),
      };
    });
  }

  /** Where the sound of an episode lies. */
  findSound(show: Show, path: string): Episode | undefined {
    return this.episodes(show).find((episode) => soundPath(show, episode) === path);
  }

  publish(id = 'hafenrunde'): number {
    const show = this.show(id);
    if (!show) throw new Error(`No such podcast: ${id}`);
    // HTTP dates know no less than a second.
    this.changed = new Date(Math.max(this.clock.now().getTime(), this.changed.getTime() + 1000));
    // The place in this list gives the number: with 10 built-in episodes, the first date belongs
    // to number 11.
    this.added.set(id, [...(this.added.get(id) ?? []), this.changed]);
    return show.episodes + (this.added.get(id)?.length ?? 0);
  }

  reset(): void {
    if (this.added.size === 0) return;
    this.added.clear();
    // Going back to the first date would hide the removal from clients that saw the longer feed.
    this.changed = new Date(this.changed.getTime() + 1000);
  }

  feed(show: Show, origin: string): { body: string; modified: Date } {
    const root = `${origin}/podcasts/${show.id}`;
    const cover = `${root}/${show.id}.jpg`;
    const items = this.episodes(show).map((episode) => {
      const { number, published, title, text, seconds } = episode;
      const sound = attributes({
        url: `${root}/${soundPath(show, episode)}`,
        type: 'audio/wav',
        length: seconds * 11_025,
      });
      return `<item>
<title>${escapeXml(title)}</title>
<description>${escapeXml(`<p>${text}</p>\n<p>Mehr davon in der Zeitung und auf ${origin}/konto/hilfe</p>`)}</description>
<guid isPermaLink="false">${show.id}-${number}</guid>
<pubDate>${published.toUTCString()}</pubDate>
<itunes:episode>${number}</itunes:episode>
${element('itunes:duration', lengths[number % lengths.length]?.(seconds))}
<enclosure${sound}/>
</item>`;
    });
    const body = `<rss version="2.0" xmlns:itunes="http://www.itunes.com/dtds/podcast-1.0.dtd"><channel>
<title>${escapeXml(show.title)}</title>
<description>${escapeXml(show.description)}</description>
<link>${origin}/konto/hilfe</link>
<copyright>Morgenglocke</copyright>
<itunes:image${attributes({ href: cover })}/>
${items.join('\n')}
</channel></rss>`;
    return { body, modified: this.changed };
  }
}
