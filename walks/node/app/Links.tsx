/*
 * Draws nothing, but ties links that arrive to the app's store and navigation for as long as it is
 * mounted.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { openLinks, receiveLinks } from '@/app/links/arrivedLinks';
import { handleDeepUrl } from '@/app/links/handleDeepUrl';
import type { AppNavigation } from '@/navigation/routes';
import { useReadingLink } from '@/publications/links/useReadingLink';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useReaction } from '@/ui/useReaction';

/** Follows links into the app, as the tabs do. */
export function Links() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation<AppNavigation>();
  const hasEditions = useAppSelector((state) => state.paperConfig.editions.length > 0);
  // The empty list lets receiving begin once, at mounting, and not anew with each render.
  useEffect(receiveLinks, []);
  useReadingLink(navigation);
  // The dependency is whether there are editions, not how many: going from 0 to 3 changes it, from
  // 3 to 4 doesn't.
  useReaction('open links', [hasEditions], () => openLinks((link) => dispatch(handleDeepUrl(link, navigation))));
  return null;
}
