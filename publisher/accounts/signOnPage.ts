import { escapeXml } from '../http/escapeXml';

type Form = { challenge: string; state: string; back: string; message?: string };

export const signOnPage = ({ challenge, state, back, message }: Form): string => `<!doctype html>
<html lang="de">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>Anmelden</title>
<style>
  :root { color-scheme: light dark; --line: light-dark(#c9d3d6, #3b4a50); --accent: light-dark(#0b5563, #5fb8c6); }
  body { font: 17px/1.5 system-ui, sans-serif; margin: 0; display: grid; min-height: 100vh; place-items: center;
    background: light-dark(#f4f1ea, #11181b); }
  form { width: min(22rem, calc(100vw - 3rem)); display: grid; gap: 1rem; }
  h1 { font: 600 1.7rem/1.2 Georgia, serif; margin: 0; }
  label { display: grid; gap: .25rem; font-size: .9rem; }
  input, button { font: inherit; padding: .7rem .8rem; border-radius: .5rem; border: 1px solid var(--line); }
  button { background: var(--accent); color: light-dark(#fff, #0c1214); border: 0; font-weight: 600; }
  p { margin: 0; color: light-dark(#a3271c, #ff9d92); }
</style>
<form method="post">
  <h1>Anmelden</h1>
  ${message ? `<p role="alert">${escapeXml(message)}</p>` : ''}
  <label>Benutzername <input name="username" autocomplete="username" autocapitalize="none" required autofocus></label>
  <label>Passwort <input name="password" type="password" autocomplete="current-password" required></label>
  <input type="hidden" name="code_challenge" value="${escapeXml(challenge)}">
  <input type="hidden" name="state" value="${escapeXml(state)}">
  <input type="hidden" name="back" value="${escapeXml(back)}">
  <button>Anmelden</button>
</form>
</html>`;
