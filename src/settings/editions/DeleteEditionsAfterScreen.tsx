/*
 * Builds a settings page from up to two sections, each shown only when its configuration is there.
 * One holds the chosen number of days in local state while the slider moves and dispatches it
 * once, on leaving. The other measures free and used space on opening, deletes everything after a
 * question and then measures again, so its figures follow what is really on the device.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useConfig } from '@/config/accessors/configValue';
import type { DeleteEditionsConfig } from '@/config/formats/cells/settingsScreens';
import { getJustifyStyles } from '@/config/look/arrangement';
import { member } from '@/config/look/element';
import { getFreeDiskSpace } from '@/foundation/folders/diskSpace';
import { formatBytes } from '@/foundation/formatBytes';
import { locale } from '@/foundation/texts/locale';
import type { ScreenProps } from '@/navigation/routes';
import { showAlert } from '@/platform/alert';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setArchivedDeleteDays } from '@/store/slices/settingsReducer';
import { Slider } from '@/ui/kit/Slider';
import { screenTestID } from '@/ui/kit/testIds';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { StyledButton } from '../StyledButton';
import { StyledText } from '../StyledText';
import { textOf } from '../textOf';
import { useElementStyles } from '../useElementStyles';
import { useOnLeave } from '../useOnLeave';
import { useSettingsHeader } from '../useSettingsHeader';
import { askAlert } from './askAlert';
import { deleteAllEditions } from './deleteAllEditions';
import { measureStoredEditions } from './measureStoredEditions';

/**
 * The configuration of one section without its undefined case, as the screen checks for that
 * before it renders the section.
 */
type Section<Name extends keyof DeleteEditionsConfig> = { config: NonNullable<DeleteEditionsConfig[Name]> };

const DEFAULT_MOST_DAYS = 31;

/** After how many days editions go by themselves; stored when the reader leaves. */
function DeleteAfter({ config }: Section<'deleteAfter'>) {
  const dispatch = useAppDispatch();
  const look = useElementStyles();
  const isDark = useAppColorScheme() === 'dark';
  // With || a configured 0 also falls back to 31, which keeps the maximum of the slider above its
  // minimum of 1.
  const mostDays = useConfig('general.removeMaxDays') || DEFAULT_MOST_DAYS;
  const stored = useAppSelector(({ settingsReducer }) => settingsReducer.archivedDeleteDays);
  // Frozen at the first render, as there is no setter. It is the value handed to the slider, which
  // therefore isn't fed its own changes, and the mark against which a change is measured on
  // leaving.
  const [start] = useState(stored ?? 1);
  const [days, setDays] = useState(start);
  // Nothing is dispatched without a net change: moving from 1 to 5 and back to 1 leaves the store
  // as it was. A reader who has no stored value and doesn't touch the slider still has none
  // afterwards.
  useOnLeave(() => {
    if (days !== start) dispatch(setArchivedDeleteDays(days));
  });
  const { frame, title, value, slider, info } = config;
  // The slider has bare colour values, while look.color reads the colour from an element, hence
  // the wrapping.
  const color = (element: unknown, fallback: string | undefined) => look.color({ color: element }, fallback);
  // Follows the slider while it moves, and also serves as its accessibility label; if it is empty,
  // the title takes that place.
  const label = textOf(value).replaceAll('%DAYS%', () => String(days));
  return (
    <View style={look.box(frame)}>
      <StyledText element={title} />
      {slider ? (
        <View style={styles.row}>
          <StyledText element={value} text={label} />
          <Slider
            style={styles.slider}
            accessibilityLabel={label || textOf(title)}
            minimumValue={1}
            maximumValue={mostDays}
            step={1}
            value={start}
            minimumTrackTintColor={color(slider.minTrackColor, isDark ? '#3f3f3f' : '#e0e0e0')}
            maximumTrackTintColor={color(slider.maxTrackColor, isDark ? '#5f5f5f' : '#c0c0c0')}
            thumbTintColor={slider.thumbColor === undefined ? undefined : color(slider.thumbColor, undefined)}
            onValueChange={setDays}
            onSlidingComplete={setDays}
          />
        </View>
      ) : null}
      <StyledText element={info} />
    </View>
  );
}

/** How much room the editions take, and a way to be rid of them all. */
function DeleteAll({ config }: Section<'deleteAll'>) {
  const dispatch = useAppDispatch();
  const look = useElementStyles();
  const editions = useAppSelector(({ paperConfig }) => paperConfig.editions);
  const [free, setFree] = useState<number>();
  const [used, setUsed] = useState<number>();

  // Each figure is set as soon as it is known, but the promise waits for both, so deleteAll can
  // rely on fresh numbers before it shows its message.
  const measure = () => Promise.all([getFreeDiskSpace().then(setFree), measureStoredEditions(editions).then(setUsed)]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: measured when the screen opens
  useEffect(() => void measure(), []);

  const deleteAll = async () => {
    // Both undefined (not measured yet) and 0 (nothing stored) end here, before any question is
    // asked. The button is dimmed for 0 only.
    if (!used || !(await askAlert(config.alert))) return;
    const isGone = await dispatch(deleteAllEditions());
    // Measured whether or not everything went, so that after a partial deletion the text shows
    // what is left. The message of success comes only if the folder was found empty.
    await measure();
    if (isGone) void showAlert(locale('global.info'), locale('settings.removedAllEditions'));
  };
  const { frame, title, button, info } = config;
  // Compared with undefined because 0 is a valid result: after a full deletion the text must still
  // appear.
  const isMeasured = free !== undefined && used !== undefined;
  return (
    <View style={look.box(frame)}>
      {title ? <StyledText element={title} style={getJustifyStyles(title)} /> : null}
      {button ? (
        <StyledButton config={button} isDimmed={used === 0} testId="delete_all" onPress={() => void deleteAll()} />
      ) : null}
      {isMeasured ? (
        <StyledText
          element={info}
          text={textOf(info)
            .replaceAll('%DISCSPACEAVAILABLE%', () => formatBytes(free, 1))
            .replaceAll('%DISCSPACEUSED%', () => formatBytes(used, 1))}
        />
      ) : null}
    </View>
  );
}

/** When and how editions leave the device. */
export function DeleteEditionsAfterScreen({ navigation, route }: ScreenProps<'DeleteEditionsAfterScreen'>) {
  // Without parameters or configuration the empty object below leaves a page with neither section.
  const row = route.params?.config;
  const { frame, deleteAfter, deleteAll } = (member(row, 'configDeleteEditions') ??
    {}) as Partial<DeleteEditionsConfig>;
  const look = useElementStyles();
  useSettingsHeader(navigation, textOf(member(row, 'label')));
  return (
    <ScrollView style={{ backgroundColor: look.background(frame) }} {...screenTestID('delete_editions')}>
      <View style={[styles.page, look.spacing(frame), { maxWidth: frame?.maxWidth ?? 9999 }]}>
        {deleteAfter ? <DeleteAfter config={deleteAfter} /> : null}
        {deleteAll ? <DeleteAll config={deleteAll} /> : null}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { width: '100%', alignSelf: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  slider: { flex: 1, height: 44 },
});
