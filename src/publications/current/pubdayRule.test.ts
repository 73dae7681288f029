import { checkPublicationConfig } from './checkPublicationConfig';
import { choosePubday, type PubdayMoment, type PubdayStep } from './pubdayRule';

const issue = (pubday: string, ...editions: string[]) => ({
  pubday,
  edition: editions.map((id) => ({ id, uuid: `${id}/${pubday}` })),
});
const publicationList = [issue('2026-05-03', 'nord'), issue('2026-05-02', 'nord', 'sued'), issue('2026-05-01', 'sued')];
const following: PubdayMoment = {
  calendar: { publDates: publicationList.map(({ pubday }) => pubday), publicationList },
  mainEdition: { name: 'sued' },
  pubday: '2026-05-02',
  latestPubday: true,
  isReading: false,
};
const chosen = { latestPubday: false };

it.each<[string, Partial<PubdayMoment>, PubdayStep]>([
  ['the newest day stays', {}, { kind: 'nothing' }],
  ['an older one gives way to it', { pubday: '2026-05-01' }, { kind: 'follow', day: '2026-05-02' }],
  ['nor does a new issue take away the one being read', { pubday: '2026-05-01', isReading: true }, { kind: 'nothing' }],
  ['the first day of a start', { pubday: undefined }, { kind: 'follow', day: '2026-05-02' }],
  ['an edition without issues has no day', { mainEdition: { name: 'west' } }, { kind: 'follow', day: undefined }],
  [
    'today is not ready yet',
    { mainEdition: { name: 'nord', startDate: '2099-01-01' } },
    { kind: 'follow', day: undefined },
  ],
  ['no calendar yet', { calendar: {} }, { kind: 'nothing' }],
  ['a chosen day stays', { ...chosen, pubday: '2026-05-01' }, { kind: 'nothing' }],
  ['a chosen day that the calendar lacks stays', { ...chosen, pubday: '2026-04-01' }, { kind: 'nothing' }],
  [
    'a chosen day without the edition is left',
    { ...chosen, pubday: '2026-05-03' },
    { kind: 'leave day', day: '2026-05-02' },
  ],
])('%s: %j', (_name, change, step) => {
  expect(choosePubday({ ...following, ...change })).toEqual(step);
});

it('names the first thing that a cell lacks', () => {
  const text = { fontSize: 12 };
  expect(checkPublicationConfig(undefined)).toBeUndefined();
  expect(checkPublicationConfig({ edition: text, publication: text })).toBe(
    "Missing 'publicationConfig.edition.textAlign' information.",
  );
  expect(checkPublicationConfig({ publication: text })).toBe(
    "Missing 'publicationConfig.publication.format' information.",
  );
  expect(checkPublicationConfig({ publication: { ...text, format: 'LL' } })).toBe(
    "Missing 'publicationConfig.publication.textAlign' information.",
  );
  expect(checkPublicationConfig({ publication: { ...text, format: 'LL', textAlign: 'left' } })).toBeUndefined();
});
