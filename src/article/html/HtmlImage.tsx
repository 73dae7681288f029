import { Image } from 'expo-image';
import { useState } from 'react';

/** A picture in the text, as wide as the text. It takes no room before it is there. */
export function HtmlImage({ url, label }: { url: string; label: string | undefined }) {
  const [aspectRatio, setAspectRatio] = useState<number>();
  return (
    <Image
      source={url}
      accessibilityLabel={label}
      contentFit="contain"
      style={aspectRatio ? { width: '100%', aspectRatio } : { width: 1, height: 1 }}
      onLoad={({ source }) => setAspectRatio(source.width / (source.height || source.width))}
    />
  );
}
