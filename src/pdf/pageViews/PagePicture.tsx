import { StyleSheet, View } from 'react-native';
import type { Issue } from '@/foundation/issueOf';
import type { PageEntry } from '@/foundation/records/page';
import { documents } from '@/platform/documents';
import { Picture } from '@/platform/picture';
import { useAppSelector } from '@/store/hooks';
import { getPagePreviewFile } from '../pages/pageFiles';

type Props = {
  page: PageEntry;
  edition: Issue;
  /** Strength of the blur, 0 to 100, for a page that the reader has no access to. */
  blur?: number;
};

/** Pixels of blur at strength 1. */
const BLUR = 0.2;

/** The small picture of a page, once it is on the device. Fills its place. */
export function PagePicture({ page, edition, blur }: Props) {
  const isLoaded = useAppSelector(({ contentData }) => contentData.pagelist[page.id]?.previewLoaded === true);
  if (!isLoaded) return null;
  return (
    <>
      <Picture
        source={documents.toUrl(getPagePreviewFile(edition, page))}
        style={StyleSheet.absoluteFill}
        contentFit="fill"
        cachePolicy="none"
        blurRadius={blur ? blur * BLUR : undefined}
        accessible={false}
        accessibilityLabel=""
      />
      {blur ? <View style={[StyleSheet.absoluteFill, styles.veil]} /> : null}
    </>
  );
}

const styles = StyleSheet.create({ veil: { backgroundColor: 'rgba(255, 255, 255, 0.3)' } });
