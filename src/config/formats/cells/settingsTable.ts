/*
 * Describes a page of settings as a list of rows. The row types share one flat set of keys, and a
 * second table says which of them a type can't do without. The two are joined by an intersection,
 * so a row has to satisfy both. Rows are built from the inside out, because a container holds rows
 * itself, and the finished page is registered under its schema name for the grid document.
 */
import { type Static, type TSchema, Type } from '@sinclair/typebox';
import { closed, format, oneOf, open } from '../schema';
import { border, colorDef, frame, icon, paddingMargin } from '../shared';
import { textBlockKeys } from '../textBlock';
import { settingsButton, settingsSeparator, settingsSwitch, settingsTextStylesWithText } from './settingsParts';
import {
  configDeleteEditions,
  configDownloadedEditions,
  configFontSize,
  configMail,
  configPushSettings,
  configUsedDevices,
  configVersion,
} from './settingsScreens';

const box = { margin: paddingMargin, padding: paddingMargin, border, backgroundColor: colorDef };
const boxedIcon = closed({ ...box, name: Type.String(), size: Type.Number(), color: colorDef });

const gradientColors = Type.Array(Type.String());
/**
 * The gradient is either one list of colours for both designs or an object with a list for light
 * and one for dark.
 */
const elementIcon = closed(
  {
    name: Type.String(),
    size: Type.Number(),
    color: colorDef,
    margin: paddingMargin,
    padding: paddingMargin,
    border,
    gradient: Type.Union([gradientColors, closed({ light: gradientColors, dark: gradientColors })]),
  },
  ['name', 'size', 'color'],
);

/**
 * Kept as plain keys because the mail button extends them before they are closed.
 */
const contactButton = { ...box, label: settingsTextStylesWithText, icon };
const contact = closed({
  phone: closed(contactButton, ['label']),
  mail: closed({ ...contactButton, component: Type.String(), configMail }, ['label', 'component']),
});

const settingValue = Type.Union([Type.String(), Type.Number(), Type.Boolean()]);

/**
 * The literal types kept by as const become the keys of requiredKeys, so a type added here doesn't
 * compile until it has an entry there.
 */
const rowTypes = [
  'celltitle',
  'cellselect',
  'cellservice',
  'cellseparator',
  'cellswitch',
  'cellbutton',
  'celloption',
  'celloptionnumber',
  'cellcontainer',
] as const;

/**
 * Keys aren't tied to a type: a url on a celltitle passes. The static type of a row is derived
 * from this object too.
 */
const rowKeys = {
  ...box,
  type: oneOf(...rowTypes),
  label: settingsTextStylesWithText,
  label2ndline: settingsTextStylesWithText,
  value: Type.Union([settingValue, settingsTextStylesWithText]),
  title: settingsTextStylesWithText,
  info: settingsTextStylesWithText,
  checkLoggedIn: Type.Boolean(),
  checkDesign: Type.Boolean(),
  checkConsent: Type.Boolean(),
  checkLandscape: Type.Boolean(),
  elementIcon,
  selectIcon: icon,
  component: Type.String(),
  url: Type.String(),
  action: Type.String(),
  switch: settingsSwitch,
  button: settingsButton,
  separator: settingsSeparator,
  contact,
  settingName: Type.String(),
  checkIcon: icon,
  minusIcon: boxedIcon,
  plusIcon: boxedIcon,
  configVersion,
  configFontSize,
  configDownloadedEditions,
  configDeleteEditions,
  configUsedDevices,
  configPushSettings,
};

/**
 * An empty list asks for nothing beyond the shared keys. The names are plain strings, which the
 * compiler doesn't compare with rowKeys; elements comes from rowOf.
 */
const requiredKeys: Record<(typeof rowTypes)[number], string[]> = {
  celltitle: [],
  cellselect: ['selectIcon', 'component'],
  cellservice: ['title'],
  cellseparator: ['separator'],
  cellswitch: ['switch', 'action'],
  cellbutton: ['button'],
  celloption: ['settingName', 'value'],
  celloptionnumber: [],
  cellcontainer: ['elements'],
};
/**
 * One alternative for each row type. They are open, since the keys that they don't name are
 * checked by the other half of the intersection.
 */
const completeForItsType = Type.Union(
  rowTypes.map((type) => {
    const keys: Record<string, TSchema> = { type: oneOf(type) };
    // Only the presence of the key matters here, as its value is checked through rowKeys. For
    // cellswitch this adds switch and action.
    for (const key of requiredKeys[type]) keys[key] = Type.Unknown();
    return open(keys, requiredKeys[type]);
  }),
);

const rowOf = (elements: TSchema) => Type.Intersect([closed({ ...rowKeys, elements }), completeForItsType]);
/**
 * The nesting ends here: the rows in a container are checked in full, but a container among them
 * may hold objects of any shape.
 */
const innerRow = rowOf(Type.Array(open({})));

/** A row of a settings page; a container holds further rows. */
export type SettingsElement = { [Key in keyof typeof rowKeys]?: Static<(typeof rowKeys)[Key]> } & {
  elements?: SettingsElement[];
};
/**
 * Unsafe changes only the static type, which is recursive without a limit, while the check keeps
 * its fixed depth.
 */
const settingsElement = Type.Unsafe<SettingsElement>(rowOf(Type.Array(innerRow)));

/** A page of settings. */
export const gridSettings = format(
  '/SchemaGridSettings',
  closed({
    frame,
    containerTitle: closed({
      ...textBlockKeys,
      text: Type.String(),
      icon: closed({
        name: Type.String(),
        size: Type.Number(),
        color: colorDef,
        left: Type.Number(),
        top: Type.Number(),
      }),
    }),
    elements: Type.Array(settingsElement),
    innerFrame: open({}), // without effect
  }),
);
