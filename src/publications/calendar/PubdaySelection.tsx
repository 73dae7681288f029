/*
 * Lets the reader pick an issue day from a month, either directly or by way of its cover. With the
 * preview, a tap just remembers the day; its entry is looked up in the month's list, and the issue
 * found there goes to DayCover, whose press makes the choice. A long press, or a tap without the
 * preview, chooses at once. The cover hands back its own issue's day, so what is chosen is what is
 * seen, even after the month was changed.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import type { RangeCalendar } from '@/config/formats/cells/filterCalendar';
import { getConfigBackgroundColor } from '@/config/look/colors';
import { applog } from '@/foundation/log/applog';
import { PressShield } from '@/ui/kit/PressShield';
import { modalTestID } from '@/ui/kit/testIds';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';
import { useDefaultColors } from '@/ui/look/useDefaultColors';
import { DayCover } from './DayCover';
import type { CalendarDayEntry } from './dayEntry';
import { MonthView } from './MonthView';
import type { IssueDays } from './useIssueDays';

const log = applog.extend('PubdaySelection');

type Props = {
  config: RangeCalendar | undefined;
  /** A tap shows a day's cover, from which the day is chosen. Otherwise the tap chooses. */
  showPreview: boolean;
  /**
   * Spread into MonthView as it is, so it also has to bring the `mindate` that is required there.
   */
  issueDays: IssueDays;
  selectedDate: string | undefined;
  onChoose: (day: string) => void;
};

const MONTH_WIDTH = 400;
/** In a low window the cover stands beside the month. */
const LOW = 500;

/** A month in which the reader chooses an issue day. */
export function PubdaySelection(props: Props) {
  const { config, showPreview, selectedDate, issueDays, onChoose } = props;
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  const { bgndAreaColor } = useDefaultColors();
  const { width, height } = useWindowDimensions();
  // A window of 800 by 400 is horizontal: the month gets 360, and the cover (400 - 130) / 1.5 =
  // 180. One of 390 by 800 isn't: the month gets 374 and the cover below it 60% of that.
  const isHorizontal = height < LOW && width > height;
  const monthWidth = Math.min(width - 16, isHorizontal ? 360 : MONTH_WIDTH);

  const [tappedDay, setTappedDay] = useState<string>();
  const [last, setLast] = useState<CalendarDayEntry>();
  // Once a day was tapped it goes before `selectedDate`, even if that changes later.
  const day = tappedDay ?? selectedDate;
  const found = issueDays.publicationDayList.find(({ formatted }) => formatted === day);
  // Keeps the entry for when the list moves on to another month. The comparison stops the repeated
  // rendering that setting state here starts. An entry without an issue is kept too, and then no
  // cover is shown.
  if (found && found !== last) setLast(found);
  // The shown day may belong to another month by now.
  const issue = (found ?? last)?.issue;

  const select = (selected: string, isLong?: boolean) => {
    log.info(`selected publication date from calendar: ${selected}`);
    if (showPreview && !isLong) setTappedDay(selected);
    else onChoose(selected);
  };
  // The height limit is what makes the content scroll when month and cover don't fit into the
  // window.
  const look = {
    backgroundColor: getConfigBackgroundColor(customColors, config, scheme, bgndAreaColor),
    borderColor: scheme === 'dark' ? 'gray' : 'lightgray',
    maxHeight: height - 16,
  };
  return (
    <PressShield style={[styles.box, look]}>
      <ScrollView bounces={false} overScrollMode="never" {...modalTestID('calendar')}>
        <View style={isHorizontal && styles.row}>
          <View style={{ width: monthWidth }}>
            <MonthView config={config} {...issueDays} selectedDate={selectedDate} onSelectedDateChange={select} />
          </View>
          {showPreview && issue ? (
            <DayCover
              issue={issue}
              width={isHorizontal ? Math.min((height - 130) / 1.5, 200) : monthWidth * 0.6}
              heightFraction={isHorizontal ? 1 : 0.5}
              onChoose={() => onChoose(issue.publicationDay)}
            />
          ) : null}
        </View>
      </ScrollView>
    </PressShield>
  );
}

const styles = StyleSheet.create({
  box: { borderWidth: 1, borderRadius: 10, overflow: 'hidden' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 15, paddingRight: 15 },
});
