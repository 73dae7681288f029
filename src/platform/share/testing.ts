/*
 * Records what is shared and answers 'shared' at once; the list grows until a test empties it.
 */
import type { Share, ShareContent, SharedFile, ShareFile } from './types';

/** What was handed on, oldest first. */
export const shared: (ShareContent | SharedFile)[] = [];

export const share: Share = async (content) => {
  shared.push(content);
  return 'shared';
};

export const shareFile: ShareFile = async (file) => {
  shared.push(file);
  return 'shared';
};
