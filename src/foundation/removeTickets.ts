const TICKET = /(?<=[?&])(?:alf_ticket|plakorticket)=[^&#\s"]*&?/gi;

function fromAddress(text: string): string {
  const clean = text.replace(TICKET, '');
  return clean === text ? text : clean.replace(/[?&](?=#|$)/, '');
}

/** The value without the access tickets that addresses in it carry. They open editions, and are nobody else's business. */
export function removeTickets<Value>(value: Value): Value;
export function removeTickets(value: unknown): unknown {
  if (typeof value === 'string') return fromAddress(value);
  if (Array.isArray(value)) return value.map(removeTickets);
  if (typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(Object.entries(value).map(([name, part]) => [name, removeTickets(part)]));
}
