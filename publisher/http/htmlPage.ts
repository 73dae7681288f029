/*
 * Wraps a title and ready-made markup in a complete German HTML document with the site's fonts and
 * colours. The title is escaped here, while content goes in as it is, so the caller must escape
 * the texts inside it.
 */
import { fontStyles } from '../config/fonts';
import { escapeXml } from './escapeXml';

/**
 * Put together once, when the module loads. The light-dark pairs depend on color-scheme in :root:
 * without it the first, light colour would be used throughout.
 */
const style = `
  ${fontStyles()}
  :root { color-scheme: light dark; --accent: light-dark(#0f5c66, #6cc3cf); --line: light-dark(#ddd6c6, #334146); }
  body { font: 19px/1.5 'Morgenglocke Text', serif; margin: 0; display: grid; min-height: 100vh; justify-items: center;
    background: light-dark(#f6f3ec, #11181b); }
  main, form { width: min(34rem, calc(100vw - 3rem)); padding: 1.5rem 0; }
  form { width: min(22rem, calc(100vw - 3rem)); display: grid; gap: 1rem; align-self: center; }
  h1 { font: 2rem/1.15 'Morgenglocke Titel', serif; margin: 0; }
  h2 { font: 1.3rem/1.3 'Morgenglocke Titel', serif; margin: 1.5rem 0 0; color: var(--accent); }
  label { display: grid; gap: .25rem; font: 15px system-ui, sans-serif; }
  input, button { font: 17px system-ui, sans-serif; padding: .7rem .8rem; border-radius: .5rem; border: 1px solid var(--line); }
  button { background: var(--accent); color: light-dark(#fff, #0c1517); border: 0; font-weight: 600; }
  .problem { margin: 0; color: light-dark(#a3271c, #ff9d92); }`;

/** A page of the newspaper's web site. */
export const htmlPage = (title: string, content: string): string => `<!doctype html>
<html lang="de">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${escapeXml(title)}</title>
<style>${style}
</style>
${content}
</html>`;
