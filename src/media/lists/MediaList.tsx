/*
 * Reads a JSON list from a configured address and lays its entries out as tiles in a horizontal
 * strip. The hook useEntries does the reading and gives undefined until a result for the current
 * address is there; MediaList then chooses between an error and the strip. The strip measures
 * itself before it draws tiles, since each tile needs its height. The kind of tile is passed in,
 * so galleries and videos share this code.
 */
import { type ComponentType, useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useGeneralTimeout } from '@/config/accessors/configValue';
import type { MediaListConfig } from '@/config/formats/cells/mediaListCells';
import type { ContainerTitle } from '@/config/formats/shared';
import { fetchJsonFile } from '@/files/cachedFetch/fetchDocument';
import { isObject } from '@/foundation/deepMerge';
import { applicationNameForUserAgent } from '@/foundation/headers';
import type { Logger } from '@/foundation/log/applog';
import { GridError } from '@/grid/components/GridError';
import { TitledCell } from '@/grid/components/TitledCell';
import { useAppSelector } from '@/store/hooks';
import { useReachable } from '@/ui/device/useReachable';
import { ScrollButtons } from '@/ui/kit/ScrollButtons';
import { useMeasuredSize } from '@/ui/kit/useMeasuredSize';
import { useScrollPlace } from '@/ui/kit/useScrollPlace';
import type { ItemConfig } from './layoutTile';
import type { MediaListEntry, TileProps } from './MediaTile';

type Props = {
  config: MediaListConfig | undefined;
  title: ContainerTitle | undefined;
  /** What the list is called in messages. */
  kind: 'gallery' | 'youtube';
  log: Logger;
  Tile: ComponentType<TileProps>;
};

/**
 * The address is kept with its entries to tell a result for an earlier address from a current one.
 * Undefined entries mean the reading brought no content.
 */
type Reading = { url: string; entries: MediaListEntry[] | undefined };

/** The publisher's list, read once the app knows whether it is online. */
function useEntries(url: string | undefined, kind: Props['kind'], log: Logger): Reading | undefined {
  const timeout = useGeneralTimeout();
  const userAgent = useAppSelector((state) => state.session.userAgent);
  const isReachable = useReachable();
  // The effect depends on this and not on isReachable itself, so going offline or online later
  // does not read the list again.
  const isKnown = isReachable !== undefined;
  const [reading, setReading] = useState<Reading>();

  // As an effect event it sees the latest timeout, user agent and reachability, while a change in
  // any of them starts no new reading.
  const read = useEffectEvent(async (address: string, signal: AbortSignal) => {
    const appName = applicationNameForUserAgent(userAgent);
    const options = { timeout, appName, online: isReachable, verbose: true, expects: 'list' } as const;
    const { status, content, message } = await fetchJsonFile(address, options);
    // The signal is not passed to the fetch, which runs on; only its result is dropped after an
    // unmount or a change of address.
    if (signal.aborted) return;
    if (status === 'failed') log.error(`reading ${kind} json (1) ${address}: ${message}`);
    // Entries that are not objects are dropped. An empty list stays an empty array and shows an
    // empty strip, whereas missing content gives undefined and leads to the error message.
    setReading({ url: address, entries: content?.filter(isObject) });
  });
  useEffect(() => {
    if (!url || !isKnown) return;
    const leaving = new AbortController();
    void read(url, leaving.signal);
    return () => leaving.abort();
  }, [url, isKnown]);

  // Right after a change of address the state still holds the old list. It is hidden here until
  // the new one arrives.
  return reading?.url === url ? reading : undefined;
}

/** Galleries or videos side by side. */
export function MediaList({ config, title, kind, log, Tile }: Props) {
  // Called before the check for a missing address because hooks may not follow an early return;
  // the hook itself does nothing without one.
  const reading = useEntries(config?.listUrl, kind, log);
  if (!config?.listUrl) {
    return <GridError message={`missing listUrl parameter as input for ${kind} list description.`} />;
  }
  return (
    <TitledCell title={title}>
      {reading && !reading.entries ? (
        <GridError message={`could not read ${kind} description.`} />
      ) : (
        <Strip entries={reading?.entries ?? []} item={config.item} Tile={Tile} />
      )}
    </TitledCell>
  );
}

type StripProps = { entries: MediaListEntry[]; item: ItemConfig | undefined; Tile: Props['Tile'] };

/**
 * Also drawn with no entries while the list is being read, so waiting looks like an empty strip
 * and not like an error.
 */
function Strip({ entries, item = {}, Tile }: StripProps) {
  const list = useRef<ScrollView>(null);
  const { size, measured } = useMeasuredSize();
  const buttons = item.container?.scrollButtons;
  // Only an explicit true switches the scroll buttons on. The hook gives two sets of props, one
  // for the list and one for the buttons.
  const place = useScrollPlace(buttons?.enabled === true);
  return (
    <View {...measured} style={styles.fill}>
      {size ? (
        <>
          <ScrollView ref={list} horizontal nestedScrollEnabled overScrollMode="never" {...place.list}>
            {entries.map((entry, index) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: entries have no name of their own
              <Tile key={index} item={entry} config={item} height={size.height} />
            ))}
          </ScrollView>
          <ScrollButtons
            config={buttons}
            scrollView={list}
            scrollType="scrollview"
            contDims={size}
            {...place.buttons}
          />
        </>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
