/*
 * Lists the editions stored on the device and lets the reader open or delete them. The list is
 * read from the device when the screen comes on show, when the configured editions change and
 * after a deletion; until it and the size of the list area are known, a waiting view stands in its
 * place. Opening looks up the issue, files a load request and only then navigates to the reader.
 * Deleting asks first, removes the files and triggers a new read.
 */
import { useIsFocused } from '@react-navigation/native';
import { FlashList } from '@shopify/flash-list';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { DownloadedEditionsConfig } from '@/config/formats/cells/settingsScreens';
import { member } from '@/config/look/element';
import { locale } from '@/foundation/texts/locale';
import type { ScreenProps } from '@/navigation/routes';
import { showAlert } from '@/platform/alert';
import { readerRoute } from '@/publications/press/readerRoute';
import { removeStoredEdition } from '@/publications/removal/removeStoredEdition';
import { batch } from '@/store/batch';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setEditionHasToLoad } from '@/store/slices/editionlist';
import { addLoadEditionRequest } from '@/store/slices/loadEditionRequest';
import { useAppState } from '@/ui/device/AppStateProvider';
import { useReachable } from '@/ui/device/useReachable';
import { screenTestID } from '@/ui/kit/testIds';
import { useMeasuredSize } from '@/ui/kit/useMeasuredSize';
import { ViewWait } from '@/ui/kit/ViewWait';
import { Separator } from '../Separator';
import { StyledIcon } from '../StyledIcon';
import { StyledText } from '../StyledText';
import { textOf } from '../textOf';
import { useElementStyles } from '../useElementStyles';
import { useSettingsHeader } from '../useSettingsHeader';
import { askAlert } from './askAlert';
import { EditionRow } from './EditionRow';
import { findIssue } from './findIssue';
import { type LocalEditionEntry, readLocalEditions } from './readLocalEditions';

function EmptyList({ config }: { config: DownloadedEditionsConfig['empty'] | undefined }) {
  const look = useElementStyles();
  if (!config) return null;
  return (
    <View style={[styles.empty, look.spacing(config)]}>
      <StyledIcon icon={config.icon} />
      <StyledText element={config.title} />
      <StyledText element={config.info} />
    </View>
  );
}

/** The line between two rows; without widths of its own it is indented like the texts above it. */
function RowSeparator({ config }: { config: DownloadedEditionsConfig['separator'] | undefined }) {
  if (!config) return null;
  // The configured values come last and win over the defaults. With no left part configured, a
  // white piece 16 wide precedes the line.
  const left = { width: 16, backgroundColor: '#fff', ...config.left };
  // The width is set after the spread, so a right part that gives only a colour keeps that colour
  // and still gets the full width.
  const right = { backgroundColor: 'transparent', ...config.right, width: config.right?.width ?? '100%' } as const;
  return <Separator config={{ ...config, left, right }} />;
}

/** The editions that can be read without a network. */
export function DownloadedEditionsScreen({ navigation, route }: ScreenProps<'DownloadedEditionsScreen'>) {
  const row = route.params?.config;
  const config = (member(row, 'configDownloadedEditions') ?? {}) as Partial<DownloadedEditionsConfig>;
  const dispatch = useAppDispatch();
  const look = useElementStyles();
  // Any answer other than true counts as offline. findIssue then skips its request and turns to
  // the files on the device.
  const isOnline = useReachable() === true;
  const editions = useAppSelector(({ paperConfig }) => paperConfig.editions);
  // Measured on the inner view, so the spacing of the frame is already taken off the width that
  // the rows calculate with.
  const { size, measured } = useMeasuredSize();
  // Undefined means not read yet and shows the waiting view; an empty array is a finished read and
  // shows the configured text for an empty list.
  const [entries, setEntries] = useState<LocalEditionEntry[]>();
  // The number itself has no meaning. Its change makes the effect below run again.
  const [reads, setReads] = useState(0);
  useSettingsHeader(navigation, textOf(member(row, 'label')));

  // Editions come and go while the reader is elsewhere, and the clean-up takes old ones when the app is left.
  const isFocused = useIsFocused();
  const isOnShow = useAppState() === 'active' && isFocused;
  // biome-ignore lint/correctness/useExhaustiveDependencies: read again after each deletion
  useEffect(() => {
    // While the screen is hidden, nothing is read and the previous entries stay. They are still
    // there on return until the new read replaces them.
    if (!isOnShow) return;
    // Reads can overlap, for instance after two quick deletions. The clean-up marks the older one,
    // so its late answer can't overwrite the newer list.
    let isOver = false;
    void readLocalEditions(editions).then((list) => {
      if (!isOver) setEntries(list);
    });
    return () => {
      isOver = true;
    };
  }, [isOnShow, editions, reads]);

  const open = async ({ edition, publicationDay }: LocalEditionEntry) => {
    // The entry carries only the name of its edition, while the lookup needs the whole definition.
    // If the configuration has lost it since the read, the reader gets the same message as for an
    // issue that can't be found.
    const definition = editions.find(({ name }) => name === edition);
    const issue = definition && (await dispatch(findIssue(definition, publicationDay, isOnline)));
    if (!issue) {
      void showAlert(locale('global.readingerrortitle'), locale('publications.notavailable'));
      return;
    }
    // Both changes are dispatched before the navigation, so the next screen finds the request and
    // the mark in the store when it mounts.
    batch(() => {
      dispatch(addLoadEditionRequest(issue));
      dispatch(setEditionHasToLoad(publicationDay, issue.name, issue.uuid, true));
    });
    const { name, params } = readerRoute(issue, definition, publicationDay);
    navigation.navigate(name, params);
  };
  const remove = async ({ edition, publicationDay }: LocalEditionEntry) => {
    // Without a configured question askAlert answers true, and the edition is removed at once.
    if (!(await askAlert(config.item?.alert))) return;
    await dispatch(removeStoredEdition(publicationDay, edition));
    // Must follow the awaited removal, or the new read could still find the edition. The updater
    // form counts correctly even when two removals end close together.
    setReads((count) => count + 1);
  };

  const { frame, item, separator, info } = config;
  // Shared by the separators and the footer; with the same 9999 default as in EditionRow they line
  // up with the rows. On ordinary screens that default is no limit at all.
  const maxWidth = item?.maxWidth ?? 9999;
  return (
    <View
      style={[styles.screen, look.spacing(frame), { backgroundColor: look.background(frame) }]}
      {...screenTestID('downloaded_editions')}
    >
      <View {...measured} style={styles.screen}>
        {entries && size ? (
          <FlashList
            data={entries}
            keyExtractor={({ publicationDay, edition }) => `${publicationDay} ${edition}`}
            nestedScrollEnabled
            overScrollMode="never"
            renderItem={({ item: entry }) => (
              <EditionRow
                entry={entry}
                config={item}
                width={size.width}
                isFirst={entry.index === 0}
                isLast={entry.index === entries.length - 1}
                onOpen={() => void open(entry)}
                onDelete={() => void remove(entry)}
              />
            )}
            ItemSeparatorComponent={() => (
              <View style={[styles.centred, { maxWidth }]}>
                <RowSeparator config={separator} />
              </View>
            )}
            ListEmptyComponent={<EmptyList config={config.empty} />}
            ListFooterComponent={<StyledText element={info} style={[styles.centred, { maxWidth }]} />}
          />
        ) : (
          <ViewWait />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  centred: { width: '100%', alignSelf: 'center' },
  empty: { alignItems: 'center' },
});
