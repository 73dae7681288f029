/*
 * Describes the onboarding: a list of pages, each with a background image and a title, and
 * optionally an icon, an info text or edition picker, and buttons. Small formats are built first
 * and nested into the page, and the page into the exported onboarding, so their order in the code
 * matters. The types are derived from the same constants, so a change to a key reaches the check
 * and the types together.
 */
import { type Static, Type } from '@sinclair/typebox';
import { closed, format, oneOf, open } from '../schema';
import { alignItems, alignSelf, border, colorDef, frame, justifyContent, paddingMargin, resizeMode } from '../shared';
import { messageTextKeys, textStyle } from './textFormats';

/**
 * These values are matched as written. Adding one here also widens OnboardingAction, so code that
 * tells the actions apart has to handle it.
 */
const action = oneOf('askConsent', 'askTrackingPermission', 'askNotification', 'askSectionlist', 'connectAsSubscriber');
export type OnboardingAction = Static<typeof action>;

const buttonFrame = closed(
  {
    backgroundColor: colorDef,
    height: Type.Number(),
    margin: paddingMargin,
    padding: paddingMargin,
    border,
    alignItems,
    justifyContent,
    maxWidth: Type.Number(),
    alignSelf,
  },
  ['backgroundColor', 'height'],
);

/**
 * The label takes the same keys as textStyle but requires none of them, so { color: '#000' } is
 * enough here, whereas textStyle would report the missing text.
 */
export const sectionListItemStyle = format(
  '/SchemaSectionListItemStyle',
  closed({ label: closed(messageTextKeys), frame }, ['label', 'frame']),
);

/**
 * The frame has to be there but may be empty, and being open it also accepts keys that are not
 * listed.
 */
const editionPicker = closed(
  {
    mode: oneOf('sectionlist'),
    itemSelected: sectionListItemStyle,
    itemUnselected: sectionListItemStyle,
    frame: open({ margin: paddingMargin, padding: paddingMargin, justifyContent, alignItems }),
    multiSelection: Type.Boolean(),
  },
  ['mode', 'itemSelected', 'itemUnselected', 'frame'],
);
export type EditionPickerConfig = Static<typeof editionPicker>;

const byOrientation = closed({ portrait: Type.String(), landscape: Type.String() }, ['portrait', 'landscape']);
/**
 * The name is either one file for both orientations or an object that gives both; an object with
 * portrait alone fits neither form. A gradient needs at least two colours.
 */
const imageBackground = closed(
  {
    name: Type.Union([Type.String(), byOrientation]),
    resizeMode,
    position: oneOf('top'),
    gradient: Type.Array(Type.String(), { minItems: 2 }),
  },
  ['name', 'resizeMode', 'gradient'],
);
/**
 * Any value passes for justifyContent here, unlike in the button frame, so a reader of this key
 * cannot rely on its type.
 */
const pageIcon = closed(
  {
    name: Type.String(),
    size: Type.Number(),
    color: colorDef,
    margin: paddingMargin,
    padding: paddingMargin,
    justifyContent: Type.Unknown(),
    alignSelf,
  },
  ['name', 'size', 'color'],
);
const closeIcon = closed(
  {
    backgroundColor: colorDef,
    name: Type.String(),
    size: Type.Number(),
    color: colorDef,
    padding: paddingMargin,
  },
  ['backgroundColor', 'name', 'size', 'color'],
);
/**
 * Shared by the three kinds of button, which differ only in what they require: nextButton needs
 * label and frame, functionButton also an action, and a select button also a jumpToIndex.
 */
const buttonKeys = { label: textStyle, frame: buttonFrame, action, jumpToIndex: Type.Integer(), closeIcon };
const nextButton = closed(buttonKeys, ['label', 'frame']);
export type OnboardingButton = Static<typeof nextButton>;

const page = closed(
  {
    index: Type.Integer(),
    jumpToIndex: Type.Integer(),
    imageBackground,
    backgroundColor: Type.String(),
    icon: pageIcon,
    title: textStyle,
    /** With `content` the page shows the edition picker in place of a text. */
    info: closed({ ...messageTextKeys, content: editionPicker }),
    action,
    navigateTo: Type.String(),
    nextButton,
    functionButton: closed(buttonKeys, ['action', 'label', 'frame']),
    selectButtons: Type.Array(closed(buttonKeys, ['label', 'frame', 'jumpToIndex'])),
  },
  ['imageBackground', 'title'],
);
export type OnboardingPage = Static<typeof page>;

const pageControl = closed(
  {
    indicatorSize: Type.Number(),
    pageIndicatorTintColor: colorDef,
    currentPageIndicatorTintColor: colorDef,
    marginHorizontal: Type.Number(),
    frame: closed({ backgroundColor: colorDef, padding: paddingMargin, margin: paddingMargin, border }, [
      'backgroundColor',
    ]),
  },
  ['indicatorSize', 'pageIndicatorTintColor', 'currentPageIndicatorTintColor', 'marginHorizontal'],
);

/**
 * An empty page list passes, because the array has no minimum length.
 */
export const onboarding = closed(
  {
    enabled: Type.Boolean(),
    counter: Type.Integer(),
    scrollEnabled: Type.Boolean(),
    pageControl,
    pages: Type.Array(page),
  },
  ['enabled', 'scrollEnabled', 'pages'],
);
export type Onboarding = Static<typeof onboarding>;
