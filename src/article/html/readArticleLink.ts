import { readLandingLink } from '@/foundation/landingLink';

/** A scheme that neither web pages nor other apps were told apart by, such as "sms:". A host has a dot in front of its port. */
const otherScheme = /^(?!https?:)[a-z][a-z\d+-]*:/i;
const hidden = /[\p{Cc}\p{Cf}\p{Z}]/gu;

type Target = { kind: 'page' | 'system'; url: string };

/** Where an address in an article leads; nowhere when it could run a script. */
export function readArticleLink(address: string): Target | undefined {
  const link = readLandingLink(address);
  const written = address.trim();
  const isRefused =
    link.kind === 'refused' || written.startsWith('#') || /javascript/i.test(address.replace(hidden, ''));
  if (isRefused) return undefined;
  const isForSystem = link.kind === 'app' || otherScheme.test(written);
  return isForSystem ? { kind: 'system', url: written } : { kind: 'page', url: link.url };
}
