/*
 * Gives the app a file system made of real folders below the phone's own folder. An older
 * interface with resumable downloads and a newer one with classes for files and directories share
 * the same addresses. Downloads report their progress to the app as events, and zip archives are
 * unpacked here too.
 */
import { mkdirSync } from 'node:fs';
import { pathToFileURL } from 'node:url';
import { Directory, File } from '@/platform/contract/standIns/fileSystem';
import * as legacy from '@/platform/contract/standIns/legacyFileSystem';
import { unzip } from '@/platform/contract/standIns/zipArchive';
import type { Device, NativeSide } from './device';

type Task = ReturnType<typeof legacy.createDownloadResumable>;

function createLegacyModule(device: Device, folders: object) {
  // Downloads under way by the app's uuid, so that a cancel finds its task. An entry goes when its
  // download ends, well or not.
  const tasks = new Map<string, Task>();
  const { createDownloadResumable, ...functions } = legacy;
  return {
    ...functions,
    ...folders,
    async downloadResumableStartAsync(
      url: string,
      uri: string,
      uuid: string,
      { headers }: { headers?: Record<string, string> },
    ) {
      // Checked before a task exists, so a refused download leaves no entry behind.
      if (device.phone.network === 'none') throw new Error('Unable to resolve host');
      const task = createDownloadResumable(url, uri, { headers }, (data) =>
        device.emitTo('ExponentFileSystem', 'expo-file-system.downloadProgress', { uuid, data }),
      );
      tasks.set(uuid, task);
      return task.downloadAsync().finally(() => tasks.delete(uuid));
    },
    // An unknown or finished uuid is ignored.
    networkTaskCancelAsync: async (uuid: string) => tasks.get(uuid)?.cancelAsync(),
  };
}

/** The library's own classes check each address again. */
class FileSystemFile extends File {
  validatePath() {}
}

class FileSystemDirectory extends Directory {
  validatePath() {}
  listAsRecords() {
    return this.list().map((entry) => ({ isDirectory: entry instanceof Directory, uri: entry.uri }));
  }
}

export function createFiles(device: Device): NativeSide {
  const folder = (name: string) => {
    // The name is simply appended, so the phone's folder has to end with a slash. With recursive,
    // a folder that exists already is no error.
    mkdirSync(device.phone.folder + name, { recursive: true });
    // The closing slash stays in the address, so that file names can be appended to it.
    return pathToFileURL(`${device.phone.folder}${name}/`).href;
  };
  const folders = { documentDirectory: folder('files'), cacheDirectory: folder('cache'), bundleDirectory: 'asset:///' };
  return {
    reactNative: {
      RNZipArchive: {
        addListener() {},
        removeListeners() {},
        unzip: (from: string, to: string, _charset: string, entries?: string[]) => unzip(from, to, { entries }),
      },
    },
    expo: {
      ExponentFileSystem: createLegacyModule(device, folders),
      FileSystem: { ...folders, FileSystemFile, FileSystemDirectory },
    },
  };
}
