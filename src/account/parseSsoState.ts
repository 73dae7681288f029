/*
 * Parses the JSON that a sign-on page sends back and rebuilds it member by member, so that a name
 * or address that is not a non-empty string becomes undefined.
 */
import { isObject } from '@/foundation/deepMerge';
import type { GotoRoute, SsoState } from '@/foundation/records/account';

const textOf = (value: unknown) => (typeof value === 'string' && value ? value : undefined);

function toGoto(value: unknown): GotoRoute | undefined {
  const name = isObject(value) ? textOf(value.name) : undefined;
  if (!isObject(value) || !name) return undefined;
  // Only the boolean true counts for doWait; the string "true" gives false.
  return { name, params: isObject(value.params) ? value.params : undefined, doWait: value.doWait === true };
}

/** What came back from the sign-on page; members of another form are left out. */
export function parseSsoState(text: string | undefined): SsoState {
  let state: unknown;
  try {
    // Missing text becomes '', which JSON.parse rejects, so it gives {} just as broken JSON does.
    state = JSON.parse(text ?? '');
  } catch {
    return {};
  }
  if (!isObject(state)) return {};
  const close = isObject(state.close) ? textOf(state.close.name) : undefined;
  return {
    close: close ? { name: close } : undefined,
    goto: toGoto(state.goto),
    redirectUrl: textOf(state.redirectUrl),
    random: textOf(state.random),
  };
}
