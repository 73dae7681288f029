import { Type } from '@sinclair/typebox';
import { closed, oneOf } from '../schema';
import { colorDef, paddingMargin } from '../shared';

/** The logo, the status bar and the colours of the main screens' headers. */
export const titlebar = closed(
  {
    logo: closed(
      {
        url: Type.String(),
        width: Type.Number(),
        height: Type.Number(),
        color: colorDef,
        padding: paddingMargin,
        backgroundColor: colorDef,
        touchable: Type.Boolean(),
        align: Type.String(),
        iconName: Type.String(),
        webdest: Type.String(),
      },
      ['url', 'height', 'width', 'align'],
    ),
    statusbar: closed({ type: oneOf('default', 'light-content', 'dark-content', 'auto', 'none') }, ['type']),
    colors: closed({ foreground: colorDef, background: colorDef, border: colorDef }, ['foreground', 'background']),
  },
  ['logo', 'statusbar', 'colors'],
);
