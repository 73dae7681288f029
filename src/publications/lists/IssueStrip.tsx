import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PublicationListConfig } from '@/config/formats/cells/publicationCell';
import { checkEditionDay } from '@/foundation/days';
import type { EditionDefinition, IssuedEdition } from '@/foundation/records/edition';
import { useMoment } from '@/ui/device/useMoment';
import { ScrollButtons } from '@/ui/kit/ScrollButtons';
import { useMeasuredSize } from '@/ui/kit/useMeasuredSize';
import { useScrollPlace } from '@/ui/kit/useScrollPlace';
import { PAGE_SHAPE } from '../picture/NoCover';
import { PublicationView } from '../tile/PublicationView';

type Props = {
  config: PublicationListConfig;
  issues: IssuedEdition[];
  definition: EditionDefinition;
  gridname: string;
  mainTitle: string | undefined;
};

/** The issues of an edition, side by side or one below the other. */
export function IssueStrip({ config, issues, definition, gridname, mainTitle }: Props) {
  const { element = {}, space = 0, scrollButtons } = config;
  const isHorizontal = config.scrolldirection === 'horizontal';
  const isPaging = isHorizontal && scrollButtons?.enabled === true;
  const { size, measured } = useMeasuredSize();
  const list = useRef<FlashListRef<{ issue: IssuedEdition; itemIndex: number }>>(null);
  const place = useScrollPlace(isPaging);
  const now = useMoment();

  // Those that aren't ready yet leave no gap, but keep their numbers.
  const shown = issues
    .map((issue, itemIndex) => ({ issue, itemIndex }))
    .filter(({ issue }) => checkEditionDay(definition, issue.publicationDay, now));
  // Nearly the size of a page from the start, or the list would fetch far too many covers and jump as they come.
  const box = isHorizontal
    ? { height: size?.height, minWidth: ((size?.height ?? 0) / PAGE_SHAPE) * 0.8, marginRight: space }
    : { minHeight: (size?.width ?? 0) * PAGE_SHAPE * (element.height ?? 1) };
  return (
    <View {...measured} style={styles.fill}>
      {size ? (
        <FlashList
          ref={list}
          data={shown}
          keyExtractor={({ issue }) => issue.uuid}
          horizontal={isHorizontal}
          pagingEnabled={isPaging}
          showsHorizontalScrollIndicator={isHorizontal && !isPaging}
          overScrollMode="never"
          nestedScrollEnabled
          // The newest issue comes in at the beginning, where it is to be seen.
          maintainVisibleContentPosition={{ disabled: true }}
          {...place.list}
          renderItem={({ item: { issue, itemIndex } }) => (
            <View style={box} testID={`test_edition_item_${itemIndex}`}>
              <PublicationView
                key={issue.uuid}
                editionInfo={issue}
                curPublDate={issue.publicationDay}
                defedition={definition}
                config={element}
                isHorizontal={isHorizontal}
                gridname={gridname}
                mainTitle={mainTitle}
                itemIndex={itemIndex}
                showImage
                showProgress
              />
            </View>
          )}
        />
      ) : null}
      {isPaging && size ? (
        <ScrollButtons config={scrollButtons} scrollView={list} contDims={size} {...place.buttons} />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
