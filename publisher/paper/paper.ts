/*
 * Puts the paper together behind one object: which days have an issue, the issue itself, word
 * search, and pages or pictures as files. Editions and days come in as strings and are checked
 * first; an unknown edition, an invalid date or a day without an issue gives an empty result,
 * while a missing page or picture is an error. The drawing methods take an issue made before and
 * turn its page into marks, which go to the PDF or the image painter.
 */
import { dayName, dayNumber, weekdayOf } from './calendar';
import { paintImage } from './draw/imagePainter';
import { setPage } from './draw/page';
import { paintPdf } from './draw/pdfPainter';
import { pictureMark, readPictureId } from './draw/picture';
import { makeIssue } from './issue';
import { localEditions, paperName, supplement } from './region';
import type { Edition, Issue, Page, Paper } from './types';
import { WordIndex } from './wordIndex';

const saturday = 6;

const appears = (edition: Edition, number: number): boolean =>
  edition.kind === 'supplement' ? weekdayOf(number) === saturday : weekdayOf(number) !== 0;

/**
 * Looks for the printed number, which starts at 1, and not for the position in the list.
 */
function findPage(issue: Issue, pageNumber: number): Page {
  const page = issue.pages.find(({ number }) => number === pageNumber);
  if (!page) throw new Error(`The issue of ${issue.day} has no page ${pageNumber}`);
  return page;
}

/** Issues have at most so many pages. Thin ones load fast. */
export function createPaper(mostPages?: number): Paper {
  const index = new WordIndex();
  // Copies only the public fields, so that the town of a local edition stays inside.
  const editions: Edition[] = [...localEditions.map(({ id, title, kind }) => ({ id, title, kind })), supplement];
  const findEdition = (wanted: string) => editions.find(({ id }) => id === wanted);
  return {
    name: paperName,
    editions,
    days(editionId, from, to) {
      const edition = findEdition(editionId);
      const first = dayNumber(from);
      const last = dayNumber(to);
      if (!edition || first === undefined || last === undefined) return [];
      const days: string[] = [];
      // Counts down, so the newest day comes first; a range whose start lies after its end gives
      // an empty list.
      for (let number = last; number >= first; number--) if (appears(edition, number)) days.push(dayName(number));
      return days;
    },
    issue(editionId, day) {
      const edition = findEdition(editionId);
      const number = dayNumber(day);
      if (!edition || number === undefined || !appears(edition, number)) return undefined;
      const issue = makeIssue(edition, number);
      // Cutting comes after making, so the pages that remain are the same as in the full issue.
      // Without a limit, slice keeps them all.
      return { ...issue, pages: issue.pages.slice(0, mostPages) };
    },
    find(editionId, day, word) {
      const edition = findEdition(editionId);
      const number = dayNumber(day);
      return edition && number !== undefined && appears(edition, number) ? index.find(edition, number, word) : [];
    },
    async pagePdf(issue, pageNumber, revision = 0) {
      const page = findPage(issue, pageNumber);
      const title = `${paperName} ${issue.edition.title}, ${issue.day}, Seite ${pageNumber}`;
      return paintPdf({ ...page, title, author: paperName, marks: setPage(issue, page, revision) });
    },
    async pageImage(issue, pageNumber, width, format, revision = 0) {
      const page = findPage(issue, pageNumber);
      // Marks are set in page units and scaled on painting: 333 pixels for a page 720 wide give a
      // scale of 0.4625.
      return paintImage({ ...page, scale: width / page.width, marks: setPage(issue, page, revision), format });
    },
    async picture(id, width, format) {
      const picture = readPictureId(id);
      if (!picture) throw new Error(`No such picture: ${id}`);
      // The ratio is width to height, so 200 pixels at a ratio of 1.5 become 133 high.
      const box = { x: 0, y: 0, width, height: Math.round(width / picture.ratio) };
      return paintImage({ ...box, scale: 1, marks: [pictureMark(id, box)], format });
    },
  };
}
