/*
 * Builds three validators for the configuration of publication lists from small checks that each
 * look at one setting. A check receives a block in which fields may be missing and returns a
 * message, or a falsy value when it finds nothing wrong. The validators run their checks in the
 * order given and stop at the first message, so that order decides which problem is reported.
 */
import type { FilteredPublicationListConfig } from '@/config/formats/cells/filteredPublicationList';
import type { PublicationListConfig } from '@/config/formats/cells/publicationCell';

/**
 * False and undefined both mean that the check passed, which lets a check be written as a
 * condition followed by && and its message.
 */
type Check<Block> = (block: Block) => string | false | undefined;

/** Says what is wrong with a list's configuration, the first thing first. */
const checker =
  <Block>(...checks: Check<Partial<Block>>[]) =>
  (block: Partial<Block> | undefined): string | undefined => {
    for (const check of checks) {
      // A missing block is checked as an empty one, so it yields the first check's message instead
      // of an exception.
      const problem = check(block ?? {});
      if (problem) return problem;
    }
    return undefined;
  };

type Element = { height?: number };
type Common = { scrolldirection?: string; element?: Element };
const missing = (path: string) => `Missing '${path}' information.`;

const direction: Check<Common> = ({ scrolldirection }) => {
  if (!scrolldirection) return 'Missing attribute scrolldirection.';
  if (scrolldirection === 'horizontal' || scrolldirection === 'vertical') return undefined;
  return `Wrong value '${scrolldirection}' for attribute scrolldirection, should be 'horizontal' or 'vertical'.`;
};

/**
 * Compares with undefined because 0 is a valid start: from 0 to 10 passes, while a range without
 * 'to' is reported.
 */
const elements: Check<Partial<PublicationListConfig>> = ({ elements: range }) =>
  (range?.from === undefined || range.to === undefined) &&
  "Missing elements info with attributes 'elements.from' and 'elements.to'.";

const element: Check<Common> = (block) => !block.element && missing('element');

const height: Check<Common> = (block) => {
  // Optional chaining keeps this from throwing when there is no element; the lists put the element
  // check earlier, so that the broader message comes first.
  const value = block.element?.height;
  if (value === undefined) return missing('element.height');
  return (value < 0.1 || value > 1) && `Wrong value of 'element.height' of ${value}, should be between 0.1 and 1.0.`;
};

/** Without a height the tile shows the whole cover. */
const heightIfAny: Check<Common> = (block) => Boolean(block.element?.height) && height(block);

const publicationtitle: Check<Partial<PublicationListConfig>> = (block) => {
  const row = block.element?.publicationtitle;
  if (!row) return missing('element.publicationtitle');
  if (!row.format) return missing('element.publicationtitle.format');
  return !row.textAlign && missing('element.publicationtitle.textAlign');
};

/**
 * A count of 0 is reported like a missing one.
 */
const editionCount: Check<Partial<FilteredPublicationListConfig>> = (block) =>
  !block.editionCount && 'Missing editionCount ';

const pubdaytitle: Check<Partial<FilteredPublicationListConfig>> = (block) => {
  const row = block.element?.pubdaytitle;
  if (!row) return missing('element.pubdaytitle');
  // Either font or android is enough, though the message names font alone.
  if (!row.font && !row.android) return missing('element.pubdaytitle.font');
  if (!row.format) return missing('element.pubdaytitle.format');
  return !row.textAlign && missing('element.pubdaytitle.textAlign');
};

export const checkPublicationList = checker<PublicationListConfig>(
  direction,
  elements,
  element,
  height,
  publicationtitle,
);
/**
 * No direction is required here, and a height of 0 counts as none, whereas 1.5 is still rejected.
 */
export const checkFavourites = checker<PublicationListConfig>(elements, element, heightIfAny);
export const checkFilteredList = checker<FilteredPublicationListConfig>(
  direction,
  editionCount,
  element,
  height,
  pubdaytitle,
);
