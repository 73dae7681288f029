/*
 * Logs one line about a finished download, with its status, size, duration and, if given, its
 * target.
 */
import { type Logger, logColor } from './applog';

type Answer = { status: number | string; headers?: Record<string, string> };

export function printTimeUsedLog(
  logger: Logger,
  response: Answer,
  url: string,
  startTime: number,
  target?: string,
): void {
  // The header is looked up in two spellings; without it the empty text parses to NaN and the size
  // shows as "?".
  const length = Number.parseInt(
    response.headers?.['content-length'] ?? response.headers?.['Content-Length'] ?? '',
    10,
  );
  const size = Number.isNaN(length) ? '?' : `${length.toLocaleString()} bytes`;
  const seconds = (Date.now() - startTime) / 1000;
  logColor(
    logger,
    'violet',
    `loaded ${url}: status=${response.status}, downloadSize=${size}, time used=${seconds} secs.${target ? ` to ${target}` : ''}`,
  );
}
