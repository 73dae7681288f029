/*
 * Finds number-like stretches in text outside of links, sorts out years, time ranges, grouped
 * amounts and numbers of unfit length, and wraps what is left in a phone link. The broad pattern
 * only proposes candidates; the checks after it decide, and a skipped candidate goes back
 * unchanged.
 */
import { promptPhoneNumber } from '@/foundation/httpUrl';
import { applog } from '@/foundation/log/applog';
import { changePlainText } from './changePlainText';

const log = applog.extend('ArticleViewContent');

/**
 * The white space in front belongs to the candidate, and the patterns below allow for it.
 */
const candidates = /\s(?:\+?\d{1,4}[\s\-/]?)?[\d\s\-)–+/(]{5,}\d/g;

const year = '(?:19|20)\\d{2}';
const isYear = 'skipping year pattern (not a phone number)';

/** Numbers that look like one but aren't, in the order in which they are told apart. */
const otherNumbers: [RegExp, string][] = [
  [/^\s*\d{1,2} *[-–] *\d{1,2}(?:\.\d{1,2})?$/, 'skipping time range (not a phone number)'],
  [new RegExp(`^\\s${year} *\\(`), isYear],
  [new RegExp(`^\\s${year} *[/\\-–] *${year}`), isYear],
  [new RegExp(`^\\s${year} *[/\\-–] *\\d{2}`), isYear],
  [new RegExp(`^\\s*\\(${year} *[/\\-–] *\\d{2,4}`), isYear],
];
const grouped = /^\s\d{1,3}(?:\s\d{3})+$/;

/**
 * Six to fifteen digits can pass: " 12 345 678" has eight but is skipped for its groups of three,
 * while " 030 1234567" is linked.
 */
function findReasonToSkip(candidate: string): string | undefined {
  const other = otherNumbers.find(([pattern]) => pattern.test(candidate));
  if (other) return other[1];
  const count = candidate.replace(/\D/g, '').length;
  if (count < 6) return `skipping - too few digits (${count})`;
  if (count > 15) return `skipping - too many digits for phone number (${count}), likely IBAN`;
  return grouped.test(candidate) ? 'skipping - looks like number with thousand separators' : undefined;
}

function linkNumber(candidate: string): string {
  const reason = findReasonToSkip(candidate);
  if (reason) {
    log.info(`${reason}: ${candidate}`);
    return candidate;
  }
  log.info(`detect phone number: ${candidate}`);
  // White space is taken out for the address only: " 030 1234567" is shown as written, but handed
  // on as "0301234567".
  return ` <a class="phonenumber" href="${promptPhoneNumber(candidate.replace(/\s/g, ''))}">${candidate}</a>`;
}

/** Turns the phone numbers of a text into links. */
export const linkifyPhoneNumbers = (html: string): string =>
  changePlainText(html, (text) => text.replace(candidates, linkNumber));
