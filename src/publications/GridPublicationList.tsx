/*
 * Shows a range of the main edition's issues as a strip, below a title that can open the choice of
 * editions. The issues are picked from the publication list in the store; if that list doesn't
 * reach as far as the configured range, older issues are requested while the device is online. The
 * request only dispatches, and the strip follows from what the store holds afterwards.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { PublicationTile } from '@/config/formats/cells/publicationTile';
import { getMarginWithHeightStyles, getTextElementStyles } from '@/config/look/texts';
import { applog } from '@/foundation/log/applog';
import { GridError } from '@/grid/components/GridError';
import type { GridCellProps } from '@/grid/gridParts';
import { FocusRender } from '@/navigation/FocusRender';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setShowEditionSelection } from '@/store/slices/session';
import { useNetInfo } from '@/ui/device/NetInfoProvider';
import { PressArea } from '@/ui/kit/PressArea';
import { editionTestID } from '@/ui/kit/testIds';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';
import { useReaction } from '@/ui/useReaction';
import { checkPublicationList } from './lists/checkListConfig';
import { findIssues, hasMoreIssues } from './lists/findIssues';
import { IssueStrip } from './lists/IssueStrip';
import { loadOlderIssues } from './lists/loadOlderIssues';

const log = applog.extend('GridPublicationList');

/** The list's title, which leads to the choice of another edition. */
function EditionTitle({ config, title }: { config: NonNullable<PublicationTile['editiontitle']>; title?: string }) {
  const dispatch = useAppDispatch();
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  // With a single edition there is nothing to choose, so the title stays visible but can't be
  // pressed.
  const hasChoice = useAppSelector(({ paperConfig }) => paperConfig.editions.length > 1);
  const chooseEdition = () => {
    log.info('open edition selection list');
    // Only sets a flag in the session; the selection itself is not drawn here.
    dispatch(setShowEditionSelection(true));
  };
  return (
    <PressArea
      size={20}
      disabled={!hasChoice}
      onPress={chooseEdition}
      style={getMarginWithHeightStyles(config, 1)}
      {...editionTestID('title')}
    >
      <Text allowFontScaling={false} numberOfLines={1} style={getTextElementStyles(customColors, config, scheme)}>
        {title}
      </Text>
    </PressArea>
  );
}

/** The last issues of the main edition. */
export function GridPublicationList({ config, gridname, params }: GridCellProps) {
  const block = config.publicationListConfig;
  // Without configured elements both ends of the range are 0. The same values decide which issues
  // are shown and whether older ones are needed.
  const { from = 0, to = 0 } = block?.elements ?? {};
  const dispatch = useAppDispatch();
  // Stricter than a test for being offline: as long as reachability is unknown this is false, and
  // no older issues are requested.
  const isOnline = useNetInfo()?.isInternetReachable === true;
  const edition = useAppSelector(({ settingsReducer }) => settingsReducer.mainEdition);
  const publicationList = useAppSelector(({ paperData }) => paperData.editions.publicationList);
  const loadingError = useAppSelector(({ paperData }) => paperData.loadingError);
  // An empty list counts as unknown. It therefore shows no strip and doesn't set off a request for
  // older issues, which is meant to extend a list that is already there.
  const isListKnown = publicationList !== undefined && publicationList.length > 0;

  // A stored list may have been longer than the one that takes its place.
  const isShort = isListKnown && !hasMoreIssues(publicationList, edition?.name, to);
  useReaction('load older issues', [edition, to, isShort, isOnline], () => {
    // All three conditions have to hold: an edition to ask for, a known list that is too short,
    // and a network. Otherwise there is no request and nothing to clean up.
    if (!edition || !isShort || !isOnline) return undefined;
    // Each request has a controller of its own, so that the returned function aborts just the
    // request it belongs to.
    const leaving = new AbortController();
    void dispatch(loadOlderIssues(edition, to, leaving.signal));
    return () => leaving.abort();
  });

  // The configuration is checked before the loading error, so a faulty block is reported even when
  // loading has failed as well.
  const problem = checkPublicationList(block) ?? loadingError;
  // The test for a missing block also narrows its type, which the strip below relies on.
  if (problem || !block) return <GridError message={problem ?? ''} />;
  return (
    <FocusRender>
      <View style={styles.cell}>
        {config.editiontitle && edition ? <EditionTitle config={config.editiontitle} title={edition.title} /> : null}
        {edition && isListKnown ? (
          <IssueStrip
            config={block}
            issues={findIssues(publicationList, edition.name, from, to)}
            definition={edition}
            gridname={gridname}
            mainTitle={params.name}
          />
        ) : null}
      </View>
    </FocusRender>
  );
}

const styles = StyleSheet.create({ cell: { flex: 1 } });
