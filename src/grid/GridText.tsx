/*
 * Draws a text with an optional icon beside it, and makes the whole pressable when its block names
 * an action. The wording is settled in two steps, `chooseText` and then `fillIssueText`, both
 * given the same issue. A press goes to the store as a header button with that action, together
 * with the navigation in whose context the text stands. The hooks come before the early return for
 * a text that stays empty, and new ones belong there too, since React needs the same hooks at each
 * render.
 */
import { useNavigation } from '@react-navigation/native';
import { useContext } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useCurrentEdition } from '@/config/accessors/currentEdition';
import type { ContainerTitle } from '@/config/formats/shared';
import { getJustifyStyles } from '@/config/look/arrangement';
import { getMarginStyles, getPaddingStyles } from '@/config/look/insets';
import { getTextElementStyles } from '@/config/look/texts';
import { pressHeaderButton } from '@/navigation/header/pressHeaderButton';
import type { AppNavigation } from '@/navigation/routes';
import { useAppDispatch } from '@/store/hooks';
import { FittedText } from '@/ui/kit/FittedText';
import { PressArea } from '@/ui/kit/PressArea';
import { buttonTestID } from '@/ui/kit/testIds';
import { useFadeIn } from '@/ui/kit/useFadeIn';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';
import { useBoxLook } from './components/useBoxLook';
import { type GridCellProps, GridPartsContext } from './gridParts';
import { fillIssueText } from './links/fillIssueText';
import { chooseText, useIssue } from './links/useIssue';

/** A text, which may open something and say how things stand with the issue on show. */
export function GridText({ config }: GridCellProps) {
  // A title in the cell wins; without one the cell itself is read as the block, so both forms
  // share the code below.
  const block: Partial<ContainerTitle> = config.containerTitle ?? (config as object);
  const dispatch = useAppDispatch();
  const navigation = useNavigation<AppNavigation>();
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  const opacity = useFadeIn();
  const issue = useIssue();
  const editionInfo = useCurrentEdition();
  const { PublicationStateIcon } = useContext(GridPartsContext);
  const { backgroundColor } = useBoxLook(block);
  const { action, stateIcon, justifyContent } = block;
  const template = chooseText(block, issue);
  const text = fillIssueText(template, issue, block.format);

  // Until there is an issue on show, nothing can be said of it, and an arrow alone says nothing.
  if (template && !text) return null;
  // `alignSelf` belongs to the text within the row, while the other placement styles act on the
  // row as a whole.
  const { alignSelf, ...placement } = getJustifyStyles(block);
  const content = (
    <Animated.View style={[styles.row, placement, { opacity }]}>
      <FittedText
        isFitted={block.adjustsFontSizeToFit}
        style={[
          justifyContent ? styles.hugging : styles.growing,
          { alignSelf },
          getTextElementStyles(customColors, block, scheme),
        ]}
      >
        {text}
      </FittedText>
      {stateIcon && PublicationStateIcon ? <PublicationStateIcon config={stateIcon} editionInfo={editionInfo} /> : null}
    </Animated.View>
  );
  // The cell has drawn its own margins and colours; a title inside it brings more.
  const own = config.containerTitle ? [{ backgroundColor }, getPaddingStyles(block)] : undefined;
  // `own` is undefined for a plain cell, which a style list skips.
  const frame = [styles.fill, getMarginStyles(block), own];
  if (!action) return <View style={frame}>{content}</View>;
  return (
    <PressArea
      accessibilityLabel={text}
      style={frame}
      onPress={() => dispatch(pressHeaderButton({ action }, '', navigation))}
      {...buttonTestID(`text_${action}`)}
    >
      {content}
    </PressArea>
  );
}

/**
 * With `justifyContent` the text may only shrink, which leaves free room in the row to distribute.
 * Without it the text takes all the room, and the icon ends up at the far end.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  row: { flex: 1, flexDirection: 'row' },
  hugging: { flexShrink: 1 },
  growing: { flex: 1 },
});
