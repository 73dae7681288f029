/*
 * Describes the lists of files, screens and overlays that the main configuration names. The export
 * is a plain object because its keys are spread into the root of the configuration, where icons
 * and staticFiles are then required by name; renaming either one here means changing that list
 * too.
 */
import { type Static, Type } from '@sinclair/typebox';
import { closed } from '../schema';
import { colorDef } from '../shared';

const includeFile = closed({ name: Type.String(), url: Type.String() }, ['name', 'url']);

/**
 * Only the name is required, so code that reads an icon has to cope with a missing filename or
 * size.
 */
const iconFile = closed({ name: Type.String(), filename: Type.String(), size: Type.Number() }, ['name']);

const fontFile = closed({ name: Type.String(), url: Type.String() }, ['name', 'url']);

const gridscreen = closed({ name: Type.String(), url: Type.String(), close: Type.Boolean() }, ['name', 'url']);

/**
 * The modal key has to be stated either way, while timing, closing and colour are optional: {
 * name: 'menu', url: 'menu.json', modal: true } is complete.
 */
const overlay = closed(
  {
    name: Type.String(),
    url: Type.String(),
    modal: Type.Boolean(),
    close: Type.Boolean(),
    duration: Type.Number(),
    delay: Type.Number(),
    bottom: Type.Boolean(),
    modalBackgroundColor: colorDef,
    dismissible: Type.Boolean(),
    cleanNavigation: Type.Boolean(),
  },
  ['name', 'url', 'modal'],
);
export type OverlayConfig = Static<typeof overlay>;

/** The files and further documents that the configuration names. */
export const fileKeys = {
  includes: Type.Array(Type.String()),
  includeFiles: Type.Array(includeFile),
  icons: Type.Array(iconFile),
  staticFiles: Type.Array(Type.String()),
  fontFiles: Type.Array(fontFile),
  gridscreens: Type.Array(gridscreen),
  overlays: Type.Array(overlay),
};
