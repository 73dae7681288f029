/*
 * Draws one article as a row, with its picture and texts first and the icons for its actions after
 * them. The row is laid out empty at first and measured; once its width is known, the content is
 * drawn with the width left inside the padding. Title and text are stripped of markup here, so the
 * content gets plain strings.
 */
import { View } from 'react-native';
import type { ArticleItemConfig } from '@/config/formats/cells/articleItem';
import { getConfigBackgroundColor } from '@/config/look/colors';
import { getMarginStyles, getPaddingStyles, getPaddingWidth } from '@/config/look/insets';
import type { EditionDefinition } from '@/foundation/records/edition';
import { useMeasuredSize } from '@/ui/kit/useMeasuredSize';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';
import { ArticleItemContent } from './ArticleItemContent';
import { ArticleItemIcons } from './ArticleItemIcons';
import type { ArticleItemRecord } from './articleRecord';
import { cleanText, cleanTitle } from './cleanTexts';

type Props = {
  article: ArticleItemRecord;
  /**
   * Without it the row has no background of its own and no icons.
   */
  config: ArticleItemConfig | undefined;
  /**
   * Its title is handed on for the texts of the content.
   */
  configEdition?: EditionDefinition;
  onPressOpen?: (uuid: string) => void;
  /**
   * This and the next two handlers each belong to an icon, which is left out when its handler is
   * missing.
   */
  onPressBookmark?: () => void;
  onPressRead?: () => void;
  onPressDelete?: () => void;
  /**
   * When absent, the row is as high as its content.
   */
  cellHeight?: number;
  /** Words to mark in the texts that have a colour for them. */
  keywordlist?: string[];
  /** Position in the list, for automated tests. */
  index?: number;
};

/** An article as a row of a list. */
export function ArticleItem(props: Props) {
  const { article, config, configEdition, onPressOpen, onPressBookmark, onPressRead, onPressDelete } = props;
  const { cellHeight: height, keywordlist, index } = props;
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  // `measured` has to stay on the outer view, whose width the content depends on.
  const { size, measured } = useMeasuredSize(false);
  // Before the first measurement the width counts as 0, so with ordinary padding the result isn't
  // above 0 and neither content nor icons are drawn. A measured width of 320 and a padding width
  // of 20 leave 300.
  const contentWidth = (size?.width ?? 0) - getPaddingWidth(config);
  return (
    <View
      {...measured}
      style={[
        { flexDirection: 'row', width: '100%', height },
        config?.backgroundColor !== undefined && {
          backgroundColor: getConfigBackgroundColor(customColors, config, scheme),
        },
        getMarginStyles(config),
        getPaddingStyles(config),
      ]}
      testID={index === undefined ? undefined : `search_result_item_${index}`}
    >
      {contentWidth > 0 ? (
        <ArticleItemContent
          config={config}
          contentWidth={contentWidth}
          article={article}
          title={cleanTitle(article.title)}
          text={cleanText(article.text)}
          keywordlist={keywordlist}
          onPressOpen={onPressOpen}
          configEdition={configEdition}
        />
      ) : null}
      {contentWidth > 0 && config?.icons?.set ? (
        <ArticleItemIcons
          iconsConfig={config.icons}
          uuid={article.uuid}
          onPressBookmark={onPressBookmark}
          onPressRead={onPressRead}
          onPressDelete={onPressDelete}
        />
      ) : null}
    </View>
  );
}
