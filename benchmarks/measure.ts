import type { Page } from 'playwright-core';

export const median = (values: number[]) =>
  [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)] ?? Number.NaN;

/** Prints a result with its limit. One beyond it makes the command fail. */
export function report(name: string, value: number, allowed: number): void {
  const isGood = value <= allowed;
  console.log(`${name}: ${value.toFixed(2)}, allowed ${allowed} (${isGood ? 'good' : 'TOO MUCH'})`);
  if (!isGood) process.exitCode = 1;
}

/** Milliseconds of processor time that some work, and what follows from it, takes on a page's main thread. */
export async function timeBusy(page: Page, work: () => Promise<void>): Promise<number> {
  const client = await page.context().newCDPSession(page);
  await client.send('Performance.enable', { timeDomain: 'threadTicks' });
  const read = async () => {
    const { metrics } = await client.send('Performance.getMetrics');
    return (metrics.find(({ name }) => name === 'TaskDuration')?.value ?? Number.NaN) * 1000;
  };
  const before = await read();
  await work();
  const time = (await read()) - before;
  await client.detach();
  return time;
}
