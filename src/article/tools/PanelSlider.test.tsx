/*
 * Checks with real clicks that a slider doesn't let its own press close the modal around it.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { DismissibleModal } from '@/ui/kit/DismissibleModal';
import { PanelSlider } from './PanelSlider';

test('a press on the slider leaves its panel open, one beside it doesn’t', () => {
  const onDismiss = jest.fn();
  render(
    <DismissibleModal visible onDismiss={onDismiss}>
      <PanelSlider accessibilityLabel="Größe" value={100} />
    </DismissibleModal>,
  );
  const slider = screen.getByLabelText('Größe');
  fireEvent.click(slider);
  expect(onDismiss).not.toHaveBeenCalled();
  let panel: HTMLElement | null = slider;
  // Climbs from the slider to the root and clicks every element on the way until one closes the
  // modal, so the test needn't know which one that is.
  while (panel && onDismiss.mock.calls.length === 0) {
    fireEvent.click(panel);
    panel = panel.parentElement;
  }
  expect(onDismiss).toHaveBeenCalledTimes(1);
});
