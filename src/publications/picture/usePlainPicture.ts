import { useConfig } from '@/config/accessors/configValue';
import type { PublicationTile } from '@/config/formats/cells/publicationTile';

/** Whether nothing but the download's progress lies on covers. */
export function usePlainPicture(foldArea: PublicationTile['foldArea']): boolean {
  const fadeInTime = useConfig('commonGui.animation.fadeInTime') ?? 0;
  const buy = useConfig('epaper.banner.buy');
  return fadeInTime < 1 && !foldArea && !buy;
}
