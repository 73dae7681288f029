/*
 * Turns a search request into a block of 30 numbered places, filled with hits from the archive and
 * adverts between them. The offset in the request counts places, adverts included, so it is
 * converted to a count of articles before the archive is asked. This rests on isAdvert and
 * advertsBefore, which must agree on where the adverts stand.
 */
import { type Hit, searchArchive } from '../archiveSearch';
import type { Newsroom, NumberedEdition } from '../newsroom';

const BLOCK = 30;
/** Every so many layers, one is an advert. */
const ADVERT_EVERY = 20;

const isAdvert = (layer: number) => layer % ADVERT_EVERY === ADVERT_EVERY - 1;
/**
 * Places 19, 39 and 59 are adverts, so none lies before place 19 and one before place 20.
 */
const advertsBefore = (layer: number) => Math.floor(layer / ADVERT_EVERY);

function articleLayer({ id, article, issue, excerpt }: Hit, origin: string) {
  const [picture] = article.pictures;
  return {
    id: Number(id),
    type: 'article',
    subheading: article.kicker,
    article: {
      id: Number(id),
      mainUrl: `${origin}/fcms/artikel/${id}`,
      title: article.title,
      leadtext: excerpt,
      teaser: article.teaser,
      subheading: article.kicker,
      ressortName: article.section,
      publicationDay: issue.day,
      editDate: issue.modified.toISOString(),
      ...(picture && {
        previewPicture: {
          id: picture.id,
          url: `${origin}/fcms/bilder/${encodeURIComponent(picture.id)}.jpg`,
          type: 'image/jpeg',
        },
      }),
    },
  };
}

/** A block of hits, which are layers of pages: mostly articles, some adverts. */
export function fcmsHits(
  newsroom: Newsroom,
  { origin, searchParams: query }: URL,
  editions: NumberedEdition[],
  from: string,
  to: string,
) {
  const first = Math.max(Number(query.get('fs-bereich-offset') ?? 0), 0);
  const places = Array.from({ length: BLOCK }, (_, index) => first + index);
  // A block from place 30 ends at 59 and holds two adverts: 28 articles are asked for, from offset
  // 30 - 1 = 29, right after the 29 of the first block.
  const limit = places.filter((place) => !isAdvert(place)).length;
  const articles = searchArchive(newsroom, {
    word: query.get('fs-term') ?? '',
    editions,
    from,
    to,
    offset: first - advertsBefore(first),
    limit,
  }).hits;
  const layerList: object[] = [];
  // Has to be known before the loop empties the list. A short block stops after its last article;
  // a full one runs on, so that an advert at its end is kept.
  const isLast = articles.length < limit;
  for (const place of places) {
    if (isLast && articles.length === 0) break;
    const hit = isAdvert(place) ? undefined : articles.shift();
    layerList.push(
      hit
        ? articleLayer(hit, origin)
        : { id: place, type: 'externalurl', external: { mainUrl: 'https://example.org/' } },
    );
  }
  return { layerList };
}
