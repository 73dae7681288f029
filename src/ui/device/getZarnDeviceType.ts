/*
 * Narrows the kind that the platform reports to three values, with "other" for whatever is neither
 * phone nor tablet.
 */
import { deviceFacts } from '@/platform/device';

export async function getZarnDeviceType(): Promise<'phone' | 'tablet' | 'other'> {
  const { kind } = deviceFacts;
  return kind === 'phone' || kind === 'tablet' ? kind : 'other';
}
