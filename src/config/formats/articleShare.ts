import { Type } from '@sinclair/typebox';
import { closed, format } from './schema';

/** The texts of shared articles, or a target that they may be shared with. */
export const shareType = format(
  '/SchemaTypeSettings',
  closed(
    {
      type: Type.String(),
      enabled: Type.Boolean(),
      headerText: Type.String(),
      footerText: Type.String(),
      subject: Type.String(),
    },
    ['type', 'enabled'],
  ),
);

export const share = closed(
  {
    enabled: Type.Boolean(),
    url: Type.String(),
    paddingPage: Type.Number(),
    logo: Type.String(),
    type: Type.String(),
    typeSettings: Type.Array(shareType),
    message: Type.String(), // without effect
  },
  ['enabled', 'url', 'paddingPage', 'typeSettings'],
);
