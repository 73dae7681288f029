import { Image } from 'expo-image';
import { useGlobalUrl } from '@/config/accessors/globalUrl';
import { weatherPicture } from './weatherRules';

/** The publisher's picture of a kind of weather. Without one, its place stays empty. */
export function WeatherPicture({ code, size }: { code: string | undefined; size: number }) {
  const url = useGlobalUrl(weatherPicture(code));
  return (
    <Image
      source={url}
      cachePolicy="none"
      contentFit="contain"
      style={{ width: size, height: size }}
      accessibilityLabel=""
    />
  );
}
