import { useState } from 'react';
import { Picture } from '@/platform/picture';

type Props = {
  url: string;
  label: string | undefined;
  /** Width divided by height, if the text tells. Otherwise the picture takes no room before it is there. */
  ratio: number | undefined;
};

/** A picture in the text, as wide as the text. */
export function HtmlImage({ url, label, ratio }: Props) {
  const [aspectRatio, setAspectRatio] = useState(ratio);
  return (
    <Picture
      source={url}
      accessibilityLabel={label ?? ''}
      contentFit="contain"
      style={aspectRatio ? { width: '100%', aspectRatio } : { width: 1, height: 1 }}
      onLoad={({ source }) => setAspectRatio(source.width / (source.height || source.width))}
    />
  );
}
