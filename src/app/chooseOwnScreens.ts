import type { ConfigValue } from '@/config/formats/configPath';
import type { OverlayConfig } from '@/config/formats/remoteConfig/files';
import { firstOfEach } from '@/foundation/firstOfEach';

type GridScreens = ConfigValue<'gridscreens'>;
type Named<Entry> = Entry & { name: string };

/**
 * The screens that the publisher adds to the app's own. A name leads to one screen: the app's, else the first that the
 * configuration gives it to.
 */
export function chooseOwnScreens(
  gridscreens: GridScreens = [],
  overlays: OverlayConfig[] = [],
  builtIn: readonly string[],
) {
  const isFree = <Entry extends { name?: string }>(entry: Entry): entry is Named<Entry> =>
    Boolean(entry.name) && !builtIn.includes(entry.name ?? '');
  const gridScreens = firstOfEach(
    gridscreens.map((screen, index) => ({ ...screen, index })),
    ({ name }) => name,
  ).filter(isFree);
  const taken = new Set(gridScreens.map(({ name }) => name));
  const free = firstOfEach(overlays, ({ name }) => name).filter(isFree);
  return { gridScreens, overlays: free.filter(({ name }) => !taken.has(name)) };
}
