import type { RemoteConfig } from '@/config/formats/remoteConfig';
import type { SupplementItem } from '@/foundation/records/supplement';

/** Whether only readers with access may open a supplement. The supplement itself knows best, then its title. */
export function needsAccess({ permission, title }: SupplementItem, rules: RemoteConfig['supplements']): boolean {
  if (permission !== undefined) return permission !== '';
  const exception = rules?.exceptions?.findLast((entry) => entry.title === title);
  return exception?.openAsSubscriber ?? rules?.openAsSubscriber ?? false;
}
