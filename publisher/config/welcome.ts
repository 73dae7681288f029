/*
 * Holds the four pages that greet a new reader, along with the startup help and the change that
 * enables both. The pages run by index from greeting to region, consent and notifications, and
 * each has a button that leads on. Actions sit in different places: on the page itself for the
 * region, on the next button for consent, and on a separate function button for notifications, so
 * that the reader can skip these. The small builders keep the texts and buttons alike from page to
 * page.
 */
import { serif } from './look';

/**
 * A fixed value that doesn't pass through color(), so a change to the palette leaves these pages
 * as they are.
 */
const ink = '#15323c';

const title = (text: string) => ({
  text,
  ...serif,
  fontSize: 30,
  color: ink,
  textAlign: 'center',
  maxWidth: 520,
  margin: { horizontal: 24 },
});
const info = (text: string) => ({
  text,
  fontSize: 17,
  lineHeight: 25,
  color: ink,
  textAlign: 'center',
  maxWidth: 480,
  margin: { top: 12, bottom: 12, horizontal: 24 },
});
/**
 * One object for all four pages. The last two hex digits are opacity: white goes from 40 percent
 * (66) to 90 percent (e6), which keeps the dark text readable over the photograph.
 */
const imageBackground = {
  name: { portrait: 'willkommen.jpg', landscape: 'willkommen-quer.jpg' },
  resizeMode: 'cover',
  gradient: ['#ffffff66', '#ffffffe6'],
};
/**
 * The radius is half the height, which rounds the ends completely. Change both together.
 */
const button = (text: string) => ({
  label: { text, fontSize: 17, fontWeight: 'bold', color: '#ffffff' },
  frame: {
    backgroundColor: '#0f5c66',
    height: 50,
    border: { radius: 25 },
    margin: { vertical: 8, horizontal: 24 },
    maxWidth: 420,
  },
});
const quietButton = (text: string) => ({
  label: { text, fontSize: 16, color: '#0f5c66' },
  frame: { backgroundColor: 'transparent', height: 44, margin: { horizontal: 24 }, maxWidth: 420 },
});
/**
 * Builds both states of a row in the region list. Height, margin and padding don't depend on
 * isChosen, so a row keeps its place when it is tapped, and just weight and colours change.
 */
const choice = (isChosen: boolean) => ({
  label: { fontSize: 17, fontWeight: isChosen ? 'bold' : 'normal', color: isChosen ? '#ffffff' : ink },
  frame: {
    height: 48,
    backgroundColor: isChosen ? '#0f5c66' : '#ffffffcc',
    border: { radius: 10 },
    margin: { vertical: 4 },
    padding: { horizontal: 28 },
  },
});

/** The first minute with the app. It is ready, but switched off: `--welcome` or the desk switch it on. */
export const welcome = {
  enabled: false,
  counter: 0,
  scrollEnabled: false,
  pageControl: {
    indicatorSize: 8,
    marginHorizontal: 4,
    pageIndicatorTintColor: '#15323c55',
    currentPageIndicatorTintColor: ink,
    frame: { backgroundColor: 'transparent', padding: 12 },
  },
  pages: [
    {
      index: 1,
      imageBackground,
      backgroundColor: '#e7eef0',
      title: title('Guten Morgen!'),
      info: info('Die Morgenglocke läutet jetzt auch auf Ihrem Gerät: die ganze Zeitung, ab Mitternacht.'),
      nextButton: button('Weiter'),
    },
    {
      index: 2,
      imageBackground,
      backgroundColor: '#e7eef0',
      title: title('Wo sind Sie zu Hause?'),
      info: {
        content: {
          mode: 'sectionlist',
          itemSelected: choice(true),
          itemUnselected: choice(false),
          frame: { padding: 16, justifyContent: 'center', alignItems: 'stretch' },
          multiSelection: true,
        },
      },
      action: 'askSectionlist',
      nextButton: button('Weiter'),
    },
    {
      index: 3,
      imageBackground,
      backgroundColor: '#e7eef0',
      title: title('Ihre Daten'),
      info: info('Sie entscheiden, welche Dienste die App nutzen darf. Später ändern Sie das in den Einstellungen.'),
      nextButton: { ...button('Auswählen und weiter'), action: 'askConsent' },
    },
    {
      index: 4,
      imageBackground,
      backgroundColor: '#e7eef0',
      title: title('Die neue Ausgabe ist da'),
      info: info('Möchten Sie eine Nachricht bekommen, sobald Ihre Zeitung gelesen werden kann?'),
      functionButton: { ...button('Ja, gern'), action: 'askNotification' },
      nextButton: quietButton('Überspringen'),
    },
  ],
};

/** Help before the tabs, switched off as well. */
export const startupInfo = {
  enabled: false,
  item: ['%ORIGIN%/konto/hilfe', '%ORIGIN%/konto/wanderkarte'],
  index: 1,
};

/** What becomes of the document when new readers are welcomed. */
export const welcomeOn = { onboarding: { enabled: true }, startupRequest: { enabled: true } };
