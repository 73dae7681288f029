/*
 * Keeps a limited record of requests in memory. Each request becomes an entry with certain query
 * values and headers masked before it is stored, and add hands back the stored object itself, so a
 * status set on it later shows up in list.
 */
import type { BackendKind, PublisherRequest } from '../http/types';

export type JournalEntry = {
  at: string;
  backend: BackendKind;
  method: string;
  /** With its query, secrets left out. */
  path: string;
  headers: Record<string, string>;
  /** Absent while the answer is on its way. */
  status?: number;
};

const KEPT_ENTRIES = 5000;
/**
 * The first group keeps the separator, name and equals sign, and the value up to the next & is
 * replaced: "?code=123&x=1" becomes "?code=…&x=1".
 */
const secretQuery = /([?&](?:alf_ticket|plakorticket|appid|code|token)=)[^&]*/g;

function openHeaders(headers: PublisherRequest['headers']): Record<string, string> {
  const open: Record<string, string> = {};
  for (const [name, value] of Object.entries(headers)) {
    const text = String(value);
    // The scheme stays visible: "Bearer abc" becomes "Bearer …".
    if (name === 'authorization') open[name] = `${text.split(' ')[0]} …`;
    else open[name] = name === 'cookie' || name === 'x-marlex-app-id' ? '…' : text;
  }
  return open;
}

/** What the server was asked, so that a failing test can show it. */
export class Journal {
  private entries: JournalEntry[] = [];

  add({ kind, method, url, headers }: PublisherRequest): JournalEntry {
    const path = (url.pathname + url.search).replace(secretQuery, '$1…');
    const entry = { at: new Date().toISOString(), backend: kind, method, path, headers: openHeaders(headers) };
    this.entries.push(entry);
    // Drops the older half at once instead of one entry per request. The 5001st entry leaves the
    // newest 2500.
    if (this.entries.length > KEPT_ENTRIES) this.entries = this.entries.slice(-KEPT_ENTRIES / 2);
    return entry;
  }

  list(pathPart = ''): JournalEntry[] {
    // Searches the masked path, so a masked value can't be found. The empty default fits every
    // entry.
    return this.entries.filter(({ path }) => path.includes(pathPart));
  }

  clear(): void {
    this.entries = [];
  }
}
