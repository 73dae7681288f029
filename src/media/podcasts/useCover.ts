import { getFilenameByUrl } from '@/foundation/paths';
import { useAppSelector } from '@/store/hooks';
import { useStaticPicture } from '@/ui/look/useStaticPicture';

/** The address of a podcast's cover: the stored file, unless it may be that of another podcast with the same name. */
export function useCover(imageUrl: string | undefined): string | undefined {
  const address = useStaticPicture(imageUrl);
  const isShared = useAppSelector(({ podcasts }) =>
    Object.values(podcasts.feeds ?? {}).some(
      (feed) => feed.imageUrl !== imageUrl && getFilenameByUrl(feed.imageUrl) === getFilenameByUrl(imageUrl),
    ),
  );
  if (isShared) return imageUrl;
  return address;
}
