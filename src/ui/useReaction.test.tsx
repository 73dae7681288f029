/*
 * Renders a component three times to show that a reaction runs only when an input has changed, and
 * then sees the other props of that render too.
 */
import { render } from '@testing-library/react';
import { memo } from 'react';
import { useReaction } from './useReaction';

type Props = { input: number; other: string; note: (text: string) => void };

function Plain({ input, other, note }: Props) {
  useReaction('note both', [input], () => note(`${input} ${other}`));
  return null;
}

it.each([
  ['a component', Plain],
  ['one that React keeps', memo(Plain)],
])('sees the latest values in %s', (_case, Component) => {
  const seen: string[] = [];
  const note = (text: string) => void seen.push(text);
  const { rerender } = render(<Component input={1} other="a" note={note} />);
  rerender(<Component input={1} other="b" note={note} />);
  rerender(<Component input={2} other="c" note={note} />);
  // The second render changes no input, so "1 b" is missing.
  expect(seen).toEqual(['1 a', '2 c']);
});
