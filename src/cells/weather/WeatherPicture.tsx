import { useGlobalUrl } from '@/config/accessors/globalUrl';
import { Picture } from '@/platform/picture';
import { weatherPicture } from './weatherRules';

/** The publisher's picture of a kind of weather. Without one, its place stays empty. */
export function WeatherPicture({ code, size }: { code: string | undefined; size: number }) {
  const url = useGlobalUrl(weatherPicture(code));
  return (
    <Picture
      source={url}
      cachePolicy="none"
      contentFit="contain"
      style={{ width: size, height: size }}
      accessibilityLabel=""
    />
  );
}
