/*
 * Checks how feed texts become podcasts, with durations and dates tried on their own first. Whole
 * feeds are built as small XML strings, parsed and handed to readFeed, so the parser takes part in
 * what is tested.
 */
import { parseXml } from '@/foundation/parseXml';
import { readDuration } from './readDuration';
import { readFeed } from './readFeed';
import { readFeedDate } from './readFeedDate';

/**
 * The escaped ampersand in the title shows that entities are resolved.
 */
const feed = (items: string, head = '') =>
  readFeed(parseXml(`<rss><channel><title>Hafen &amp; Meer</title>${head}${items}</channel></rss>`));

// Each colon multiplies by 60: 1:02:03 is (1 × 60 + 2) × 60 + 3 = 3723. An empty part, as in 1::3,
// spoils the whole value instead of counting as 0.
it.each([
  ['1:02:03', 3723],
  ['62:03', 3723],
  ['3723', 3723],
  ['0:05', 5],
  ['', undefined],
  ['bald', undefined],
  ['1::3', undefined],
])('reads the duration %j', (text, seconds) => expect(readDuration(text)).toBe(seconds));

// An offset is taken off to reach UTC: 06:00 at +0100 is 05:00, and at EST 11:00. An unread date
// would show up as 1970 and fail.
it.each([
  ['Fri, 15 Jan 2027 06:00:00 +0100', '2027-01-15T05:00:00.000Z'],
  ['15 Jan 2027 06:00 GMT', '2027-01-15T06:00:00.000Z'],
  ['Fri, 15 Jan 27 06:00:00 EST', '2027-01-15T11:00:00.000Z'],
  ['2027-01-15T06:00:00Z', '2027-01-15T06:00:00.000Z'],
])('reads the date %j', (text, expected) => expect(new Date(readFeedDate(text) ?? 0).toISOString()).toBe(expected));

it.each(['', 'gestern', undefined])('has no date for %j', (text) => expect(readFeedDate(text)).toBeUndefined());

it('reads a podcast and puts its newest episode first', () => {
  const podcast = feed(
    `<item><title>Alt</title><guid isPermaLink="false">007</guid><pubDate>Mon, 04 Jan 2027 06:00:00 GMT</pubDate>
       <itunes:duration>62:03</itunes:duration><itunes:episode>1</itunes:episode>
       <enclosure url="https://a.de/1.mp3" type="audio/mpeg"/></item>
     <item><title>Ohne Datum</title><guid>3</guid></item>
     <item><title>Neu</title><guid>8</guid><pubDate>Fri, 15 Jan 2027 06:00:00 GMT</pubDate></item>`,
    `<description>&lt;p&gt;Eins&lt;/p&gt; \n &lt;p&gt;Zwei&lt;/p&gt;</description><copyright>Wir</copyright>
     <itunes:image href="https://a.de/cover.jpg"/>`,
  );
  expect(podcast).toMatchObject({
    title: 'Hafen & Meer',
    description: '<p>Eins</p><p>Zwei</p>',
    imageUrl: 'https://a.de/cover.jpg',
  });
  // The episode without a date goes last, and 007 keeps its zeros because guids stay text.
  expect(podcast.episodes?.map(({ guid }) => guid)).toEqual(['8', '007', '3']);
  expect(podcast.episodes?.[1]).toMatchObject({
    title: 'Alt',
    episode: '1',
    audioUrl: 'https://a.de/1.mp3',
    duration: 3723,
    podcastTitle: 'Hafen & Meer',
    copyright: 'Wir',
    imageUrl: 'https://a.de/cover.jpg',
  });
});

it('takes the cover of the channel before the one for podcasts', () => {
  const head = '<image><url>https://a.de/1.jpg</url></image><itunes:image href="https://a.de/2.jpg"/>';
  expect(feed('', head).imageUrl).toBe('https://a.de/1.jpg');
});

it('knows a single episode, none, and those without an id by their sound', () => {
  expect(feed('<item><enclosure url="https://a.de/1.mp3"/></item>').episodes).toMatchObject([
    { guid: 'https://a.de/1.mp3' },
  ]);
  // Without items the property is absent rather than an empty list.
  expect(feed('')).not.toHaveProperty('episodes');
});

it('refuses what is no podcast', () => {
  for (const text of ['', '<html><body>Fehler</body></html>', 'kaputt', '<rss/>']) {
    expect(() => readFeed(parseXml(text))).toThrow();
  }
});
