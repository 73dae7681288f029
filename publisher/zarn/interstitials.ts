/*
 * Chooses an advert for an issue, describes it to the app and delivers its drawings. interstitials
 * lists the motifs with their addresses; the app asks for one of these, and motif checks the parts
 * of the address and has drawAdvert make the file. Both read the same table of adverts and sizes,
 * so a new size shows up in the list and can be drawn without further changes.
 */
import type { PublishedIssue } from '../newsroom';
import type { PressFiles } from '../pressFiles';
import { type Advert, adverts, drawAdvert, motifSizes } from './adverts';

/** Saturday's advert is bound in as a page of its own, the others come up between pages. */
const isBoundIn = (day: string) => new Date(`${day}T00:00:00Z`).getUTCDay() === 6;

/**
 * Two digits of the issue's id choose the advert, so an issue gets the same one on each request:
 * 14 % 3 = 2 gives the third. If the characters aren't a number, the index is NaN and there is no
 * advert.
 */
function advertOf(issue: PublishedIssue): Advert | undefined {
  return adverts[Number(issue.id.slice(6, 8)) % adverts.length];
}

export function interstitials(issue: PublishedIssue, origin: string) {
  const advert = advertOf(issue);
  // The advert goes behind page 3, so an issue with fewer than four pages, where nothing would
  // follow it, gets none.
  if (!advert || issue.pages.length < 4) return [];
  const showAsInlay = isBoundIn(issue.day);
  const types = showAsInlay
    ? ['desktop_portrait', 'pdf']
    : Object.keys(motifSizes).filter((type) => !type.startsWith('desktop'));
  return [
    {
      adid: `${advert.id}-${issue.id}`,
      edition: issue.edition.id,
      pubday: issue.day,
      title: advert.title,
      page: 3,
      position: 'behind',
      landing: `${origin}/konto/${advert.page}`,
      showAsInlay,
      lastModified: issue.modified.toISOString(),
      motivList: types.map((type) => {
        const fileName = type === 'pdf' ? 'pdf.pdf' : `${type}.jpg`;
        return { type, fileName, url: `${origin}/konto/motive/${issue.id}/${advert.number}/${fileName}` };
      }),
    },
  ];
}

export function motif(files: PressFiles, issue: PublishedIssue, number: string, type: string, format: string) {
  const advert = adverts.find((candidate) => String(candidate.number) === number);
  // Type and format have to fit together: "pdf" goes only with pdf, a size from motifSizes only
  // with jpg. Anything else gives undefined.
  const isKnown = (type === 'pdf' && format === 'pdf') || (type in motifSizes && format === 'jpg');
  if (!advert || !isKnown) return undefined;
  return files.made(issue, `advert-${number}-${type}.${format}`, () => drawAdvert(advert, type));
}
