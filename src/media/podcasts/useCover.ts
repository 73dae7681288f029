import { selectOwnFileInPlace } from '@/config/loading/namedFiles';
import { getFilenameByUrl } from '@/foundation/paths';
import { useAppSelector } from '@/store/hooks';
import { useStaticPicture } from '@/ui/look/useStaticPicture';

/** The address of a podcast's cover: the stored file, unless that may be something else with the same name. */
export function useCover(imageUrl: string | undefined): string | undefined {
  const address = useStaticPicture(imageUrl);
  const isShared = useAppSelector(
    (state) =>
      selectOwnFileInPlace(state, imageUrl) !== undefined ||
      Object.values(state.podcasts.feeds ?? {}).some(
        (feed) => feed.imageUrl !== imageUrl && getFilenameByUrl(feed.imageUrl) === getFilenameByUrl(imageUrl),
      ),
  );
  return isShared ? imageUrl : address;
}
