/*
 * Describes a control made of a frame, a text, a label and icons, and derives its static type from
 * the same schema. No key is required.
 */
import { type Static, Type } from '@sinclair/typebox';
import { closed, format } from '../schema';
import { fontFamily, frame, icon } from '../shared';
import { textBlockKeys } from '../textBlock';

/**
 * Spread into both `text` and `label`, so either may carry these keys.
 */
const unused = { show: Type.Boolean(), lines: Type.Integer(), fontFamily };

/** The control that names the selected editions and opens their choice. */
export const gridEditionFilter = format(
  '/SchemaGridEditionFilter',
  closed({
    action: Type.String(),
    iconText: Type.String(),
    multiIconText: Type.String(),
    frame,
    text: closed({ ...textBlockKeys, ...unused }),
    label: closed({ ...textBlockKeys, ...unused, text: Type.String() }),
    iconLeft: icon,
    iconRight: icon,
    multiIcon: icon, // without effect
  }),
);
export type EditionFilterConfig = Static<typeof gridEditionFilter>;
