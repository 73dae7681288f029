export const median = (values: number[]) =>
  [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)] ?? Number.NaN;

/** Prints a result with its limit. One beyond it makes the command fail. */
export function report(name: string, value: number, allowed: number): void {
  const isGood = value <= allowed;
  console.log(`${name}: ${value.toFixed(2)}, allowed ${allowed} (${isGood ? 'good' : 'TOO LONG'})`);
  if (!isGood) process.exitCode = 1;
}
