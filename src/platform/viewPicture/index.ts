import * as FileSystem from 'expo-file-system/legacy';
import { captureRef, releaseCapture } from 'react-native-view-shot';
import { replaceFile } from '../documents';
import type { KeepViewPicture } from './types';

export const keepViewPicture: KeepViewPicture = async (view, address) => {
  const picture = await captureRef(view, { format: 'png', result: 'tmpfile' });
  const from = picture.startsWith('file:') ? picture : `file://${picture}`;
  try {
    await replaceFile(address, (to) => FileSystem.copyAsync({ from, to }));
  } finally {
    releaseCapture(picture);
  }
  return true;
};
