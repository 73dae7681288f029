import { HttpError } from '@/platform/http/httpError';

/** What may stand in an address belongs to the ticket: rather a word too much is hidden than half a ticket shown. */
const TICKET = /(alf_ticket|plakorticket)(=|%3D|\\?"\s*:\s*\\?"|\s*:\s*)((?!%26)[^&\s"\\#])+/gi;

/** Access tickets open editions, so none of them reaches a log, wherever it stands in a line. */
const maskTickets = (text: string) => text.replace(TICKET, '$1$2***');

function describeError(error: Error): string {
  // An answer's body may hold what the server knows of the reader.
  if (error instanceof HttpError) return error.status ? `${error.message} (status ${error.status})` : error.message;
  return error.message || error.name;
}

function describe(value: unknown): string {
  if (value instanceof Error) return describeError(value);
  if (typeof value !== 'object' || value === null) return String(value);
  try {
    return JSON.stringify(value, (_key, inner) => (inner instanceof Error ? describeError(inner) : inner));
  } catch {
    return String(value);
  }
}

export const toLogText = (values: unknown[]): string => maskTickets(values.map(describe).join(' '));
