import type { Newsroom, NumberedEdition, PublishedArticle, PublishedIssue } from './newsroom';
import type { Article } from './paper/types';

type Search = {
  word: string;
  editions: NumberedEdition[];
  /** Both days included. */
  from: string;
  to: string;
  /** Of the first hit wanted, from 0. */
  offset: number;
  limit: number;
};

export type Hit = PublishedArticle & { issue: PublishedIssue; excerpt: string };

const LONGEST_EXCERPT = 160;

/** The sentence that holds the word, where the title and the teaser don't. */
function excerptOf({ title, teaser, paragraphs }: Article, word: string): string {
  const holdsWord = (text: string) => text.toLowerCase().includes(word.toLowerCase());
  if (holdsWord(title) || holdsWord(teaser)) return teaser;
  const sentences = paragraphs.flatMap((paragraph) => paragraph.split(/(?<=[.!?]) /));
  const sentence = sentences.find(holdsWord) ?? teaser;
  const start = sentence.toLowerCase().indexOf(word.toLowerCase()) > LONGEST_EXCERPT / 2 ? '… ' : '';
  return start ? start + sentence.slice(sentence.toLowerCase().indexOf(word.toLowerCase())) : sentence;
}

/**
 * Articles that hold the word, newest first. What several editions print on a day is found once. Only the issues of the
 * wanted hits are written.
 */
export function searchArchive(newsroom: Newsroom, { word, editions, from, to, offset, limit }: Search) {
  const days = editions.flatMap((edition) => newsroom.days(edition, from, to).map((day) => ({ edition, day })));
  days.sort((a, b) => b.day.localeCompare(a.day));
  const hits: Hit[] = [];
  let total = 0;
  let printed = { day: '', stories: new Set<string>() };
  for (const { edition, day } of days) {
    if (printed.day !== day) printed = { day, stories: new Set() };
    const { stories } = printed;
    const found = newsroom.paper.find(edition.id, day, word).filter(({ story }) => !stories.has(story));
    for (const { story } of found) stories.add(story);
    const first = Math.max(offset - total, 0);
    const wanted = found.slice(first, first + limit - hits.length);
    total += found.length;
    const issue = wanted.length > 0 ? newsroom.issue(edition, day) : undefined;
    for (const { place } of issue ? wanted : []) {
      const article = issue?.articles[place];
      if (issue && article) hits.push({ ...article, issue, excerpt: excerptOf(article.article, word) });
    }
  }
  return { total, hits };
}
