/*
 * Draws an HTML string as native views. The string is first read into a tree of blocks, which two
 * components then draw by calling each other: one goes through a list, the other picks the view
 * for one block and hands nested lists back to the first. Width, selectability and the link
 * handler travel down in the frame, where tables and special paragraphs replace the width for what
 * lies inside them.
 */
import { StyleSheet, Text, type TextStyle, View } from 'react-native';
import type { ArticleStyleSheet } from '@/store/slices/article';
import { useArticleConfig } from '../articleConfig';
import { ArticleViewYoutube } from '../media/ArticleViewYoutube';
import { HtmlImage } from './HtmlImage';
import { HtmlTable } from './HtmlTable';
import type { HtmlBlock, Link, Run } from './htmlBlocks';
import { type HtmlLook, readHtml } from './readHtml';
import { SpecialBlock } from './SpecialBlock';

type Props = {
  html: string;
  textStyle: TextStyle | undefined;
  width: number;
  styles: Pick<ArticleStyleSheet, 'tags' | 'classes'>;
  specialStyles?: HtmlLook['specialStyles'];
  onLink?: (link: Link) => void;
};

/** What all parts of a text need to be drawn. */
type HtmlFrame = {
  width: number;
  isSelectable: boolean;
  onLink: ((link: Link) => void) | undefined;
};

/** An article's HTML as native text. */
export function ArticleHtml({ html, textStyle, width, styles: { tags, classes }, specialStyles, onLink }: Props) {
  // Without a config, no ignored tags are passed on and the text can be selected; only an explicit
  // false turns selection off.
  const { ignoredDomTags, textSelectable } = useArticleConfig() ?? {};
  const blocks = readHtml(html, { textStyle: textStyle ?? {}, tags, classes, ignoredDomTags, specialStyles });
  return <HtmlBlocks blocks={blocks} frame={{ width, isSelectable: textSelectable !== false, onLink }} />;
}

const HtmlBlocks = ({ blocks, frame }: { blocks: HtmlBlock[]; frame: HtmlFrame }) =>
  blocks.map((block, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: the blocks of a text don't change places
    <HtmlBlockView key={index} block={block} frame={frame} />
  ));

function HtmlBlockView({ block, frame }: { block: HtmlBlock; frame: HtmlFrame }) {
  const { marginTop, marginBottom } = block;
  // The margins come from the block's own fields and stand behind `block.style` in the style
  // lists, so that they win over any margins it may hold.
  const margins = { marginTop, marginBottom };
  const fullWidth = { ...margins, width: frame.width, maxWidth: '100%' } as const;
  // Nested content gets a copy of the frame with a new width, so links and selection work the same
  // inside a table cell or a special paragraph.
  const draw = (blocks: HtmlBlock[], width: number) => <HtmlBlocks blocks={blocks} frame={{ ...frame, width }} />;
  switch (block.kind) {
    case 'text':
      return (
        <Text
          selectable={frame.isSelectable}
          android_hyphenationFrequency="full"
          style={[styles.text, block.style, margins, { maxWidth: frame.width }]}
        >
          {block.runs.map((run, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: nor do the words
            <RunView key={index} run={run} onLink={frame.onLink} />
          ))}
        </Text>
      );
    case 'box':
      return (
        <View style={[block.style, margins]}>
          <HtmlBlocks blocks={block.blocks} frame={frame} />
        </View>
      );
    case 'item':
      // The mark takes at least 1.4 times its font size, 14 for a size of 10 and 19.6 when no size
      // is set, so that texts behind short marks line up; a longer mark takes more.
      return (
        <View style={[styles.item, margins]}>
          <Text style={[block.style, styles.mark, { minWidth: 1.4 * (block.style.fontSize ?? 14) }]}>{block.mark}</Text>
          <View style={styles.itemText}>
            <HtmlBlocks blocks={block.blocks} frame={frame} />
          </View>
        </View>
      );
    case 'table':
      return (
        <View style={fullWidth}>
          <HtmlTable rows={block.rows} textSize={block.textSize} width={frame.width} draw={draw} />
        </View>
      );
    case 'image':
      return (
        <View style={fullWidth}>
          <HtmlImage url={block.url} label={block.label} ratio={block.ratio} />
        </View>
      );
    case 'rule':
      return <View style={[styles.rule, fullWidth]} />;
    case 'special':
      return (
        <View style={fullWidth}>
          <SpecialBlock special={block.special} width={frame.width}>
            {(width) => draw(block.blocks, width)}
          </SpecialBlock>
        </View>
      );
    case 'video':
      return (
        <View style={fullWidth}>
          <ArticleViewYoutube node={block.html} />
        </View>
      );
  }
}

function RunView({ run: { text, style, link }, onLink }: { run: Run; onLink: HtmlFrame['onLink'] }) {
  // A link can be pressed only if there is a handler. Without one its run falls through to the
  // line below and keeps its style.
  if (link && onLink) {
    return (
      <Text accessibilityRole="link" style={style} onPress={() => onLink(link)}>
        {text}
      </Text>
    );
  }
  // A bare string takes its look from the `Text` around it, which is why a run has to be drawn
  // inside one.
  return style ? <Text style={style}>{text}</Text> : text;
}

const styles = StyleSheet.create({
  text: { flexShrink: 1 },
  item: { flexDirection: 'row', alignItems: 'flex-start' },
  mark: { textAlign: 'left', paddingRight: 6 },
  itemText: { flex: 1 },
  rule: { height: 1, alignSelf: 'stretch', backgroundColor: 'rgba(128, 128, 128, 0.45)' },
});
