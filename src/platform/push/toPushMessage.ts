import type { PushMessage } from './types';

const membersOf = (value: unknown): [string, unknown][] =>
  typeof value === 'object' && value !== null ? Object.entries(value) : [];
const textOf = (value: unknown) => (typeof value === 'string' && value ? value : undefined);

/** Brings what a push service handed over into one form. Senders may leave out any part of it. */
export function toPushMessage(notification: unknown, data: unknown): PushMessage {
  const { title, body } = Object.fromEntries(membersOf(notification));
  const texts = membersOf(data).filter(([, value]) => value !== undefined && value !== null);
  return {
    title: textOf(title),
    body: textOf(body),
    data: Object.fromEntries(
      texts.map(([name, value]) => [name, typeof value === 'object' ? JSON.stringify(value) : String(value)]),
    ),
  };
}
