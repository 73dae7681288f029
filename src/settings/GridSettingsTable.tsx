/*
 * Lays out the settings page of a grid cell: an optional title on top and the configured rows
 * scrolling beneath it. The config decides what appears, and `SettingsRows` draws the rows. As a
 * side effect of being shown, the table also fills in a missing preferred edition from the main
 * edition in the store.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { member } from '@/config/look/element';
import type { GridCellProps } from '@/grid/gridParts';
import { fillIn } from '@/store/fillIn';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setNewsStandDefEdition } from '@/store/slices/settingsReducer';
import { StyledIcon } from './StyledIcon';
import { SettingsRows } from './table/SettingsRows';
import { textOf } from './textOf';
import { useElementStyles } from './useElementStyles';

/** Until the reader prefers another one, push messages are about the main edition. */
function useDefaultNewsstandEdition(): void {
  const dispatch = useAppDispatch();
  const mainEdition = useAppSelector(({ settingsReducer }) => settingsReducer.mainEdition);
  // Selected as a boolean, so a switch from one preferred edition to another doesn't redraw the
  // table.
  const isMissing = useAppSelector(({ settingsReducer }) => !settingsReducer.newsStandDefEdition);
  useEffect(() => {
    // Waits until a main edition is known. Once the preference is stored, `isMissing` turns false
    // and the effect does nothing more, so a reader's own choice is not overwritten.
    if (isMissing && mainEdition) fillIn(() => dispatch(setNewsStandDefEdition(mainEdition)));
  }, [isMissing, mainEdition, dispatch]);
}

function ContainerTitle({ config }: { config: object }) {
  const look = useElementStyles();
  const icon = member(config, 'icon');
  // Takes the icon out of the layout, so the title stays centred whatever the icon's size. Missing
  // or non-numeric offsets become 0.
  const place = {
    position: 'absolute',
    left: Number(member(icon, 'left')) || 0,
    top: Number(member(icon, 'top')) || 0,
  } as const;
  return (
    <>
      <View style={[styles.title, look.spacing(config)]}>
        <Text role="heading" style={look.text(config)}>
          {textOf(config)}
        </Text>
      </View>
      <StyledIcon icon={icon} size={20} color="transparent" style={place} />
    </>
  );
}

/** The reader's settings, as the publisher has arranged them. */
export function GridSettingsTable({ config }: GridCellProps) {
  // A cell without `settingsConfig` still renders, with no title and with `elements` undefined.
  const { frame, containerTitle, elements } = config.settingsConfig ?? {};
  const look = useElementStyles();
  useDefaultNewsstandEdition();
  return (
    <View style={[styles.fill, { backgroundColor: look.background(frame, '#fff') }]}>
      {containerTitle ? <ContainerTitle config={containerTitle} /> : null}
      <ScrollView
        style={styles.fill}
        contentContainerStyle={look.spacing(frame)}
        overScrollMode="never"
        showsVerticalScrollIndicator={false}
      >
        <SettingsRows elements={elements} />
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  title: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
});
