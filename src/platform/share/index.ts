import { shareAsync } from 'expo-sharing';
import { Share as SystemShare } from 'react-native';
import type { Share, ShareFile } from './types';

export const share: Share = async ({ title, text, url }) => {
  const message = [text, url].filter(Boolean).join('\n');
  const { action } = await SystemShare.share({ title, message }, { dialogTitle: title });
  return action === SystemShare.dismissedAction ? 'dismissed' : 'shared';
};

export const shareFile: ShareFile = async ({ address, type, title }) => {
  await shareAsync(address, { mimeType: type, dialogTitle: title });
  return 'shared';
};
