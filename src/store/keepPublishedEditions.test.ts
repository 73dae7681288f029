/*
 * Runs the choice among published editions through a table of names, written as main edition,
 * favourites and the edition for push messages, before and after. The names are turned into
 * records for the call and back for the comparison.
 */
import { chooseAmongPublished } from './keepPublishedEditions';

/**
 * The default edition isn't the first, so a mix-up of the two would show.
 */
const editions = [{ name: 'ost' }, { name: 'sued', default: true }, { name: 'nord' }, { name: 'west' }];

type Names = [mainEdition: string | undefined, favourites: string[], preferred?: string];
/**
 * In the third case x is gone and nord is the first favourite left, so nord becomes main and
 * preferred edition.
 */
const cases: [what: string, before: Names, after: Names][] = [
  ['a first start begins with the default edition', [undefined, []], ['sued', ['sued']]],
  ['what is published stays', ['west', ['nord', 'west'], 'ost'], ['west', ['nord', 'west'], 'ost']],
  [
    'the first favourite that is left takes over',
    ['x', ['x', 'nord', 'west'], 'x'],
    ['nord', ['nord', 'west'], 'nord'],
  ],
  ['only what is gone goes', ['west', ['x', 'nord', 'west'], 'west'], ['west', ['nord', 'west'], 'west']],
  ['the default edition takes over when no favourite is left', ['x', ['x', 'y'], 'y'], ['sued', ['sued'], 'sued']],
  ['the edition on show stays when no favourite is left', ['west', ['x'], 'x'], ['west', ['west'], 'west']],
];

it.each(cases)('%s', (_what, [main, favourites, preferred], [mainAfter, favouritesAfter, preferredAfter]) => {
  const named = (name: string | undefined) => (name ? { name } : undefined);
  const choice = {
    mainEdition: named(main),
    favourites: favourites.map((name) => ({ name })),
    preferred: named(preferred),
  };
  const chosen = chooseAmongPublished(choice, editions);
  expect(chosen.mainEdition?.name).toBe(mainAfter);
  expect(chosen.favourites?.map(({ name }) => name)).toEqual(favouritesAfter);
  expect(chosen.preferred?.name).toBe(preferredAfter);
  // Without any published editions the very same object must come back, hence toBe.
  expect(chooseAmongPublished(choice, [])).toBe(choice);
});
