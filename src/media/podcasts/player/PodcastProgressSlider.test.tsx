/*
 * Checks that a drag on the progress slider wins over the running episode until the finger leaves.
 * Colours and device type are mocked, so the slider renders without a store.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { PodcastProgressSlider } from './PodcastProgressSlider';

jest.mock('@/ui/look/listingColors', () => ({
  useListingLabelColor: () => '#000',
  useListingLightLabelColor: () => '#888',
}));
jest.mock('@/ui/device/useDeviceType', () => ({ useDeviceType: () => 'phone' }));

it('stays with the finger while the episode goes on', () => {
  const seekTo = jest.fn();
  const draw = (position: number) => (
    <PodcastProgressSlider place={{ position, duration: 100, seekTo, seekBy: () => {} }} />
  );
  const { rerender } = render(draw(10));
  const slider = screen.getByRole('slider');
  // The text joins the elapsed and the remaining time: 50 of 100 seconds reads 00:50-00:50, the
  // dash being the minus sign.
  const shown = () => [slider.getAttribute('aria-valuenow'), document.body.textContent];
  // Without a layout the slider is one point wide.
  const touch = (name: 'touchStart' | 'touchMove' | 'touchEnd' | 'touchCancel', pageX: number) => {
    const finger = { identifier: 1, target: slider, pageX };
    // As in real touch events, a lifted finger is missing from touches and stands in
    // changedTouches alone.
    const touches = name === 'touchStart' || name === 'touchMove' ? [finger] : [];
    fireEvent[name](slider, { touches, changedTouches: [finger] });
  };
  // A cancelled touch must let go and seek just as a lifted one does.
  for (const end of ['touchEnd', 'touchCancel'] as const) {
    rerender(draw(10));
    touch('touchStart', 0.1);
    touch('touchMove', 0.5);
    // The episode moves on to 11 during the drag, yet 50 must stay.
    rerender(draw(11));
    expect(shown()).toEqual(['50', '00:50-00:50']);
    touch(end, 0.5);
    expect(seekTo).toHaveBeenLastCalledWith(50);
    rerender(draw(51));
    expect(shown()).toEqual(['51', '00:51-00:49']);
  }
});
