/*
 * Builds the sign-on form as one HTML string. The form names no action, so it posts to the address
 * it was loaded from, and its hidden fields bring challenge, state and return address back. Every
 * value put in is escaped.
 */
import { escapeXml } from '../http/escapeXml';
import { htmlPage } from '../http/htmlPage';

/**
 * The message is set only after a failed attempt; without it the alert paragraph is left out.
 */
type Form = { challenge: string; state: string; back: string; message?: string };

export const signOnPage = ({ challenge, state, back, message }: Form): string =>
  htmlPage(
    'Anmelden',
    `<form method="post">
  <h1>Anmelden</h1>
  ${message ? `<p class="problem" role="alert">${escapeXml(message)}</p>` : ''}
  <label>Benutzername <input name="username" autocomplete="username" autocapitalize="none" required autofocus></label>
  <label>Passwort <input name="password" type="password" autocomplete="current-password" required></label>
  <input type="hidden" name="code_challenge" value="${escapeXml(challenge)}">
  <input type="hidden" name="state" value="${escapeXml(state)}">
  <input type="hidden" name="back" value="${escapeXml(back)}">
  <button>Anmelden</button>
</form>`,
  );
