import { StyleSheet } from 'react-native';
import { useConfig } from '@/config/accessors/configValue';
import type { RangeCalendar } from '@/config/formats/cells/filterCalendar';
import { applog } from '@/foundation/log/applog';
import { PressShield } from '@/ui/kit/PressShield';
import { readFirstDay } from './calendarDays';
import { MonthView } from './MonthView';

const log = applog.extend('PubdayRangeSelection');

type Props = {
  config: RangeCalendar | undefined;
  startDate?: string;
  endDate?: string;
  /** The first of the two days is chosen. */
  onRangeBegin?: (day: string) => void;
  /** The earlier day comes first, whichever was tapped first. */
  onSelectedRangeChange: (range: { startDate: string; endDate: string }) => void;
};

/** A month in which two taps choose a range of days. */
export function PubdayRangeSelection({ config, startDate, endDate, onRangeBegin, onSelectedRangeChange }: Props) {
  const mindate = readFirstDay(useConfig('epaper.archiveMinDate'));
  return (
    <PressShield style={styles.frame}>
      <MonthView
        config={config}
        mindate={mindate}
        selectedRange={{ start: startDate, end: endDate }}
        onRangeBegin={onRangeBegin}
        onSelectedRangeChange={(start, end) => {
          const range = { startDate: start, endDate: end };
          log.info(`selected publication range from calendar: ${JSON.stringify(range)}`);
          onSelectedRangeChange(range);
        }}
      />
    </PressShield>
  );
}

const styles = StyleSheet.create({ frame: { maxWidth: '100%' } });
