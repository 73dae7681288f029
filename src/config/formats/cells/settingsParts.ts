/*
 * Provides the building blocks of settings tables: styled texts, an alert, a button, a slider, a
 * switch and a separator. The texts and the button share `settingsTextKeys` and differ in what
 * they add and require. Each part is registered under a format name of its own.
 */
import { type Static, Type } from '@sinclair/typebox';
import { closed, format } from '../schema';
import { alignItems, alignSelf, border, colorDef, icon, justifyContent, paddingMargin, textStyleKeys } from '../shared';

/** The keys of a styled text. */
export const settingsTextKeys = { ...textStyleKeys, margin: paddingMargin, padding: paddingMargin };

/** A styled text of the settings pages. */
export const settingsTextStylesWithText = format(
  '/SchemaSettingsTextStylesWithText',
  closed({ ...settingsTextKeys, text: Type.String(), alternative: Type.String(), alignItems }, ['text', 'color']),
);

/**
 * The bare variant, for places where the wording comes from elsewhere; `color` is still required.
 */
export const settingsTextStyles = format('/SchemaSettingsTextStyles', closed(settingsTextKeys, ['color']));

/**
 * `format` is required here, whereas `settingsTextStylesWithText` requires the text itself.
 */
export const settingsTextStylesWithFormat = format(
  '/SchemaSettingsTextStylesWithFormat',
  closed({ ...settingsTextKeys, format: Type.String() }, ['format', 'color']),
);

/** Asks before something is deleted. */
export const settingsAlert = format(
  '/SchemaSettingsAlert',
  closed({ title: Type.String(), message: Type.String(), ok: Type.String(), cancel: Type.String() }, [
    'title',
    'message',
    'ok',
  ]),
);
/**
 * `cancel` may be undefined, while the other three texts are present.
 */
export type SettingsAlert = Static<typeof settingsAlert>;

/**
 * Nothing is required, so a button may have a text, an icon, both or neither.
 */
export const settingsButton = format(
  '/SchemaSettingsButton',
  closed({
    ...settingsTextKeys,
    text: Type.String(),
    icon,
    backgroundColor: colorDef,
    border,
    justifyContent,
    alignItems,
    alignSelf,
  }),
);
export type SettingsButton = Static<typeof settingsButton>;

/**
 * The limits and `steps` are optional and the schema does not relate them to each other, so the
 * reading code needs defaults.
 */
export const settingsSlider = format(
  '/SchemaSettingsSlider',
  closed({
    minTrackColor: colorDef,
    maxTrackColor: colorDef,
    thumbColor: colorDef,
    minValue: Type.Number(),
    maxValue: Type.Number(),
    steps: Type.Integer(),
    margin: paddingMargin,
    padding: paddingMargin,
  }),
);

/**
 * `trackColor` may be left out, but once given it needs a colour for both states.
 */
export const settingsSwitch = format(
  '/SchemaSettingsSwitch',
  closed(
    {
      scale: Type.Number(),
      trackColor: closed({ true: colorDef, false: colorDef }, ['true', 'false']),
      thumbColor: colorDef,
      margin: paddingMargin,
      padding: paddingMargin,
      border,
    },
    ['scale'],
  ),
);

/**
 * `right` spreads this and then sets `width` again; the later key wins, so the right part also
 * accepts the text '100%'. The left part takes a number and must have it, while the right part may
 * omit its width.
 */
const linePart = { width: Type.Number(), backgroundColor: colorDef };

/** The line between two rows. */
export const settingsSeparator = format(
  '/SchemaSettingsSeparator',
  closed(
    {
      height: Type.Number(),
      padding: paddingMargin,
      margin: paddingMargin,
      backgroundColor: colorDef,
      left: closed(linePart, ['width', 'backgroundColor']),
      right: closed({ ...linePart, width: Type.Union([Type.Number(), Type.Literal('100%')]) }, ['backgroundColor']),
    },
    ['height'],
  ),
);
/**
 * `left` and `right` may each be missing, and `right.width` has to be checked for its type before
 * any arithmetic.
 */
export type SettingsSeparator = Static<typeof settingsSeparator>;
