/*
 * Draws one picture at the exact size it is given, inside a ZoomView when zooming is allowed and
 * in a plain view otherwise.
 */
import { View } from 'react-native';
import { Picture, type PictureFit } from '@/platform/picture';
import { ZoomView } from '@/ui/kit/ZoomView';

export type GalleryImage = {
  /** Place in the gallery, from 1. */
  id: number;
  url: string;
  /**
   * The strip uses this and falls back to url when it is missing.
   */
  thumbUrl?: string;
  caption?: string;
};

type Props = {
  item: GalleryImage;
  resizeMode: PictureFit;
  width: number;
  height: number;
  /** On show. */
  active: boolean;
  zoomAllowed: boolean;
  maxZoom?: number;
  onHeld: (isHeld: boolean) => void;
};

/** One picture of a gallery. */
export function ImagePreview({ item, resizeMode, width, height, active, zoomAllowed, maxZoom = 3, onHeld }: Props) {
  const size = { width, height };
  const image = (
    <Picture
      source={item.url}
      style={size}
      contentFit={resizeMode}
      cachePolicy="none"
      accessibilityLabel={item.caption ?? ''}
    />
  );
  // Without zoom nothing calls onHeld, so the list stays free to scroll.
  if (!zoomAllowed) return <View style={size}>{image}</View>;
  return (
    <ZoomView {...size} maxZoom={maxZoom} isActive={active} onHeld={onHeld}>
      {image}
    </ZoomView>
  );
}
