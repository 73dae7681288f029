/*
 * Describes the configuration of the screens that a settings row can open, one schema for each
 * screen, with its static type derived from it. Groups of keys defined first are spread or wrapped
 * into the screens, so a change to one of them reaches several screens at once. The second
 * argument of closed names the keys that a document must have; without it, the keys listed are
 * optional. The schemas end up as keys of the settings row, or of its mail contact.
 */
import { type Static, Type } from '@sinclair/typebox';
import { closed } from '../schema';
import { alignItems, border, colorDef, icon, justifyContent, paddingMargin } from '../shared';
import {
  settingsAlert,
  settingsButton,
  settingsSeparator,
  settingsSlider,
  settingsSwitch,
  settingsTextKeys,
  settingsTextStyles,
  settingsTextStylesWithFormat,
  settingsTextStylesWithText,
} from './settingsParts';

const text = settingsTextStylesWithText;
/**
 * A plain object of keys and not a schema, so that it can be wrapped as it is or spread beside
 * further keys.
 */
const box = { backgroundColor: colorDef, margin: paddingMargin, padding: paddingMargin, border };
/**
 * Serves as the inner frame of two screens and as the outer frame of the deletion screen.
 */
const page = closed({ ...box, maxWidth: Type.Number() });
/**
 * For parts that take no background or border from the shared keys; where one is wanted, it is
 * named next to the spread.
 */
const spacing = { margin: paddingMargin, padding: paddingMargin };

/** The contact form. */
export const configMail = closed(
  {
    title: Type.String(),
    frame: closed(box),
    innerframe: page,
    info: text,
    switcharea: closed({ ...spacing, border, label: text, switch: settingsSwitch }, ['label', 'switch']),
    button: settingsButton,
  },
  ['title', 'frame', 'innerframe', 'info', 'button'],
);
export type MailConfig = Static<typeof configMail>;

/**
 * The update part may do without a button, but one that is given needs its width and space, while
 * fontSize can be left out.
 */
const updateButton = closed(
  {
    width: Type.Number(),
    fontSize: Type.Number(),
    space: Type.Number(),
    text: Type.String(), // without effect
  },
  ['text', 'width', 'space'],
);

/** The check for a newer app. */
export const configVersion = closed(
  {
    frame: closed({ backgroundColor: colorDef }),
    up2date: closed({ icon, version: text, info: text }, ['version', 'info']),
    update: closed({ icon, info: text, button: updateButton }, ['info']),
  },
  ['frame', 'up2date', 'update'],
);
export type VersionConfig = Static<typeof configVersion>;

/** The text size of articles. */
export const configFontSize = closed({
  frame: closed({ backgroundColor: colorDef }, ['backgroundColor']),
  innerframe: page,
  title: text,
  content: closed({
    ...box,
    modifyFontSize: closed({ ...spacing, iconLeft: icon, iconRight: icon, slider: settingsSlider }),
    info: text,
    elements: closed({ title: text, teaser: text, story: text }),
  }),
});
/**
 * No part is required here, so code that reads this type has to cope with an absent slider or
 * title. Only a frame that is given must have its backgroundColor.
 */
export type FontSizeConfig = Static<typeof configFontSize>;

/**
 * Has no required keys: an item of {} passes, although the screen below insists on the key item
 * itself.
 */
const editionRow = closed({
  backgroundColor: colorDef,
  ...spacing,
  maxWidth: Type.Number(),
  circularRadius: Type.Number(),
  image: closed({ ...spacing, border, widthFactor: Type.Number(), maxHeight: Type.Number() }),
  edition: settingsTextStyles,
  pubday: settingsTextStylesWithFormat,
  size: settingsTextStyles,
  deleteIcon: closed({ ...box, name: Type.String(), size: Type.Number(), color: colorDef }),
  deleteText: text,
  alert: settingsAlert,
});

/** The editions on the device. */
export const configDownloadedEditions = closed(
  {
    frame: closed({ backgroundColor: colorDef, ...spacing }),
    item: editionRow,
    separator: settingsSeparator,
    empty: closed({ ...spacing, icon, title: text, info: text }),
    info: text,
  },
  ['empty', 'separator', 'item'],
);
/**
 * The frame and the info may be absent; empty, separator and item may not.
 */
export type DownloadedEditionsConfig = Static<typeof configDownloadedEditions>;

const deleteAfter = closed({
  frame: closed(box),
  title: text,
  value: text,
  slider: settingsSlider,
  info: text,
  ...spacing, // without effect
});
/**
 * The title is put together from the text keys because it also takes an alignment, which means
 * that its required keys, text and color, have to be named here again.
 */
const deleteAll = closed({
  frame: closed(box),
  title: closed({ ...settingsTextKeys, text: Type.String(), justifyContent, alignItems }, ['text', 'color']),
  button: settingsButton,
  alert: settingsAlert,
  info: text,
});

/** The deletion of editions. */
export const configDeleteEditions = closed({ frame: page, deleteAfter, deleteAll }, ['frame']);
/**
 * A document with nothing but an empty frame passes, so either way of deleting can be left out.
 */
export type DeleteEditionsConfig = Static<typeof configDeleteEditions>;

/** The devices of the reader's account. */
export const configUsedDevices = closed({
  frame: closed({ backgroundColor: colorDef, ...spacing, maxWidth: Type.Number() }),
  separator: settingsSeparator,
  item: closed({
    backgroundColor: colorDef,
    radius: Type.Number(),
    ...spacing,
    label: settingsTextStyles,
    value: settingsTextStyles,
  }),
});
export type UsedDevicesConfig = Static<typeof configUsedDevices>;

/** The permission for notifications. */
export const configPushSettings = closed(
  {
    frame: closed({ backgroundColor: colorDef, ...spacing }),
    title: text,
    content: closed({
      ...box,
      true: closed({ title: text, info: text, switch: settingsSwitch }),
      false: closed({ title: text, info: text, icon }),
    }),
    selectIcon: icon,
  },
  ['frame', 'title', 'content'],
);
/**
 * In content, true and false are ordinary property names, one block for each state: the first has
 * a switch, the second an icon.
 */
export type PushSettingsConfig = Static<typeof configPushSettings>;
