import { planIssue } from './issue';
import type { Town } from './region';
import type { Story } from './story';
import type { Edition, Found } from './types';

/** A story as it is told of one town. */
type Telling = { story: string; text: string };

/** What differs from issue to issue can't be found: such a gap must not join the words around it. */
const GAP = '|';

/** Finds words in the stories of ten years without writing a single issue. */
export class WordIndex {
  private readonly tellings = new Map<Town, Map<Story, Telling>>();
  /** Of each issue that was searched, in the order of its articles. */
  private readonly issues = new Map<string, Telling[]>();
  private last: { word: string; found: Map<Telling, boolean> } = { word: '', found: new Map() };

  find(edition: Edition, number: number, word: string): Found[] {
    const wanted = word.toLowerCase().trim();
    if (!wanted) return [];
    if (this.last.word !== wanted) this.last = { word: wanted, found: new Map() };
    const { found } = this.last;
    const holdsWord = (telling: Telling) => {
      let answer = found.get(telling);
      if (answer === undefined) {
        answer = telling.text.includes(wanted);
        found.set(telling, answer);
      }
      return answer;
    };
    return this.list(edition, number).flatMap((telling, place) =>
      holdsWord(telling) ? { place, story: telling.story } : [],
    );
  }

  private list(edition: Edition, number: number): Telling[] {
    const key = `${edition.id}${number}`;
    let list = this.issues.get(key);
    if (!list) {
      list = planIssue(edition, number).flatMap(({ panes, town }) =>
        panes.flatMap(({ story }) => (story ? this.tell(story, town) : [])),
      );
      this.issues.set(key, list);
    }
    return list;
  }

  private tell(story: Story, town: Town): Telling {
    let ofTown = this.tellings.get(town);
    if (!ofTown) {
      ofTown = new Map();
      this.tellings.set(town, ofTown);
    }
    let telling = ofTown.get(story);
    if (!telling) {
      const names: Record<string, string> = { ort: town.name, fluss: town.river, club: town.club, mayor: town.mayor };
      const text = [story.title, story.teaser, story.text.trim()]
        .join('\n')
        .replace(/\[[^\]]+\]/g, GAP)
        .replace(/\{([^}]+)\}/g, (_, name: string) => names[name] ?? GAP);
      telling = { story: story.title, text: text.toLowerCase() };
      ofTown.set(story, telling);
    }
    return telling;
  }
}
