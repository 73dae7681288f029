/*
 * Frames the bookmark list with the status bar, the main header and the background colour of
 * listings, and starts a fetch of the bookmarks when it gains focus. Nothing fetched is handed
 * down: the result of the dispatch is dropped, and the list is rendered without props.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { locale } from '@/foundation/texts/locale';
import { FocusRender } from '@/navigation/FocusRender';
import { TGStatusBar } from '@/navigation/header/TGStatusBar';
import { useMainHeader } from '@/navigation/header/useMainHeader';
import type { ScreenProps } from '@/navigation/routes';
import { useAppDispatch } from '@/store/hooks';
import { useNetInfo } from '@/ui/device/NetInfoProvider';
import { screenTestID } from '@/ui/kit/testIds';
import { useListingMainBgndColor } from '@/ui/look/listingColors';
import { Bookmark } from './list/Bookmark';
import { fetchBookmarks } from './sync/fetchBookmarks';

/** The reader's bookmarks, as a tab or on a screen of their own. */
export function BookmarkScreen({ navigation, route }: ScreenProps<'BookmarkScreen'>) {
  const dispatch = useAppDispatch();
  const network = useNetInfo();
  const backgroundColor = useListingMainBgndColor();
  useMainHeader({ navigation, routeName: route.name, title: locale('bookmark.title') });
  // Without useCallback each render would start another fetch. With it the fetch runs on focus,
  // and again when the network status changes while the screen is focused. The void keeps the
  // promise from being taken for a cleanup function.
  useFocusEffect(useCallback(() => void dispatch(fetchBookmarks(network)), [dispatch, network]));
  return (
    <View style={[styles.screen, { backgroundColor }]} {...screenTestID('bookmarks')}>
      <TGStatusBar />
      <FocusRender>
        <Bookmark />
      </FocusRender>
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, paddingTop: 5 } });
