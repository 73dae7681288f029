import type { ConsentPageEvent } from './types';

const FAILURE = 'failure';
const events: readonly string[] = ['tcloaded', 'cmpuishown', 'useractioncomplete'] satisfies ConsentPageEvent[];

const attribute = (text: string) => text.replace(/&/g, '&amp;').replace(/"/g, '&quot;').replace(/</g, '&lt;');

/** A page that holds nothing but the platform's script, and tells the app what it reports. */
export const consentDocument = (script: string, domain: string, isForced: boolean): string => `<!doctype html>
<html><head><meta charset="utf-8"><meta name="viewport" content="width=device-width, initial-scale=1">
<style>html, body { margin: 0; background: transparent; }</style>
<script>function tell(event) { window.ReactNativeWebView.postMessage(event); }</script>
<script id="open-cmp-stub" src="${attribute(script)}" data-domain="${attribute(domain)}" onerror="tell('${FAILURE}')"></script>
</head><body><script>
if (typeof window.__tcfapi !== 'function') tell('${FAILURE}');
else window.__tcfapi('addEventListener', 2, function (data, isGood) {
  if (!isGood || !data) return;
  tell(String(data.eventStatus));
  if (${isForced} && data.eventStatus === 'tcloaded') window.__tcfapi('showUi', 2, function () {});
});
</script></body></html>`;

/** What a message of the page means; anything else in it may send some too. */
export function readConsentMessage(message: string): ConsentPageEvent | typeof FAILURE | undefined {
  const isKnown = (text: string): text is ConsentPageEvent => events.includes(text);
  return message === FAILURE || isKnown(message) ? message : undefined;
}
