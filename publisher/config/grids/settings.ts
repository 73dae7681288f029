/*
 * Builds the settings table as plain data. Small factories make single rows, `group` sets rows
 * into a titled card, and the larger constants hold the looks and words of the screens that some
 * rows open. `elements` joins them in the order of the table, and `settingsPage` puts that table
 * into one cell. All of it is evaluated when the module loads, so a constant must stand above the
 * first one that uses it. Placeholders between percent signs pass through here as ordinary text.
 */
import { color, serif } from '../look';
import { breakpoints, everywhere, page } from './frame';

/**
 * The result is spread where a text needs more than size and colour, as in `{ ...text('Alles
 * löschen', 18), fontWeight: 'bold' }`. Keys written after the spread win.
 */
const text = (content: string, fontSize = 16, name: 'ink' | 'muted' | 'accent' = 'ink') => ({
  text: content,
  fontSize,
  color: color(name),
});
/**
 * The left piece has the colour of the card and so cannot be seen on it. Its width of 52 is the
 * room that `icon` takes, 16 + 22 + 14, so the visible line starts where the label does.
 */
const line = {
  height: 1,
  left: { width: 52, backgroundColor: color('card') },
  right: { width: '100%', backgroundColor: color('line') },
};
/**
 * `group` puts this same object between rows in all the cards, so changing it in place would
 * change every line at once.
 */
const separator = { type: 'cellseparator', separator: line };
/**
 * The right margin of 14 is repeated in the check mark of `speed` and in the padding of `toggle`,
 * which keeps the right edges of the rows in line.
 */
const arrow = { name: 'chevron-right', size: 16, color: color('muted'), margin: { right: 14 } };
/**
 * If the size or a margin changes here, `line.left.width` has to follow, or the lines no longer
 * start at the labels.
 */
const icon = (name: string) => ({ name, size: 22, color: color('accent'), margin: { left: 16, right: 14 } });
/**
 * The keys are the two states of a switch, written as property names. Rows, `push` and `mail`
 * share it, so that switches look alike on all these screens.
 */
const trackColor = { true: color('accent'), false: color('line') };
const screen = { backgroundColor: color('page'), padding: 16 };
/**
 * A card on a sub-screen. Where it is spread first, as in `deleteAll`, a margin can be added
 * without touching the other cards.
 */
const box = { backgroundColor: color('card'), padding: 16, border: { radius: 12 } };
/**
 * Colours alone: the range belongs to the place of use, as in `fontSize`.
 */
const slider = { minTrackColor: color('accent'), maxTrackColor: color('line'), thumbColor: color('accent') };

/**
 * `more` comes last, so it can add keys or replace the defaults. It replaces whole keys and merges
 * nothing: the first row of `Mein Abo` passes a new `label` and therefore has to repeat
 * `text('<user>')` beside its `alternative`.
 */
const select = (label: string, iconName: string, component: string, more: object = {}) => ({
  type: 'cellselect',
  label: text(label),
  elementIcon: icon(iconName),
  selectIcon: arrow,
  component,
  padding: { vertical: 13 },
  ...more,
});
/**
 * The vertical padding is 9, against 13 in `select`, since the switch needs more height than a
 * line of text. A `padding` in `more` would also drop the right margin of 14 unless it is given
 * again.
 */
const toggle = (label: string, iconName: string, action: string, more: object = {}) => ({
  type: 'cellswitch',
  label: text(label),
  elementIcon: icon(iconName),
  action,
  switch: { scale: 0.9, trackColor },
  padding: { vertical: 9, right: 14 },
  ...more,
});
/**
 * The rows made here share the setting `speechSpeed` and differ in their value, 0.8, 1 or 1.3, so
 * together they form one choice.
 */
const speed = (label: string, value: number) => ({
  type: 'celloption',
  label: text(label),
  settingName: 'speechSpeed',
  value,
  elementIcon: icon('volume-up'),
  checkIcon: { name: 'check', size: 18, color: color('accent'), margin: { right: 14 } },
  padding: { vertical: 13 },
});
/**
 * The radius makes a circle: 16 for the icon and 10 of padding on both sides give 36, and 18 is
 * half of that. A new size or padding needs a new radius.
 */
const counter = (name: string) => ({
  name,
  size: 16,
  color: color('accent'),
  padding: 10,
  margin: { right: 8 },
  backgroundColor: color('field'),
  border: { radius: 18 },
});
/**
 * Returns two entries, the title and the card, so callers spread the result. A separator goes
 * before each row except the first: three rows become row, line, row, line, row, with none at the
 * rounded edges. An empty list gives a title over an empty card.
 */
const group = (title: string, rows: object[]) => [
  { type: 'celltitle', label: text(title, 14, 'muted'), margin: { top: 22, bottom: 8, left: 6 } },
  {
    type: 'cellcontainer',
    backgroundColor: color('card'),
    border: { radius: 12 },
    elements: rows.flatMap((row, index) => (index === 0 ? [row] : [separator, row])),
  },
];

/**
 * Reaches its screen through the row `Geladene Ausgaben`. `separator` takes the bare `line` here,
 * not the wrapped `separator`, because that wrapper is an element of the settings table. The
 * `empty` part holds what there is to say when no edition has been loaded, so the two halves need
 * not match in style.
 */
const downloadedEditions = {
  frame: screen,
  item: {
    backgroundColor: color('card'),
    padding: 12,
    maxWidth: 640,
    circularRadius: 12,
    image: { widthFactor: 0.22, maxHeight: 140, margin: { right: 12 } },
    edition: { fontSize: 17, color: color('ink'), fontWeight: 'bold' },
    pubday: { format: 'dddd, D. MMMM YYYY', fontSize: 14, color: color('muted') },
    size: { fontSize: 13, color: color('muted') },
    deleteIcon: { name: 'trash', size: 22, color: color('alarm'), padding: 10 },
    alert: {
      title: 'Ausgabe löschen?',
      message: 'Sie können sie jederzeit wieder laden.',
      ok: 'Löschen',
      cancel: 'Behalten',
    },
  },
  separator: line,
  empty: {
    icon: { name: 'download', size: 48, color: color('accent') },
    title: { ...text('Keine Ausgabe auf dem Gerät', 20), ...serif },
    info: text('Geladene Ausgaben lesen Sie auch ohne Netz.', 15, 'muted'),
    padding: 32,
  },
};

/**
 * Two cards, one for deleting after a number of days and one for deleting everything now. The
 * second adds a top margin of 16 to keep them apart. The button that deletes at once has the alarm
 * colour and brings the words for a question first; keep both if the texts change.
 */
const deletion = {
  frame: { ...screen, maxWidth: 640 },
  deleteAfter: {
    frame: box,
    title: { ...text('Automatisch löschen', 18), fontWeight: 'bold' },
    value: text('nach %DAYS% Tagen', 16, 'accent'),
    slider,
    info: {
      ...text('Ältere Ausgaben verschwinden vom Gerät. Gemerkte Artikel bleiben.', 14, 'muted'),
      margin: { top: 4 },
    },
  },
  deleteAll: {
    frame: { ...box, margin: { top: 16 } },
    title: { ...text('Alles löschen', 18), fontWeight: 'bold' },
    button: {
      text: 'Geladene Ausgaben löschen',
      margin: { vertical: 12 },
      fontSize: 16,
      color: color('onAccent'),
      backgroundColor: color('alarm'),
      border: { radius: 8 },
    },
    alert: {
      title: 'Alle Ausgaben löschen?',
      message: 'Sie können sie jederzeit wieder laden.',
      ok: 'Löschen',
      cancel: 'Behalten',
    },
    info: text('Belegt: %DISCSPACEUSED% · Frei: %DISCSPACEAVAILABLE%', 14, 'muted'),
  },
};

/**
 * Pairs a slider with a sample article whose sizes, 24, 17 and 16, step down from title to story.
 * The range from 75 to 175 spans 100, which divides evenly by 10. `...slider` adds colours and has
 * no key in common with the range, so neither can overwrite the other.
 */
const fontSize = {
  frame: { backgroundColor: color('page') },
  innerframe: { padding: 16, maxWidth: 640 },
  content: {
    ...box,
    modifyFontSize: {
      iconLeft: { name: 'minus', size: 18, color: color('accent') },
      iconRight: { name: 'plus', size: 18, color: color('accent') },
      slider: { minValue: 75, maxValue: 175, steps: 10, ...slider },
    },
    elements: {
      title: { ...text('Nebel über der Brahle', 24), ...serif, margin: { top: 12 } },
      teaser: {
        ...text('So groß stehen die Artikel auf Ihrem Gerät.', 17),
        fontWeight: '600',
        margin: { vertical: 8 },
      },
      story: text(
        'Am Morgen lag das Tal still. Erst gegen neun Uhr hob sich der Nebel, und vom Markt her läutete es.',
        16,
      ),
    },
  },
};

/**
 * The corner radius is a plain `radius` on the item, whereas `box` keeps it under `border`, so
 * spreading `box` here would set a different key.
 */
const devices = {
  frame: { ...screen, maxWidth: 640 },
  separator: line,
  item: {
    backgroundColor: color('card'),
    radius: 12,
    padding: 14,
    label: { fontSize: 13, color: color('muted') },
    value: { fontSize: 16, color: color('ink') },
  },
};

/**
 * Holds both outcomes, `up2date` and `update`. Each has its own text with `%VERSION%`, and just
 * the second has a button, because there is nothing to do when the app is current.
 */
const version = {
  frame: { backgroundColor: color('page') },
  up2date: {
    icon: { name: 'check-circle', size: 48, color: color('ready'), margin: { top: 48, bottom: 16 } },
    version: { ...text('Version %VERSION%', 18), margin: { bottom: 8 } },
    info: text('Ihre App ist auf dem neuesten Stand.', 15, 'muted'),
  },
  update: {
    icon: { name: 'download', size: 48, color: color('accent'), margin: { top: 48, bottom: 16 } },
    info: { ...text('Version %VERSION% ist da.', 18), margin: { bottom: 20 } },
    button: { text: 'Jetzt aktualisieren', width: 220, fontSize: 16, space: 4 },
  },
};

/**
 * The keys `true` and `false` stand beside the card's own settings and hold the words for push
 * messages being allowed or not. The switch is in the first alone; the second sends the reader to
 * the settings of the device, and its text says so.
 */
const push = {
  frame: screen,
  title: { ...text('Nachrichten auf diesem Gerät', 18), fontWeight: 'bold', margin: { bottom: 12 } },
  content: {
    ...box,
    true: {
      title: text('Erlaubt', 17),
      info: text('Sie erfahren, sobald eine neue Ausgabe da ist.', 14, 'muted'),
      switch: { scale: 0.9, trackColor },
    },
    false: {
      title: text('Nicht erlaubt', 17),
      info: text('Tippen Sie hier, um Nachrichten in den Einstellungen des Geräts zu erlauben.', 14, 'muted'),
    },
  },
  selectIcon: { name: 'chevron-right', size: 16, color: color('muted'), margin: { left: 12 } },
};

/**
 * Used by the mail button of the service card, not by a row of its own. The switch offers to send
 * the app's log along, so its label has to stay clear about that.
 */
const mail = {
  title: 'Schreiben Sie uns',
  frame: screen,
  innerframe: { ...box, maxWidth: 640 },
  info: text('Fragen, Lob oder ein Fehler? Wir antworten werktags binnen eines Tages.', 16),
  switcharea: {
    label: text('Protokoll der App mitschicken', 15),
    switch: { scale: 0.9, trackColor },
    margin: { vertical: 12 },
  },
  button: {
    text: 'E-Mail schreiben',
    margin: { top: 12 },
    padding: 12,
    fontSize: 16,
    color: color('onAccent'),
    backgroundColor: color('accent'),
    border: { radius: 8 },
  },
};

/**
 * Spread into both contact buttons, phone and mail, so they stay equal in size and colour.
 */
const contactButton = { padding: 12, margin: { top: 12 }, backgroundColor: color('field'), border: { radius: 10 } };

/**
 * The order here is the order of the table: six groups, then three single elements that need no
 * card from `group`. Flags such as `checkLoggedIn` and `checkLandscape` are passed through as data
 * and are not evaluated here. The reading goal names its setting twice, in `settingName` and as
 * `%leseziel%` in the label; rename both together.
 */
const elements = [
  ...group('Mein Abo', [
    select('<user>', 'user', 'LoginScreen', { label: { ...text('<user>'), alternative: 'Anmelden' } }),
    select('Meine Berechtigungen', 'check-circle', 'AuthorizationsScreen', { checkLoggedIn: true }),
    select('Meine Geräte', 'device', 'UsedDevicesScreen', { checkLoggedIn: true, configUsedDevices: devices }),
  ]),
  ...group('Lesen', [
    select('Schriftgröße', 'text-height', 'FontSizeScreen', { configFontSize: fontSize }),
    select('Design', 'moon', 'DesignScreen', { checkDesign: true, value: text('%colorScheme%', 15, 'muted') }),
    toggle('Pfeile zum Blättern', 'chevron-right', 'pdfScrollButtons'),
    {
      type: 'celloptionnumber',
      label: text('Mein Leseziel: %leseziel% Seiten'),
      settingName: 'leseziel',
      value: 12,
      elementIcon: icon('star'),
      minusIcon: counter('minus'),
      plusIcon: counter('plus'),
      padding: { vertical: 7 },
    },
    toggle('Seiten in voller Breite', 'image', 'pageFullWidth', { checkLandscape: true }),
    toggle('Einzelne Seiten im Querformat', 'device', 'singlePageLandscape', { checkLandscape: true }),
    select('Untere Leiste', 'bars', 'EditBottomLineScreen'),
  ]),
  ...group('Vorlesen', [speed('Langsam', 0.8), speed('Normal', 1), speed('Schnell', 1.3)]),
  ...group('Nachrichten', [
    select('Ausgabe', 'newspaper', 'PreferredEditionScreen', { value: text('%newsStandDefEdition%', 15, 'muted') }),
    select('Themen', 'bell', 'NotificationScreen'),
    select('Erlaubnis', 'lock', 'PushSettingScreen', { configPushSettings: push }),
    toggle('Neue Ausgaben gleich laden', 'download', 'newsstandDownload'),
  ]),
  ...group('Ausgaben auf dem Gerät', [
    select('Geladene Ausgaben', 'download', 'DownloadedEditionsScreen', {
      configDownloadedEditions: downloadedEditions,
    }),
    select('Löschen', 'trash', 'DeleteEditionsAfterScreen', {
      configDeleteEditions: deletion,
      value: text('nach %archivedDeleteDays% Tagen', 15, 'muted'),
    }),
    toggle('Über Mobilfunk laden', 'wifi', 'mobileDownload'),
  ]),
  ...group('Über die App', [
    select('Hilfe', 'info', 'hilfe'),
    select('Zwei Wochen gratis', 'link', 'WebViewScreen', { url: '%ORIGIN%/konto/angebot' }),
    select('Datenschutz', 'lock', 'ConsentBannerSettingsScreen', { checkConsent: true }),
    select('Rechte der App', 'settings', 'appSettings'),
    select('Version', 'star', 'VersionScreen', { configVersion: version, value: text('%APPVERSION%', 15, 'muted') }),
  ]),
  {
    type: 'cellservice',
    title: { ...text('Leserservice', 18), fontWeight: 'bold' },
    label: text('Montag bis Sonnabend, 6 bis 18 Uhr', 15, 'muted'),
    backgroundColor: color('card'),
    border: { radius: 12 },
    margin: { top: 22 },
    padding: 16,
    contact: {
      phone: {
        ...contactButton,
        label: text('05555 01234', 15, 'accent'),
        icon: { name: 'phone', size: 20, color: color('accent'), margin: { right: 8 } },
      },
      mail: {
        ...contactButton,
        label: text('E-Mail', 15, 'accent'),
        icon: { name: 'envelope', size: 20, color: color('accent'), margin: { right: 8 } },
        component: 'ContactScreen',
        configMail: mail,
      },
    },
  },
  {
    type: 'cellbutton',
    label: { ...text('Danke fürs Lesen', 14, 'muted'), textAlign: 'center' },
    button: { border: { radius: 16, width: 1, color: color('line') }, padding: { horizontal: 16, vertical: 6 } },
    margin: { top: 24 },
  },
  { type: 'celltitle', label: text('Version %APPVERSION%', 13, 'muted'), margin: { top: 16, bottom: 32, left: 6 } },
];

/**
 * One column and one row make the single cell fill the page, so the table alone decides about its
 * inner spacing. `maxWidth` keeps rows from stretching across a wide tablet, where label and arrow
 * would drift far apart.
 */
export const settingsPage = {
  breakpoints,
  headerButtons: { title: 'Einstellungen' },
  grids: everywhere(
    page({ rows: 1, columns: 1, maxWidth: 680 }, [
      {
        x: 0,
        y: 0,
        columns: 1,
        rows: 1,
        contentType: 'settingsTable',
        settingsConfig: { frame: { backgroundColor: color('page') }, elements },
      },
    ]),
  ),
};
