/*
 * Describes the consent dialog: its frame and header, links and buttons, and the list of consent
 * requests with their switches. Texts, links and buttons share linkItem, so a change to that
 * format affects them all. Only enabled is required, so { enabled: false } is complete, but {
 * enabled: true } without any requests passes as well.
 */
import { type Static, Type } from '@sinclair/typebox';
import { closed, oneOf } from '../schema';
import { border, colorDef, fontStyle, fontWeight, paddingMargin, textAlign } from '../shared';
import { linkItem } from './textFormats';

/**
 * The explanation is a whole linkItem with a font, label and font size of its own; the ones given
 * here do not stand in for it. A trackColor has to name the colours for both positions of the
 * switch.
 */
const consentRequest = closed(
  {
    type: Type.String(),
    default: Type.Boolean(),
    explanation: linkItem,
    frame: closed({ margin: paddingMargin, padding: paddingMargin, border }),
    switch: closed({
      trackColor: closed({ true: colorDef, false: colorDef }, ['true', 'false']),
      thumbColor: colorDef,
    }),
    font: Type.String(),
    label: Type.String(),
    fontSize: Type.Number(),
    fontWeight,
    fontStyle,
    textAlign,
    color: colorDef,
  },
  ['default', 'explanation', 'font', 'label', 'fontSize'],
);
export type ConsentRequest = Static<typeof consentRequest>;

const headerIcon = closed(
  { name: Type.String(), size: Type.Number(), color: colorDef, type: Type.String(), margin: paddingMargin },
  ['name', 'size', 'color'],
);

/** The consent dialog. */
export const startupRequest = closed(
  {
    enabled: Type.Boolean(),
    domain: Type.String(),
    type: oneOf('zarn', 'traffective'),
    mainframe: closed({ backgroundColor: colorDef }, ['backgroundColor']),
    frame: closed({ backgroundColor: colorDef, border, margin: paddingMargin, maxWidth: Type.Number() }, [
      'backgroundColor',
    ]),
    links: Type.Array(linkItem),
    buttons: Type.Array(linkItem),
    requests: Type.Array(consentRequest),
    header: closed({ icon: headerIcon, title: linkItem, text: linkItem }, ['title', 'text']),
  },
  ['enabled'],
);
export type StartupRequest = Static<typeof startupRequest>;
