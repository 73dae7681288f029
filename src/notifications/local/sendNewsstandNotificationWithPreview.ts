import type { Logger } from '@/foundation/log/applog';
import { documents } from '@/platform/documents';
import { cropImage } from '@/platform/imageCrop';
import type { Region } from '@/platform/imageCrop/types';
import { measureImage } from '@/platform/imageSize';
import type { NewsstandConfig } from './getNewsstandConfig';
import { sendLocalNotification } from './sendLocalNotification';

type Size = Pick<Region, 'width' | 'height'>;

/** A region that reaches over the edge would cut out nothing: covers differ in size from day to day. */
export function chooseRegion(wanted: NewsstandConfig['cropRegion'], { width, height }: Size): Region {
  const x = Math.min(wanted?.x || 0, width - 1);
  const y = Math.min(wanted?.y || 0, height - 1);
  return {
    x,
    y,
    width: Math.min(wanted?.width || width, width - x),
    height: Math.min(wanted?.height || height, height - y),
  };
}

/** Announces an edition with a part of its cover. Without a cover there is no notification. Never rejects. */
export async function sendNewsstandNotificationWithPreview(
  cover: string,
  config: NewsstandConfig | null,
  editionTitle: string,
  log: Logger,
): Promise<void> {
  if (!config) return log.info('No notification config, skipping notification');
  const picture = `${cover}.crop.jpg`;
  try {
    const size = await measureImage(documents.toUrl(cover));
    await cropImage(cover, picture, chooseRegion(config.cropRegion, size));
  } catch (error) {
    return log.warn(`error during cropImageFile(): ${error}`);
  }
  await sendLocalNotification(config, editionTitle, picture, log);
}
