/*
 * Checks at which widths a table is wrapped in a `ScrollView` that takes part in nested scrolling.
 */
import { render, screen } from '@testing-library/react-native';
import { ScrollView, Text } from 'react-native';
import { HtmlTable } from './HtmlTable';

it.each([
  ['the swipes over a wide table', 200, [true]],
  ['none over one that fits', 600, []],
])('takes %s from the pager of the articles', (_case, width, expected) => {
  // Four columns of 5.5 times the text size 16 need 352, more than 200 and less than 600.
  const row = ['a', 'b', 'c', 'd'].map(() => ({ isHead: false, blocks: [], columns: 1, rows: 1 }));
  render(<HtmlTable rows={[row]} textSize={16} width={width} draw={() => <Text>Zelle</Text>} />);
  // Android's pagers look for this when a finger comes down.
  expect(screen.UNSAFE_queryAllByType(ScrollView).map(({ props }) => props.nestedScrollEnabled)).toEqual(expected);
});
