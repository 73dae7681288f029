import type { GotoRoute, SsoState } from '@/foundation/records/account';
import type { JsonRecord } from '@/foundation/records/document';

const isRecord = (value: unknown): value is JsonRecord =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const textOf = (value: unknown) => (typeof value === 'string' && value ? value : undefined);

function toGoto(value: unknown): GotoRoute | undefined {
  const name = isRecord(value) ? textOf(value.name) : undefined;
  if (!isRecord(value) || !name) return undefined;
  return { name, params: isRecord(value.params) ? value.params : undefined, doWait: value.doWait === true };
}

/** What came back from the sign-on page; members of another form are left out. */
export function parseSsoState(text: string | undefined): SsoState {
  let state: unknown;
  try {
    state = JSON.parse(text ?? '');
  } catch {
    return {};
  }
  if (!isRecord(state)) return {};
  const close = isRecord(state.close) ? textOf(state.close.name) : undefined;
  return {
    close: close ? { name: close } : undefined,
    goto: toGoto(state.goto),
    redirectUrl: textOf(state.redirectUrl),
    random: textOf(state.random),
  };
}
