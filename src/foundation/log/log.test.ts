/*
 * Runs the real loggers and log files together: lines are buffered, flushed and read back from the
 * stored file. One test checks what must stay out of the logs, the other which files the tidying
 * removes.
 */
import { utimesSync } from 'node:fs';
import { documents } from '@/platform/documents';
import { HttpError } from '@/platform/http/httpError';
import { applog } from './applog';
import { flushFileTransport, getLastLogfileAsString, listLogfiles, reorgLogfiles } from './logFiles';
import { printTimeUsedLog } from './printTimeUsedLog';

const logger = applog.extend('Test');

test('a ticket never reaches the log files, whatever its form', async () => {
  const url = 'https://example.org/a?alf_ticket=SECRET&x=1';
  logger.info(`loading ${url}`, { plakorticket: 'SECRET', url });
  logger.warn(new Error(`no answer from ${url}`), { cause: new Error('plakorticket: SECRET') });
  logger.console(`goto=${encodeURIComponent(url)}`, JSON.stringify(JSON.stringify({ plakorticket: 'SECRET' })));
  // Commas, braces and single quotes don't end a ticket, so nothing behind them may show.
  logger.info(`loading https://example.org/a?alf_ticket=a,SECRET}b'SECRET&x=2`, { plakorticket: "a,SECRET}'SECRET" });
  // The last argument stands for an answer's body, which must not be logged.
  applog.error(new HttpError('status', 'Request failed', 403, 'reader 4711'));
  printTimeUsedLog(logger, { status: 200, headers: { 'content-length': '12345' } }, url, Date.now(), 'file');
  printTimeUsedLog(logger, { status: 200 }, url, Date.now());

  const text = await getLastLogfileAsString();
  expect(text).not.toContain('SECRET');
  expect(text).not.toContain('4711');
  expect(text).toContain('loading https://example.org/a?alf_ticket=***&x=1');
  expect(text).toContain('Request failed (status 403)');
  // `\D` accepts whichever thousands separator the locale puts into 12345.
  expect(text).toMatch(/downloadSize=12\D345 bytes, time used=[\d.]+ secs\. to file\n/);
  expect(text).toMatch(/downloadSize=\?, time used=[\d.]+ secs\.\n/);
});

test('removes old log files but never the one being written', async () => {
  const DAY = 24 * 60 * 60;
  const age = (path: string, days: number) =>
    utimesSync(path, Date.now() / 1000 - days * DAY, Date.now() / 1000 - days * DAY);
  logger.info('line');
  // The flush creates the current log file, so there is one to list.
  await flushFileTransport();
  const [current = ''] = await listLogfiles();
  for (const days of [2, 4]) {
    await documents.write(`${documents.root}logs/2020-0${days}.log`, 'old');
    age(`${documents.root}logs/2020-0${days}.log`, days);
  }
  // Older than both others, the current file stays only because it is being written.
  age(current, 9);
  // 0 counts as no number, so the limit is 3 days: the file of 2 days stays, that of 4 goes.
  await reorgLogfiles(0);
  expect(await listLogfiles()).toEqual([`${documents.root}logs/2020-02.log`, current]);
});
