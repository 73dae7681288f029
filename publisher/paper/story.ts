import type { SceneName } from './draw/scenes';

/**
 * A story as it lies in the drawer. `{…}` is filled in (see `write.ts`), `[a|b]` offers a choice; paragraphs are
 * separated by line ends.
 */
export type Story = {
  kicker: string;
  title: string;
  teaser: string;
  text: string;
  scene: SceneName;
  caption: string;
  /** Months in which the story makes sense, 1 is January. */
  months?: number[];
};
