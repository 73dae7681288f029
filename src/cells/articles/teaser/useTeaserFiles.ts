import { useEffect, useState } from 'react';
import { useAppDispatch } from '@/store/hooks';
import { useNetInfo } from '@/ui/device/NetInfoProvider';
import type { DynArticleNode } from '../articleDocument';
import { teaserDay } from './teaserDay';
import { loadTeaserImage, loadTeaserVideo } from './teaserFiles';

/** Undefined while nobody knows, false while there is none. */
type Files = { image?: string | false; video?: string | false };

/** The picture and the video of an article on the device, as far as its teaser shows them. */
export function useTeaserFiles(node: DynArticleNode, shows: { image: boolean; video: boolean }): Files {
  const dispatch = useAppDispatch();
  const isOnline = useNetInfo()?.isInternetReachable === true;
  const [files, setFiles] = useState<Files & { node?: DynArticleNode }>({});
  const { publication, image, video } = node.channel;
  const imageUrl = shows.image ? image : undefined;
  const videoUrl = shows.video ? video : undefined;

  // biome-ignore lint/correctness/useExhaustiveDependencies: what could not be had offline is asked for again
  useEffect(() => {
    let isWanted = true;
    const take = (found: Files) => {
      if (isWanted) setFiles((known) => ({ ...(known.node === node && known), ...found, node }));
    };
    const day = teaserDay(publication);
    if (imageUrl) void dispatch(loadTeaserImage(imageUrl, day, (file) => take({ image: file })));
    else take({ image: false });
    if (videoUrl) void dispatch(loadTeaserVideo(videoUrl, day, (file) => take({ video: file })));
    return () => {
      isWanted = false;
    };
  }, [dispatch, node, publication, imageUrl, videoUrl, isOnline]);

  return files.node === node ? files : {};
}
