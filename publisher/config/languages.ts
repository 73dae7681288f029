/** Texts in which this newspaper differs from the app's own. */
export const german = {
  global: { advertisement: 'Anzeige' },
  login: {
    subscriberTitle: 'Mein Abo der Morgenglocke',
    forgot: 'Passwort vergessen?',
  },
  publications: { notavailable: 'Heute ist die Morgenglocke noch nicht erschienen' },
};

export const english = {
  login: {
    subscriberTitle: 'My Morgenglocke subscription',
    forgot: 'Forgot your password?',
  },
  publications: { notavailable: "Today's Morgenglocke is not out yet" },
};
