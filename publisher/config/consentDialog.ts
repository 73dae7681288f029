/*
 * Describes the consent dialog as one plain object, put together when the module loads. link gives
 * texts, links and buttons a common look, and request builds on it for a service that readers can
 * switch on or off. %ORIGIN% stays in the addresses as plain text; nothing here fills it in.
 */
import { color, serif } from './look';

/**
 * more is spread last, so it can replace a default as well as add a key: the title's fontSize of
 * 26 wins over 16. The merge is shallow, so a nested object such as margin is taken as a whole.
 */
const link = (label: string, more: object = {}) => ({
  label,
  font: 'sans-serif',
  fontSize: 16,
  color: color('ink'),
  ...more,
});

/**
 * isProposed becomes the request's default: false for 'ruvivo', true for 'karten'. explanation is
 * a second link object, so its size of 14 leaves the label at 16.
 */
const request = (type: string, isProposed: boolean, label: string, explanation: string) => ({
  ...link(label, { fontWeight: 'bold' }),
  type,
  default: isProposed,
  frame: { padding: { vertical: 12 }, border: { top: { width: 1, color: color('line') } } },
  switch: { trackColor: { true: color('accent'), false: color('muted') }, thumbColor: '#ffffff' },
  explanation: link(explanation, {
    fontSize: 14,
    color: color('muted'),
    readmore: { numberOfLines: 2, color: color('accent') },
  }),
});

/** What the paper asks its readers before the first page. It is ready, but switched off. */
export const consentDialog = {
  enabled: false,
  type: 'zarn',
  mainframe: { backgroundColor: color('page') },
  // As high as the screen, so that a card would be half empty.
  frame: { backgroundColor: color('page'), margin: { horizontal: 12 }, maxWidth: 640 },
  header: {
    icon: { name: 'newspaper', size: 40, color: color('accent'), margin: { top: 16, bottom: 12 } },
    title: link('Ihre Daten, Ihre Wahl', { font: serif.font, fontSize: 26, textAlign: 'center' }),
    text: link('Die Morgenglocke läutet auch ohne diese Dienste. Entscheiden Sie, was dazukommt.', {
      textAlign: 'center',
    }),
  },
  requests: [
    request(
      'ruvivo',
      false,
      'Prospekte der Geschäfte',
      'Die Prospekte kommen von einem anderen Anbieter. Er erfährt dabei, welche Lokalausgabe Sie lesen und mit welchem Gerät, aber weder Ihren Namen noch Ihre Anschrift. Mehr steht unter https://morgenglocke.example/datenschutz.',
    ),
    request(
      'karten',
      true,
      'Karten in Artikeln',
      'Karten zeigen, wo etwas geschehen ist. Sie werden erst geladen, wenn ein Artikel eine hat.',
    ),
  ],
  links: [
    link('Datenschutz', {
      url: '%ORIGIN%/konto/datenschutz',
      fontSize: 14,
      color: color('accent'),
      margin: { top: 12 },
    }),
    link('Impressum', {
      url: '%ORIGIN%/konto/impressum',
      fontSize: 14,
      color: color('accent'),
      margin: { bottom: 20 },
    }),
  ],
  buttons: [
    { ...link('Alles erlauben'), type: 'submitall' },
    { ...link('Auswahl speichern'), type: 'submit' },
  ],
};
