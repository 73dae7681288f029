import type { ImageContentFit, ImageProps } from 'expo-image';
import type { ReactElement } from 'react';

export type PictureFit = ImageContentFit;

export type PictureProps = Pick<
  ImageProps,
  'accessible' | 'blurRadius' | 'cachePolicy' | 'priority' | 'recyclingKey' | 'style' | 'testID'
> & {
  source: string | { uri: string; headers?: Record<string, string> } | undefined;
  /** Empty for a picture that says nothing beside the text. */
  accessibilityLabel: string;
  contentFit: PictureFit;
  contentPosition?: 'top' | 'center' | 'top center' | 'bottom center';
  tintColor?: string;
  /** Fades the picture in; in milliseconds. */
  transition?: number;
  onLoad?: (event: { source: { width: number; height: number } }) => void;
  onError?: (event: { error: string }) => void;
};

/** Has a stored picture on its way before it is drawn. */
export type PreloadPicture = (address: string) => void;

export type PictureView = (props: PictureProps) => ReactElement;
