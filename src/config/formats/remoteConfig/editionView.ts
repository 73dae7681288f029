/*
 * Describes what surrounds an edition: the limits of a preview, the issue calendar, full-page ads
 * and the access to supplements. The four exported blocks are independent of each other and become
 * keys of the main configuration. The small formats between them serve only the block that
 * follows.
 */
import { Type } from '@sinclair/typebox';
import { calendarPicker } from '../cells/calendarPicker';
import { closed, open } from '../schema';
import { border, colorDef, icon, justifyContent, paddingMargin } from '../shared';
import { textBlockKeys } from '../textBlock';

/** What an edition shows that was opened without access. */
export const previewOptions = closed(
  { pageCount: Type.Integer(), sectionList: Type.String(), blur: Type.Integer(), showArticle: Type.Boolean() },
  ['pageCount', 'blur', 'showArticle'],
);

/**
 * Used for both previous and next, which are optional in the calendar, but a button that is given
 * needs all three required keys.
 */
const monthButton = closed({ name: Type.String(), size: Type.Number(), color: colorDef, padding: paddingMargin }, [
  'name',
  'size',
  'color',
]);

/** The issue calendar. */
export const calendar = closed(
  {
    dotColorBuy: colorDef,
    dotColorDownload: colorDef,
    dotColorRead: colorDef,
    showPreview: Type.Boolean(),
    backgroundColor: colorDef,
    margin: paddingMargin,
    border,
    title: open({ ...textBlockKeys, text: Type.String(), icon, border, justifyContent }),
    previous: monthButton,
    next: monthButton,
    picker: calendarPicker,
    selectedDayBackgroundColor: colorDef,
    maxWidth: Type.Number(),
  },
  ['dotColorBuy', 'dotColorDownload', 'dotColorRead', 'showPreview', 'selectedDayBackgroundColor'],
);

const enabled = closed({ enabled: Type.Boolean() }, ['enabled']);
/**
 * The height and text stay required even when enabled is false, so a button cannot be turned off
 * with { enabled: false } alone.
 */
const closeButton = closed(
  { enabled: Type.Boolean(), height: Type.Number(), text: Type.String(), backgroundColor: colorDef },
  ['enabled', 'height', 'text'],
);
/**
 * As with the button, turning the icon off does not free it from its other keys: { enabled: false
 * } would be reported for the missing name, size, color and type.
 */
const closeIcon = closed(
  {
    enabled: Type.Boolean(),
    name: Type.String(),
    size: Type.Number(),
    color: colorDef,
    opacity: Type.Number(),
    backgroundColor: colorDef,
    border,
    type: Type.String(),
  },
  ['enabled', 'name', 'size', 'color', 'type'],
);

/** Full-page ads between the pages of an edition. */
export const interstitials = closed(
  {
    showAsInlay: Type.Boolean(),
    animation: closed({ opacity: enabled, move: enabled, duration: Type.Number() }, ['move', 'opacity']),
    close: closed({ delay: Type.Number(), button: closeButton, icon: closeIcon }, ['button', 'icon']),
  },
  ['animation', 'close'],
);

/**
 * An exception has to state its own value for openAsSubscriber; it is matched to a supplement by
 * title, the one other key it has.
 */
const supplementException = closed({ title: Type.String(), openAsSubscriber: Type.Boolean() }, [
  'title',
  'openAsSubscriber',
]);

/** Who may open supplements. */
export const supplements = closed({ openAsSubscriber: Type.Boolean(), exceptions: Type.Array(supplementException) }, [
  'openAsSubscriber',
]);
