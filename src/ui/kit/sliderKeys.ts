type Place = { value: number; minimumValue: number; maximumValue: number; step: number };

/** Where a key moves a slider to; nothing for other keys. */
export function moveByKey(key: string, { value, minimumValue, maximumValue, step }: Place): number | undefined {
  const range = maximumValue - minimumValue;
  const small = step || range / 100;
  const large = Math.max(2, Math.round(range / 10 / small)) * small;
  const targets: Record<string, number> = {
    ArrowLeft: value - small,
    ArrowDown: value - small,
    ArrowRight: value + small,
    ArrowUp: value + small,
    PageDown: value - large,
    PageUp: value + large,
    Home: minimumValue,
    End: maximumValue,
  };
  const target = targets[key];
  if (target === undefined) return undefined;
  const rounded = step ? Math.round(target / step) * step : target;
  // Sums of fractions are a little off.
  return Number(Math.min(Math.max(rounded, minimumValue), maximumValue).toFixed(6));
}
