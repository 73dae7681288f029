import type { StateIcon } from '@/config/formats/shared';

/** The icon that tells how things stand with an edition; none where the publisher gives none. */
export function chooseStateIcon(
  { read, download, buy }: StateIcon,
  isOnDevice: boolean,
  access: boolean | undefined,
): StateIcon['read'] {
  if (isOnDevice) return read;
  return access === true ? download : buy;
}
