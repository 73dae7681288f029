/*
 * Describes a control that offers a fixed list of options, each with a value and its wording.
 * `optionList` is required but may be empty.
 */
import { type Static, Type } from '@sinclair/typebox';
import { closed, format } from '../schema';
import { frame, icon, modal } from '../shared';
import { textBlockKeys } from '../textBlock';

/**
 * `default` may be missing, and nothing here keeps two options from both setting it.
 */
const option = closed({ value: Type.String(), label: Type.String(), display: Type.String(), default: Type.Boolean() }, [
  'value',
  'label',
  'display',
]);
export type EditionOption = Static<typeof option>;

/** The control that limits a list of editions, for instance to those on the device. */
export const gridEditionOptionFilter = format(
  '/SchemaGridEditionOptionFilter',
  closed(
    {
      optionList: Type.Array(option),
      modal,
      frame,
      text: closed(textBlockKeys, ['fontSize']),
      iconLeft: icon,
      iconRight: icon,
    },
    ['optionList'],
  ),
);
export type EditionOptionFilterConfig = Static<typeof gridEditionOptionFilter>;
