/*
 * Describes a list of selectable editions, in which `edition` is the one required part because it
 * holds the look of an entry. The entry's text style lies directly in `edition`, beside the full
 * icons for the checked and unchecked state, while its `icon` key holds just their spacing.
 */
import { type Static, Type } from '@sinclair/typebox';
import { closed, format, open } from '../schema';
import { alignItems, border, colorDef, frame, icon, justifyContent, modal, paddingMargin } from '../shared';
import { textBlockKeys } from '../textBlock';

/** The list in which the reader chooses editions. */
export const gridEditionSelection = format(
  '/SchemaGridEditionSelection',
  closed(
    {
      multiSelection: Type.Boolean(),
      maxWidth: Type.Integer(),
      padding: paddingMargin,
      border,
      justifyContent,
      alignItems,
      edition: closed({
        ...textBlockKeys,
        selectedBackgroundColor: colorDef,
        checkedIcon: icon,
        uncheckedIcon: icon,
        icon: closed({ margin: paddingMargin, padding: paddingMargin }),
        justifyContent,
        alignItems,
        border,
      }),
      // Without effect
      action: Type.String(),
      iconText: Type.String(),
      multiIconText: Type.String(),
      icon,
      multiIcon: icon,
      frame,
      modal,
      text: open({}),
    },
    ['edition'],
  ),
);
/**
 * `edition` is present in this type, but its own keys are optional.
 */
export type EditionSelectionConfig = Static<typeof gridEditionSelection>;
