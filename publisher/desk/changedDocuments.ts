import type { Answer } from '../http/types';

type Json = null | boolean | number | string | Json[] | { [key: string]: Json };

export type DocumentChange = {
  path: string;
  /** Merged into the document: objects key by key, null removes a key, everything else replaces. */
  merge?: Json;
  /** Takes the document's place. Text is sent as it stands. */
  replace?: Json;
};

function merged(base: Json | undefined, change: Json): Json {
  if (typeof change !== 'object' || change === null || Array.isArray(change)) return change;
  const result = typeof base === 'object' && base !== null && !Array.isArray(base) ? { ...base } : {};
  for (const [key, value] of Object.entries(change)) {
    if (value === null) delete result[key];
    else result[key] = merged(result[key], value);
  }
  return result;
}

function changedText(text: string, { merge, replace }: DocumentChange): string {
  if (replace !== undefined) return typeof replace === 'string' ? replace : JSON.stringify(replace);
  return merge === undefined ? text : JSON.stringify(merged(JSON.parse(text), merge));
}

/** Changes that an editor makes to a document while the paper runs, each with a new stamp. */
export class ChangedDocuments {
  private readonly documents = new Map<string, { changes: DocumentChange[]; at: Date }>();
  private lastStamp = 0;

  private put(path: string, changes: DocumentChange[]): void {
    this.lastStamp = Math.max(Math.floor(Date.now() / 1000), this.lastStamp + 1);
    this.documents.set(path, { changes, at: new Date(this.lastStamp * 1000) });
  }

  add(change: DocumentChange): void {
    this.put(change.path, [...(this.documents.get(change.path)?.changes ?? []), change]);
  }

  /** The documents are as they were, which is one more change for whoever has a copy. */
  clear(): void {
    for (const [path, { changes }] of this.documents) if (changes.length > 0) this.put(path, []);
  }

  apply(path: string, answer: Answer): Answer {
    const document = this.documents.get(path);
    if (!document) return answer;
    if (document.changes.length === 0) return { ...answer, modified: document.at };
    const text = typeof answer.body === 'string' ? answer.body : Buffer.from(answer.body).toString('utf8');
    return { ...answer, body: document.changes.reduce(changedText, text), modified: document.at };
  }
}
