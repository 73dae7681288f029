/*
 * Shows a page of twelve years to choose from. The page on show is state of its own, so the arrows
 * turn pages without choosing anything; a year is reported only when it is tapped in the grid.
 */
import { type ReactNode, useState } from 'react';
import { Text } from 'react-native';
import { locale } from '@/foundation/texts/locale';
import { ChoiceGrid } from './ChoiceGrid';
import type { PickerStyles } from './makeStylesFromConfig';
import { type Bounds, isWithin, yearsAround } from './months';
import { PickerHeader } from './PickerHeader';

type Props = {
  look: PickerStyles;
  icons: { previous: ReactNode; next: ReactNode };
  /** Years. */
  bounds: Bounds;
  year: string;
  onChoose: (year: string) => void;
};

/** Some years at once, with arrows to the others. */
export function YearChooser({ look, icons, bounds, year, onChoose }: Props) {
  const [shown, setShown] = useState(Number(year));
  const years = yearsAround(shown, Number(bounds.last)).map(String);
  // Steps count from the first year of the page. With 2016 to 2027 on show, -1 leads to 2015 and
  // so to the page from 2004, while 12 leads to 2028, which gets no arrow if 2027 is the last.
  const step = (count: number) => {
    const target = Number(years[0]) + count;
    return isWithin(String(target), bounds) ? () => setShown(target) : undefined;
  };
  return (
    <>
      <PickerHeader icons={icons} onPrevious={step(-1)} onNext={step(years.length)}>
        <Text style={look.yearHeaderMainText}>{locale('calendar.yearTitle')}</Text>
      </PickerHeader>
      <ChoiceGrid
        look={look}
        chosen={year}
        choices={years.map((value) => ({ value, text: value, isDisabled: !isWithin(value, bounds) }))}
        onChoose={onChoose}
      />
    </>
  );
}
