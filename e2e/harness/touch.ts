import type { Page } from 'playwright-core';

type Point = [x: number, y: number];

/** Moves one finger (a swipe) or two (a pinch) from some points to others, as a real touch screen reports it. */
export async function touch(page: Page, from: Point[], to: Point[], steps = 12): Promise<void> {
  const session = await page.context().newCDPSession(page);
  const send = (type: 'touchStart' | 'touchMove' | 'touchEnd', points: Point[]) =>
    session.send('Input.dispatchTouchEvent', { type, touchPoints: points.map(([x, y], id) => ({ x, y, id })) });
  await send('touchStart', from);
  for (let step = 1; step <= steps; step++) {
    const between = from.map(([x, y], finger): Point => {
      const [endX, endY] = to[finger] ?? [x, y];
      return [x + ((endX - x) * step) / steps, y + ((endY - y) * step) / steps];
    });
    await send('touchMove', between);
    await page.waitForTimeout(16);
  }
  await send('touchEnd', []);
  await session.detach();
}
