/*
 * Describes the bookmark screen's settings, the rows of list screens and the icons of the login.
 * The row formats grow in steps: `rowKeys`, then the same with a border, then the keys of one kind
 * of row. Spreading copies only the keys, so each row states for itself which of them are due.
 */
import { Type } from '@sinclair/typebox';
import { closed, open } from '../schema';
import { border, colorDef, fontStyle, paddingMargin, textDecorationLine } from '../shared';
import { emptyList, namedIcon, sizeAndColor } from '../textBlock';

export const bookmark = closed(
  {
    enabled: Type.Boolean(),
    deleteButtonColor: colorDef,
    deleteButtonIconColor: colorDef,
    emptyList,
  },
  ['enabled', 'deleteButtonColor', 'deleteButtonIconColor'],
);

/**
 * The `section` row takes these keys without the border, so a `border` given there is logged as
 * unknown. A key added here reaches all six kinds of row.
 */
const rowKeys = { height: Type.Number(), padding: paddingMargin, backgroundColor: colorDef };
const borderedRowKeys = { ...rowKeys, border };

/**
 * The label has two looks, by state, and both are due; the other rows have a single `sizeAndColor`
 * there. `iconRight` may be left out.
 */
const select = closed(
  {
    ...borderedRowKeys,
    label: closed({ enabled: sizeAndColor, disabled: sizeAndColor }, ['enabled', 'disabled']),
    value: sizeAndColor,
    iconRight: namedIcon,
  },
  ['height', 'padding', 'backgroundColor', 'border', 'label', 'value'],
);

/**
 * Required in the `switch` row. The `explanation` of the `slider` row looks alike but demands
 * nothing and does not admit `fontStyle`.
 */
const hint = closed({ fontSize: Type.Number(), color: colorDef, padding: paddingMargin, fontStyle }, [
  'fontSize',
  'color',
  'padding',
]);

/** Rows of list screens. */
export const settings = closed(
  {
    select,
    text: closed(
      {
        ...borderedRowKeys,
        label: sizeAndColor,
        content: sizeAndColor,
        largeContent: sizeAndColor,
      },
      ['height', 'padding', 'backgroundColor', 'border', 'label', 'content', 'largeContent'],
    ),
    button: closed(
      {
        ...borderedRowKeys,
        label: sizeAndColor,
        link: closed({ fontSize: Type.Number(), color: colorDef, textDecorationLine }),
      },
      ['height', 'padding', 'backgroundColor', 'border', 'label'],
    ),
    section: closed({ ...rowKeys, label: sizeAndColor }, ['height', 'padding', 'backgroundColor', 'label']),
    slider: closed(
      {
        ...borderedRowKeys,
        label: sizeAndColor,
        explanation: closed({ fontSize: Type.Number(), color: colorDef, padding: paddingMargin }),
        slider: closed({ thumbColor: colorDef, minTrackColor: colorDef, maxTrackColor: colorDef }),
      },
      ['height', 'padding', 'backgroundColor', 'border', 'label'],
    ),
    switch: closed(
      {
        ...borderedRowKeys,
        label: sizeAndColor,
        hint,
        switch: closed({ thumbColor: colorDef, trackColor: closed({ true: colorDef, false: colorDef }) }),
      },
      ['height', 'padding', 'backgroundColor', 'border', 'label', 'hint'],
    ),
  },
  ['select', 'text', 'button', 'section', 'slider', 'switch'],
);

const iconName = open({ iconName: Type.String() });
/**
 * Open at both levels and without required keys: a further state or a further key in one passes
 * unlogged, and only a known key with the wrong type is reported, such as an `iconSize` written as
 * a text.
 */
export const login = open({
  user: open({ iconSize: Type.Number(), iconName: Type.String(), color: colorDef }),
  loggedIn: iconName,
  notLoggedIn: iconName,
  wait: iconName,
  passwordVisible: iconName,
  passwordHidden: iconName,
});
