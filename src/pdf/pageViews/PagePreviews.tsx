import { StyleSheet, View } from 'react-native';
import type { IssuedEdition } from '@/foundation/records/edition';
import type { PageEntry } from '@/foundation/records/page';
import { placePages } from '@/platform/pageDrawing/geometry';
import { PagePicture } from './PagePicture';

type Size = { width: number; height: number };
type Props = {
  pages: PageEntry[];
  edition: IssuedEdition;
  frame: Size;
  /** Strength of the blur, 0 to 100, for pages that the reader has no access to. */
  blur?: number;
};

/** The shape of most newspaper pages. */
const USUAL_SHAPE = Math.SQRT2;

/** Small pictures of one or two pages, in the place where the pages themselves will stand. */
export function PagePreviews({ pages, edition, frame, blur }: Props) {
  const places = placePages(
    frame,
    pages.map(({ sizeRelation }) => ({ width: 1, height: sizeRelation || USUAL_SHAPE })),
  );
  return (
    <View style={[styles.frame, frame]}>
      {pages.map((page, index) => {
        const { x = 0, y = 0, width = 0, height = 0 } = places[index] ?? {};
        return (
          <View key={page.id} style={[styles.page, { left: x, top: y, width, height }]}>
            <PagePicture page={page} edition={edition} blur={blur} />
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { position: 'absolute', left: 0, top: 0 },
  page: { position: 'absolute', overflow: 'hidden' },
});
