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

type TraceEvent = { name: string; tid: number; tdur?: number };

/** The processor time of the longest task on the page's main thread, in milliseconds. */
export async function longestTask(page: Page, work: () => Promise<void>): Promise<number> {
  const client = await page.context().newCDPSession(page);
  await client.send('Tracing.start', { transferMode: 'ReturnAsStream', categories: 'devtools.timeline,toplevel' });
  await work();
  const ended = new Promise<{ stream?: string }>((done) => client.once('Tracing.tracingComplete', done));
  await client.send('Tracing.end');
  const { stream: handle = '' } = await ended;
  let text = '';
  for (let isOver = false; !isOver; ) {
    const { data, eof } = await client.send('IO.read', { handle });
    text += data;
    isOver = eof;
  }
  const { traceEvents }: { traceEvents: TraceEvent[] } = JSON.parse(text);
  const main = traceEvents.find(({ name }) => name === 'FunctionCall')?.tid;
  const tasks = traceEvents.filter(({ name, tid }) => tid === main && name.endsWith('RunTask'));
  return Math.max(...tasks.map(({ tdur = 0 }) => tdur / 1000));
}
