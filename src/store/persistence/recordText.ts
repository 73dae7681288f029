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

/** Lets others have their turn between two steps of long work. */
export type Pause = () => Promise<void>;

type Member = {
  value: unknown;
  /** As it was read; it gives way to `quoted` at the first write. */
  text?: string;
  /** As it stands in the record; unset for a value that has no JSON text. */
  quoted?: string;
};

const notRestored = Symbol();

/** A longer text takes so much time that it is worked on in pieces. */
const PIECE = 500_000;

/** The text as it stands within another JSON text. */
async function quote(text: string, pause: Pause): Promise<string> {
  if (text.length <= PIECE) return JSON.stringify(text);
  let quoted = '';
  for (let start = 0; start < text.length; start += PIECE) {
    await pause();
    quoted += JSON.stringify(text.slice(start, start + PIECE)).slice(1, -1);
  }
  await pause();
  return `"${quoted}"`;
}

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
  async update(
    values: Members,
    serialise: (name: string, value: unknown) => string | undefined,
    pause: Pause,
  ): Promise<string | undefined> {
    let changed = false;
    for (const [name, value] of Object.entries(values)) {
      const member = this.members.get(name);
      if (member && Object.is(member.value, value)) continue;
      const text = serialise(name, value);
      if (member?.text !== undefined && member.text === text) {
        member.value = value;
        continue;
      }
      const quoted = text === undefined ? undefined : await quote(text, pause);
      if (member?.text !== undefined || member?.quoted !== quoted) changed = true;
      this.members.set(name, { value, quoted });
    }
    for (const name of this.members.keys()) {
      if (name in values) continue;
      this.members.delete(name);
      changed = true;
    }
    return changed ? this.build(pause) : undefined;
  }

  private async build(pause: Pause): Promise<string> {
    const parts: string[] = [];
    for (const [name, member] of this.members) {
      if (member.text !== undefined) {
        member.quoted = await quote(member.text, pause);
        member.text = undefined;
      }
      if (member.quoted !== undefined) parts.push(`${JSON.stringify(name)}:${member.quoted}`);
    }
    return `{${parts.join(',')}}`;
  }
}
