/*
 * Checks the rules for the issue day on show, for the favourites' tiles and for the check of a
 * cell's configuration. The first two groups share one small calendar and one evening as the
 * present, and each case overrides just the fields it is about. The functions under test get the
 * time and the calendar as arguments, so neither a store nor a fake clock is needed.
 */
import { checkPublicationConfig } from './checkPublicationConfig';
import { chooseFavouriteIssues, choosePubday } from './pubdayRule';

/**
 * The uuid joins edition and day, so an expected value such as 'nord/2026-05-03' tells both which
 * edition was picked and from which day.
 */
const issue = (pubday: string, ...editions: string[]) => ({
  pubday,
  edition: editions.map((id) => ({ id, uuid: `${id}/${pubday}` })),
});
/**
 * Newest first. On 3 May there is only nord, on 2 May both, on 1 May only sued, so each edition
 * lacks one of the days.
 */
const publicationList = [issue('2026-05-03', 'nord'), issue('2026-05-02', 'nord', 'sued'), issue('2026-05-01', 'sued')];
/**
 * It is the evening of 2 May, while the issue of 3 May is already listed. Times are written
 * without a zone and so are read as local time.
 */
const moment = {
  calendar: { publDates: publicationList.map(({ pubday }) => pubday), publicationList },
  pubday: undefined as string | undefined,
  latestPubday: true as boolean | undefined,
  now: new Date('2026-05-02T21:00').getTime(),
};
/**
 * False is the value that marks a day as the reader's choice; the base moment has true.
 */
const chosen = { latestPubday: false };
const nord = { mainEdition: { name: 'nord' } };
/** Tomorrow's issue is listed in the evening and ready at five. */
const atFive = { mainEdition: { name: 'nord', readyTime: '+5' } };
const at = (time: string) => ({ now: new Date(time).getTime() });

describe('the issue day on show', () => {
  // Each row gives a name, the fields to override and the expected day. Rows that name no main
  // edition use sued, whose newest issue is that of 2 May.
  it.each<[string, object, string | undefined]>([
    ['the newest day of the main edition', {}, '2026-05-02'],
    ['the same on an older day', { pubday: '2026-05-01' }, '2026-05-02'],
    ['the same on a day of another edition, which nobody has chosen', { pubday: '2026-05-03' }, '2026-05-02'],
    ['the day of the edition that is being read', { pubday: '2026-05-01', isReading: true }, '2026-05-01'],
    ['in the evening not yet the issue of tomorrow', { ...atFive, pubday: '2026-05-02' }, '2026-05-02'],
    ['nor in the night', { ...atFive, pubday: '2026-05-02', ...at('2026-05-03T04:59') }, '2026-05-02'],
    ['but in the morning', { ...atFive, pubday: '2026-05-02', ...at('2026-05-03T05:00') }, '2026-05-03'],
    ['none for an edition without issues', { mainEdition: { name: 'west' }, pubday: '2026-05-02' }, undefined],
    ['none before there are issues', { calendar: {} }, undefined],
    ['a chosen day', { ...chosen, pubday: '2026-05-01' }, '2026-05-01'],
    ['a chosen day that the list lacks', { ...chosen, pubday: '2026-04-01' }, '2026-04-01'],
    ['a chosen day when a newer issue comes', { ...chosen, ...nord, pubday: '2026-05-02' }, '2026-05-02'],
    ['the newest in place of a chosen day without the edition', { ...chosen, pubday: '2026-05-03' }, '2026-05-02'],
  ])('is %s', (_name, change, day) => {
    // Later spreads win: a row overrides the defaults, and `more` overrides the row. One object
    // serves as both arguments, because the moment and the reader have no field name in common.
    const ask = (more = {}) => {
      const all = { ...moment, mainEdition: { name: 'sued' }, isReading: false, ...change, ...more };
      return choosePubday(all, all);
    };
    expect(ask()).toBe(day);
    // Each change of the day takes marks from every edition, so there must be no second one.
    expect(ask({ pubday: day })).toBe(day);
  });
});

describe('the favourites', () => {
  // Gives the uuids of the chosen tiles. `onShow` lists the uuids of the tiles that were there
  // before, which are built from the same calendar.
  const tiles = (change: object, favourites = ['nord', 'sued'], onShow: string[] = []) => {
    const shown = publicationList.flatMap(({ pubday, edition }) =>
      edition
        .filter(({ uuid }) => onShow.includes(uuid))
        .map((one) => ({ ...one, name: one.id, publicationDay: pubday })),
    );
    const definitions = favourites.map((name) => ({ name }));
    return chooseFavouriteIssues({ ...moment, ...change }, definitions, shown).map(({ uuid }) => uuid);
  };

  it('show their own newest issues until the reader chooses a day', () => {
    // The day on show doesn't matter here: nord gives 3 May and sued 2 May. Without a ready time,
    // nord's issue of tomorrow counts already.
    expect(tiles({ pubday: '2026-05-01' })).toEqual(['nord/2026-05-03', 'sued/2026-05-02']);
    expect(tiles({ ...chosen, pubday: '2026-05-02' })).toEqual(['nord/2026-05-02', 'sued/2026-05-02']);
    // On a chosen day an edition without an issue loses its tile: nord has none on 1 May.
    expect(tiles({ ...chosen, pubday: '2026-05-01' })).toEqual(['sued/2026-05-01']);
  });

  it('stay when none of them came out on the chosen day', () => {
    const day = { ...chosen, pubday: '2026-05-03' };
    // The old tile stays, although sued has a newer issue of 2 May.
    expect(tiles(day, ['sued'], ['sued/2026-05-01'])).toEqual(['sued/2026-05-01']);
    // A tile of an edition that isn't a favourite can't stay, so sued falls back to its own newest
    // issue.
    expect(tiles(day, ['sued'], ['nord/2026-05-02'])).toEqual(['sued/2026-05-02']);
  });
});

it('names the first thing that a cell lacks', () => {
  const text = { fontSize: 12 };
  expect(checkPublicationConfig(undefined)).toBeUndefined();
  expect(checkPublicationConfig({ edition: text, publication: text })).toBe(
    "Missing 'publicationConfig.edition.textAlign' information.",
  );
  // Without an edition block its check is skipped. Both format and textAlign are missing here, and
  // the format is named first.
  expect(checkPublicationConfig({ publication: text })).toBe(
    "Missing 'publicationConfig.publication.format' information.",
  );
  expect(checkPublicationConfig({ publication: { ...text, format: 'LL' } })).toBe(
    "Missing 'publicationConfig.publication.textAlign' information.",
  );
  expect(checkPublicationConfig({ publication: { ...text, format: 'LL', textAlign: 'left' } })).toBeUndefined();
});
