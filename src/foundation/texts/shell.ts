/**
 * Holds the German and English texts of the app's own frame. `locale.ts` puts them under `shell`
 * in its built-in tables, so the nesting here becomes the dotted key: `play` within `player` is
 * read as `shell.player.play`. Renaming or moving a member therefore changes its key, and `locale`
 * answers an unknown key with an empty text, not with an error.
 */
const de = {
  share: 'Teilen',
  linkCopied: 'Der Link wurde kopiert.',
  back: 'Zurück',
  notAvailable: 'Dieser Bereich ist noch nicht verfügbar.',
  pageFault: 'Diese Seite kann nicht angezeigt werden.',
  calendarFault: 'Der Kalender kann gerade nicht angezeigt werden.',
  error: {
    title: 'Das hätte nicht passieren dürfen.',
    text: 'In der App ist ein Fehler aufgetreten. Sie können weiterlesen.',
    continue: 'Weiter',
  },
  otherTab: {
    title: 'Die App ist schon geöffnet',
    text: 'Sie läuft bereits in einem anderen Tab oder Fenster.',
    linkText: 'Der Link wurde dort geöffnet.',
    takeOver: 'Hier verwenden',
  },
  player: {
    play: 'Abspielen',
    pause: 'Pause',
    stop: 'Beenden',
    back: '30 Sekunden zurück',
    forward: '30 Sekunden vor',
    position: 'Position',
    open: 'Player öffnen',
    close: 'Player schließen',
    download: 'Herunterladen',
    remove: 'Download löschen',
    loading: 'Wird geladen',
  },
  clear: 'Leeren',
  hidePassword: 'Verbergen',
  showPassword: 'Anzeigen',
};

/**
 * The type makes the compiler demand the same members as in German. Without it a forgotten English
 * text would go unnoticed, since `locale` falls back to the German one at run time.
 */
const en: typeof de = {
  share: 'Share',
  linkCopied: 'The link was copied.',
  back: 'Back',
  notAvailable: 'This section is not available yet.',
  pageFault: 'This page can’t be shown.',
  calendarFault: 'The calendar can’t be shown right now.',
  error: {
    title: 'That should not have happened.',
    text: 'The app ran into an error. You can go on reading.',
    continue: 'Continue',
  },
  otherTab: {
    title: 'The app is already open',
    text: 'It is running in another tab or window.',
    linkText: 'The link was opened there.',
    takeOver: 'Use it here',
  },
  player: {
    play: 'Play',
    pause: 'Pause',
    stop: 'Stop',
    back: 'Back 30 seconds',
    forward: 'Forward 30 seconds',
    position: 'Position',
    open: 'Open player',
    close: 'Close player',
    download: 'Download',
    remove: 'Delete download',
    loading: 'Loading',
  },
  clear: 'Clear',
  hidePassword: 'Hide',
  showPassword: 'Show',
};

/** Texts of the app's frame: buttons for screen readers, error notices. */
export const shell = { de, en };
