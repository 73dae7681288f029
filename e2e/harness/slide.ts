import assert from 'node:assert/strict';
import type { Locator } from 'playwright-core';

/** Puts the thumb of a slider at a share of its way. */
export async function slide(slider: Locator, share: number): Promise<void> {
  // A new slider has no width for a moment, and its panel may still be moving.
  await slider.tap({ trial: true });
  const box = await slider.boundingBox();
  assert.ok(box);
  await slider.tap({ position: { x: 1 + (box.width - 2) * share, y: box.height / 2 } });
}
