/*
 * Shows the selected period in a frame and opens a list of periods, in which a calendar can unfold
 * for a free range. An ordinary entry is handed to the parent at once. Picked days are first kept
 * as a draft and reach the parent only when the reader confirms them. The selection itself belongs
 * to the parent; the state here covers just the open list, the calendar and the draft.
 */
import { useState } from 'react';
import type { CalendarFilterConfig, TimePeriod } from '@/config/formats/cells/filterCalendar';
import { applog } from '@/foundation/log/applog';
import { locale } from '@/foundation/texts/locale';
import { useToday } from '@/ui/device/useToday';
import { TGButton } from '@/ui/kit/TGButton';
import { testID } from '@/ui/kit/testIds';
import { PubdayRangeSelection } from '../calendar/PubdayRangeSelection';
import { FilterChoice, FilterChoices } from './FilterChoices';
import { FilterFrame } from './FilterFrame';
import { isPeriodSelected, toCalendarPeriod, withRange } from './periods';

const log = applog.extend('CalendarTimePeriod');

type Props = {
  config: CalendarFilterConfig | undefined;
  /** Without one the reader has yet to choose. */
  selectedPeriod: TimePeriod | undefined;
  setPeriod: (period: TimePeriod) => void;
};

const ICON_SIZE = 14;

/** Names the selected period and offers the others, one of which may be any range of days. */
export function CalendarTimePeriod({ config, selectedPeriod, setPeriod }: Props) {
  const [isOpen, setOpen] = useState(false);
  const [isCalendarShown, setCalendarShown] = useState(false);
  /** Days that were picked but not taken yet. They stay until another period is selected. */
  const [draft, setDraft] = useState<{ period: TimePeriod; selected: TimePeriod | undefined }>();
  const today = useToday();
  // This has to come after the hooks, which must run in the same order on each render.
  if (!config) return null;

  const { periodList = [], modal } = config;
  // A draft counts only while the selection is the very object it was picked under. If the parent
  // selects something else, the draft lapses without being cleared.
  const picked = draft?.selected === selectedPeriod ? draft?.period : undefined;
  // The calendar shows the draft if there is one, and otherwise a period derived from the list,
  // the selection and today.
  const calendarPeriod = picked ?? toCalendarPeriod(periodList, selectedPeriod, today);

  const open = () => {
    // When a range is already selected, the calendar opens along with the list and starts from
    // that range, so an older draft is dropped.
    if (selectedPeriod?.calendar) {
      setDraft(undefined);
      setCalendarShown(true);
    }
    setOpen(true);
  };
  // The draft is left alone here, so days that were picked but not confirmed can turn up again at
  // the next opening.
  const close = () => {
    setOpen(false);
    setCalendarShown(false);
  };
  const takeRange = () => {
    // Without picked days, confirming only closes the list and the selection stays as it is.
    if (picked) setPeriod(picked);
    close();
  };
  // The calendar entry takes two presses: the first unfolds the calendar, the second confirms the
  // range just as the button in the footer does.
  const choose = (entry: TimePeriod) => {
    if (!entry.calendar) {
      setPeriod(entry);
      close();
    } else if (isCalendarShown) takeRange();
    else setCalendarShown(true);
  };
  const pickRange = ({ startDate, endDate }: { startDate: string; endDate: string }) => {
    // The start of a range arrives with the same day at both ends, so a first tap on 3 May already
    // makes a valid period of one day.
    const period = withRange(calendarPeriod, startDate, endDate);
    log.info(`picked period: ${JSON.stringify(period)}`);
    setDraft({ period, selected: selectedPeriod });
  };

  return (
    <>
      <FilterFrame
        config={config}
        text={selectedPeriod?.display ?? selectedPeriod?.label}
        iconSize={20}
        onPress={open}
        {...testID('dropdown_period')}
      />
      {isOpen ? (
        <FilterChoices
          config={modal}
          onDismiss={close}
          footer={
            isCalendarShown ? (
              <TGButton text={locale('calendar.selectPubday')} height={44} testId="period_select" onPress={takeRange} />
            ) : null
          }
        >
          {periodList.map((entry) => (
            <FilterChoice
              key={entry.label}
              config={modal}
              label={entry.label}
              isChosen={isPeriodSelected(entry, selectedPeriod, isCalendarShown)}
              iconSize={ICON_SIZE}
              onPress={() => choose(entry)}
            />
          ))}
          {isCalendarShown ? (
            <PubdayRangeSelection
              config={config.calendar}
              startDate={calendarPeriod.startDate}
              endDate={calendarPeriod.endDate}
              onRangeBegin={(day) => pickRange({ startDate: day, endDate: day })}
              onSelectedRangeChange={pickRange}
            />
          ) : null}
        </FilterChoices>
      ) : null}
    </>
  );
}
