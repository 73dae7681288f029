import { type Static, Type } from '@sinclair/typebox';
import { closed } from './schema';
import { colorDef, iconKeys, paddingMargin, textStyleKeys } from './shared';

/** A text element with its own background and insets. */
export const textBlockKeys = {
  ...textStyleKeys,
  backgroundColor: colorDef,
  margin: paddingMargin,
  padding: paddingMargin,
};
export const textBlock = closed(textBlockKeys);
export type TextBlock = Static<typeof textBlock>;

export const sizeAndColor = closed({ fontSize: Type.Number(), color: colorDef }, ['fontSize', 'color']);

/** An icon that is only shown when it is described completely. */
export const namedIcon = closed(iconKeys, ['name', 'size', 'color']);

const emptyListText = closed({ ...textBlockKeys, text: Type.String() }, ['text']);
/** What the bookmark list shows while it is empty. */
export const emptyList = closed(
  {
    frame: closed({ margin: paddingMargin, padding: paddingMargin, backgroundColor: colorDef }),
    icon: namedIcon,
    title: emptyListText,
    label: emptyListText,
  },
  ['frame', 'icon', 'title', 'label'],
);
export type EmptyListConfig = Static<typeof emptyList>;
