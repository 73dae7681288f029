import { documents } from '@/platform/documents';
import { createUuid } from '@/platform/uuid';
import { formatBytes } from '../formatBytes';
import { applog, logColor } from '../log/applog';
import { getTempFolder } from '../paths';

const logger = applog.extend('FileSystem');

/** Free bytes of the device, -1 when it doesn't tell. */
export async function getFreeDiskSpace(): Promise<number> {
  try {
    const free = await documents.freeSpace();
    logColor(logger, 'blue', `device storage free space: ${formatBytes(free, 1)}`);
    return free;
  } catch (error) {
    logger.error(`Error on getFreeDiskSpace() ${error}`);
    return -1;
  }
}

const MEGABYTE = 1024 * 1024;

export async function sufficientDiskSpace(requiredMegabytes?: number): Promise<boolean> {
  const free = await getFreeDiskSpace();
  return requiredMegabytes === undefined || free / MEGABYTE > requiredMegabytes;
}

/** Whole megabytes; 0 when the device doesn't tell. */
export const getFreeMegabytes = async (): Promise<number> =>
  Math.max(0, Math.floor((await getFreeDiskSpace()) / MEGABYTE));

/** Whether so much really fits: browsers tell of free space that isn't there. */
export async function hasRoomFor(megabytes: number): Promise<boolean> {
  const file = `${getTempFolder()}room-${createUuid()}`;
  try {
    await documents.write(file, new Uint8Array(megabytes * MEGABYTE));
    return true;
  } catch {
    return false;
  } finally {
    await documents.remove(file).catch((error) => logger.warn(`${file}: `, error));
  }
}
