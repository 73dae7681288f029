import { StyleSheet } from 'react-native';
import { useConfig } from '@/config/accessors/configValue';
import type { RangeCalendar } from '@/config/formats/cells/filterCalendar';
import { applog } from '@/foundation/log/applog';
import { useToday } from '@/ui/device/useToday';
import { PressShield } from '@/ui/kit/PressShield';
import { readFirstDay } from './calendarDays';
import { MonthView } from './MonthView';
import type { IssueDays } from './useIssueDays';

const log = applog.extend('PubdayRangeSelection');

type Props = {
  config: RangeCalendar | undefined;
  /** The days to choose from; without them all are, from the first one of the archive. */
  issueDays?: IssueDays;
  startDate?: string;
  endDate?: string;
  /** The first of the two days is chosen. */
  onRangeBegin?: (day: string) => void;
  /** The earlier day comes first, whichever was tapped first. */
  onSelectedRangeChange: (range: { startDate: string; endDate: string }) => void;
};

/** A month in which two taps choose a range of days. */
export function PubdayRangeSelection(props: Props) {
  const { config, issueDays, startDate, endDate, onRangeBegin, onSelectedRangeChange } = props;
  const firstDay = readFirstDay(useConfig('epaper.archiveMinDate'), useToday());
  return (
    <PressShield style={styles.frame}>
      <MonthView
        config={config}
        mindate={firstDay}
        {...issueDays}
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
