export type FrameOptions = {
  baseUrl?: string;
  javaScriptEnabled?: boolean;
  injectedJavaScript?: string;
  injectedJavaScriptBeforeContentLoaded?: string;
};

/** What the document in the frame tells the app. */
export type FrameMessage = { frame: 'message'; data: string } | { frame: 'link'; url: string };

export function readFrameMessage(data: unknown): FrameMessage | undefined {
  if (typeof data === 'string') return { frame: 'message', data };
  if (typeof data !== 'object' || data === null || !('frame' in data)) return undefined;
  if (data.frame === 'message' && 'data' in data && typeof data.data === 'string') {
    return { frame: 'message', data: data.data };
  }
  return data.frame === 'link' && 'url' in data && typeof data.url === 'string'
    ? { frame: 'link', url: data.url }
    : undefined;
}

/** Runs in the frame: gives the document the same way to send texts as on Android, and hands links to the app. */
const bridge = `
window.ReactNativeWebView = { postMessage: function (data) { parent.postMessage({ frame: 'message', data: String(data) }, '*'); } };
addEventListener('message', function (event) { if (event.source === parent && event.data && event.data.run) (0, eval)(event.data.run); });
addEventListener('click', function (event) {
  var link = event.target.closest && event.target.closest('a[href]');
  if (!link || event.defaultPrevented) return;
  event.preventDefault();
  var target = link.getAttribute('href');
  if (target.charAt(0) !== '#') return parent.postMessage({ frame: 'link', url: link.href }, '*');
  var place = document.getElementById(decodeURIComponent(target.slice(1)));
  if (place) place.scrollIntoView();
});`;

const script = (code: string) => `<script>${code}</script>`;
/** A text as a JavaScript literal that can't end the script element it stands in. */
const literal = (text: string) => JSON.stringify(text).replace(/</g, '\\u003c');
const attribute = (text: string) => text.replace(/&/g, '&amp;').replace(/"/g, '&quot;');

/** The document with what it needs in a frame, placed where it leaves the page's type alone. */
export function framedDocument(html: string, options: FrameOptions): string {
  const scripted = options.javaScriptEnabled !== false;
  const parts = [
    options.baseUrl || !scripted
      ? `<base${options.baseUrl ? ` href="${attribute(options.baseUrl)}"` : ''}${scripted ? '' : ' target="_blank"'}>`
      : '',
  ];
  if (scripted) {
    parts.push(script(bridge));
    const { injectedJavaScriptBeforeContentLoaded: before, injectedJavaScript: after } = options;
    if (before) parts.push(script(`(0, eval)(${literal(before)});`));
    if (after) parts.push(script(`addEventListener('load', function () { (0, eval)(${literal(after)}); });`));
  }
  const start = /<head(\s[^>]*)?>/i.exec(html) ?? /^\s*<!doctype[^>]*>/i.exec(html);
  const position = start ? start.index + start[0].length : 0;
  return html.slice(0, position) + parts.join('') + html.slice(position);
}
