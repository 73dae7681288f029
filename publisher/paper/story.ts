import type { SceneName } from './draw/scenes/allScenes';

/**
 * A story as it lies in the drawer. `{…}` is filled in (see `write.ts`), `[a|b]` offers a choice; paragraphs are
 * separated by line ends.
 */
export type Story = {
  kicker: string;
  /** Where it happened, when not at home. */
  place?: string;
  title: string;
  teaser: string;
  text: string;
  scene: SceneName;
  caption: string;
  /** Months in which the story makes sense, 1 is January. */
  months?: number[];
  /** False for puzzles, tables and the like, which nobody signs. */
  signed?: boolean;
};
