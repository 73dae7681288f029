/*
 * Describes the look that the main screens share: accent colours, gradients, the download circle,
 * animations and header buttons. Colours are required for the most part, whereas progressCircle,
 * imageMove and headerButtons are optional but have to satisfy their own formats once given. The
 * include key is declared here as an ordinary optional key, a list of names.
 */
import { Type } from '@sinclair/typebox';
import { closed, oneOf } from '../schema';
import { border, colorDef } from '../shared';
import { namedIcon } from '../textBlock';
import { headerButtons } from './headerButtons';

/**
 * At least two colours are needed, so a plain button is written with the same colour twice, not
 * with a single entry.
 */
const gradient = Type.Array(colorDef, { minItems: 2 });

/**
 * If the circle is given at all, its frame, ring and both icons have to be given too; within the
 * frame only the opacity and the border may be left out.
 */
const progressCircle = closed(
  {
    frame: closed(
      {
        size: Type.Number(),
        bottom: Type.Number(),
        backgroundColorDownload: colorDef,
        backgroundColorDownloaded: colorDef,
        opacity: Type.Number(),
        border,
      },
      ['size', 'bottom', 'backgroundColorDownload', 'backgroundColorDownloaded'],
    ),
    circle: closed({ size: Type.Number(), width: Type.Number(), color: colorDef }, ['size', 'width', 'color']),
    iconDownload: namedIcon,
    iconDownloaded: namedIcon,
  },
  ['frame', 'circle', 'iconDownload', 'iconDownloaded'],
);

const imageMove = closed({ mode: oneOf('scale', 'scaleIn'), value: Type.Number(), duration: Type.Integer() }, [
  'mode',
  'value',
  'duration',
]);

/** Accent colours, buttons, animations and the headers of the main screens. */
export const commonGui = closed(
  {
    customBackgroundColor: colorDef,
    customColor: colorDef,
    buttonGradientBackgroundColor: gradient,
    buttonAlarmGradientBackgroundColor: gradient,
    progressBar: colorDef,
    progressCircle,
    animation: closed({ fadeInTime: Type.Integer(), imageView: Type.Boolean(), imageMove }, [
      'fadeInTime',
      'imageView',
    ]),
    headerButtonMarginHorizontal: Type.Integer(),
    headerButtons,
    customSliderThumbColor: colorDef,
    displayDate: Type.String(),
    articleFontSize: Type.Number(),
    '@include': Type.Array(Type.String()),
  },
  [
    'customBackgroundColor',
    'buttonGradientBackgroundColor',
    'buttonAlarmGradientBackgroundColor',
    'customColor',
    'displayDate',
    'articleFontSize',
    'progressBar',
    'animation',
  ],
);
