/*
 * Puts together the format of the messages document from a list of messages, the startup info, the
 * consent dialog and the onboarding, and checks documents against it. Only the version, the
 * emergency address and the message list are required, so a block that is left out gives no
 * warning, while a misspelt one is logged as an unknown key.
 */
import { type Static, Type } from '@sinclair/typebox';
import { onboarding, sectionListItemStyle } from './messages/onboarding';
import { startupRequest } from './messages/startupRequest';
import { linkItem, textStyle } from './messages/textFormats';
import { closed, describe, format, validateSchema } from './schema';
import {
  alignItems,
  alignSelf,
  border,
  colorDef,
  colorItem,
  fontStyle,
  fontWeight,
  justifyContent,
  opsysFonts,
  paddingMargin,
  textAlign,
  textDecorationLine,
} from './shared';

const listMessage = closed({ url: Type.String(), no: Type.Integer(), suppress: Type.Boolean() }, ['url', 'no']);
export type ListMessage = Static<typeof listMessage>;

/**
 * The list and the index are required once this block is present; enabled may be left out, so code
 * that reads it has to cope with its absence.
 */
const startupInfo = closed(
  {
    enabled: Type.Boolean(),
    item: Type.Array(Type.String()),
    index: Type.Integer(),
    jumpToIndex: Type.Integer(),
  },
  ['item', 'index'],
);

/** What the app may put in front of the reader around its start. */
const messagesConfig = format(
  '/SchemaConfigMessages',
  closed(
    {
      version: Type.Integer(),
      emergencyUrl: Type.String(),
      message: closed({ item: Type.Array(listMessage) }, ['item']),
      startupInfo,
      startupRequest,
      onboarding,
    },
    ['version', 'emergencyUrl', 'message'],
  ),
);
export type MessagesConfig = Static<typeof messagesConfig>;

/**
 * The first three formats are the ones that the messages folder names itself, the others come from
 * shared.
 */
export const getSchema = () =>
  describe(messagesConfig, [
    textStyle,
    sectionListItemStyle,
    linkItem,
    colorItem,
    colorDef,
    fontStyle,
    fontWeight,
    textAlign,
    alignSelf,
    alignItems,
    border,
    paddingMargin,
    justifyContent,
    opsysFonts,
    textDecorationLine,
  ]);

export const validateMessagesConfig = (document: unknown, label: string): void =>
  validateSchema(document, label, getSchema());
