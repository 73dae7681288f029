import { digests } from '@/platform/digests';

const TICKET = /([?&](?:alf_ticket|plakorticket)=)([^&#]+)/g;

/** The address with a digest in place of the access ticket, which opens editions and is kept nowhere in clear text. */
export async function withoutTicket(url: string): Promise<string> {
  const tickets = [...url.matchAll(TICKET)].map(([, , ticket = '']) => ticket);
  if (tickets.length === 0) return url;
  const hashes = await Promise.all(tickets.map((ticket) => digests.sha256(ticket)));
  return url.replace(TICKET, (_match, name: string) => name + hashes.shift());
}
