/** What would be on the screens now, with the ways to touch it. */
type Shown = {
  tabs: string[];
  home?: { edition: string; day: string; press(): void };
  reader?: {
    edition: string;
    day: string;
    /** One, or two side by side; none while they aren't known. */
    pages: string[];
    /** The pages lie on the device. */
    isReadable: boolean;
    turn(step: number): void;
  };
};

export const shown: Shown = { tabs: [] };
