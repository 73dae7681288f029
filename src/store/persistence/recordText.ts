import { isObject } from '@/foundation/deepMerge';

export type Members = Record<string, unknown>;

/** A stored record: one object whose members are JSON texts of their own. A damaged text gives nothing. */
export function parseRecord(text: string): Record<string, string> | undefined {
  const record = parse(text);
  if (!isObject(record)) return undefined;
  const members: Record<string, string> = {};
  for (const [name, value] of Object.entries(record)) if (typeof value === 'string') members[name] = value;
  return members;
}

/** The value of a JSON text; nothing when it is damaged. */
export function parse(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}

type Member = {
  value: unknown;
  /** As it was read; it gives way to `quoted` at the first write. */
  text?: string;
  /** As it stands in the record; unset for a value that has no JSON text. */
  quoted?: string;
};

const notRestored = Symbol();

/**
 * Builds the text of a record over and over. The text of every member is kept with the value it was made from, so that
 * only members that changed are serialised again.
 */
export class RecordText {
  private readonly members = new Map<string, Member>();

  /** Takes over what was just read, so that the first write need not serialise it. */
  keep(name: string, text: string, value: unknown = notRestored): void {
    this.members.set(name, { value, text });
  }

  /** The record's new text; nothing when it is as it was. */
  update(values: Members, serialise: (name: string, value: unknown) => string | undefined): string | undefined {
    let changed = false;
    for (const [name, value] of Object.entries(values)) {
      const member = this.members.get(name);
      if (member && Object.is(member.value, value)) continue;
      const text = serialise(name, value);
      const quoted = text === undefined ? undefined : JSON.stringify(text);
      if (quoted !== (member && quotedText(member))) changed = true;
      this.members.set(name, { value, quoted });
    }
    for (const name of this.members.keys()) {
      if (name in values) continue;
      this.members.delete(name);
      changed = true;
    }
    return changed ? this.build() : undefined;
  }

  private build(): string {
    const parts: string[] = [];
    for (const [name, member] of this.members) {
      const quoted = quotedText(member);
      if (quoted !== undefined) parts.push(`${JSON.stringify(name)}:${quoted}`);
    }
    return `{${parts.join(',')}}`;
  }
}

function quotedText(member: Member): string | undefined {
  if (member.text !== undefined) {
    member.quoted = JSON.stringify(member.text);
    member.text = undefined;
  }
  return member.quoted;
}
