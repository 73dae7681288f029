import * as FileSystem from 'expo-file-system/legacy';
import { Share as SystemShare } from 'react-native';
import { documents } from '../documents';
import { handOver } from '../handOver';
import type { Share, ShareFile } from './types';

export const share: Share = async ({ title, text, url }) => {
  const message = [text, url].filter(Boolean).join('\n');
  const { action } = await SystemShare.share({ title, message }, { dialogTitle: title });
  return action === SystemShare.dismissedAction ? 'dismissed' : 'shared';
};

const sharedFolder = `${FileSystem.cacheDirectory}shared/`;

export const shareFile: ShareFile = async ({ address, type, name, title, text }) => {
  // The other app shows the file's name, so it gets a copy that has a good one. The last copy isn't needed any more.
  await FileSystem.deleteAsync(sharedFolder, { idempotent: true });
  await FileSystem.makeDirectoryAsync(sharedFolder, { intermediates: true });
  const copy = sharedFolder + encodeURIComponent(name.replaceAll('/', '-'));
  await FileSystem.copyAsync({ from: documents.toUrl(address), to: copy });
  await handOver().share(copy, type, title || null, text || null);
  return 'shared';
};
