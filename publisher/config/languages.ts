/** Texts in which this newspaper differs from the app's own. */
export const german = {
  global: { advertisement: 'Anzeige' },
  login: {
    subscriberTitle: 'Mein Abo der Morgenglocke',
    forgot: 'Passwort vergessen?',
  },
  publications: { notavailable: 'Diese Ausgabe ist nicht verfügbar' },
};

export const english = {
  login: {
    subscriberTitle: 'My Morgenglocke subscription',
    forgot: 'Forgot your password?',
  },
  publications: { notavailable: 'This edition is not available' },
};
