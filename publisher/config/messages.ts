import { consentDialog } from './consentDialog';
import { color, serif } from './look';

const title = (text: string) => ({
  text,
  ...serif,
  fontSize: 30,
  fontWeight: 'bold',
  color: '#15323c',
  textAlign: 'center',
});
const info = (text: string) => ({ text, fontSize: 17, color: '#15323c', textAlign: 'center', margin: { top: 12 } });
const imageBackground = {
  name: { portrait: 'willkommen.jpg', landscape: 'willkommen-quer.jpg' },
  resizeMode: 'cover',
  gradient: ['#ffffff66', '#ffffffcc'],
};
const button = (text: string) => ({
  label: { text, fontSize: 17, fontWeight: 'bold', color: color('onAccent') },
  frame: { backgroundColor: color('accent'), height: 50, border: { radius: 25 }, margin: 16, maxWidth: 420 },
});
const choice = (isChosen: boolean) => ({
  label: { text: '', fontSize: 17, color: '#15323c' },
  frame: { height: 48, backgroundColor: isChosen ? '#ffffffdd' : '#ffffff55', border: { radius: 10 } },
});

/** Everything that may come up around the start. The welcome is ready, but switched off. */
export const messages = {
  version: 0,
  emergencyUrl: '',
  message: { item: [] },
  startupInfo: { enabled: false, item: [], index: 0 },
  startupRequest: consentDialog,
  onboarding: {
    enabled: false,
    counter: 0,
    scrollEnabled: false,
    pageControl: {
      indicatorSize: 8,
      marginHorizontal: 4,
      pageIndicatorTintColor: '#15323c55',
      currentPageIndicatorTintColor: '#15323c',
      frame: { backgroundColor: 'transparent', padding: 12 },
    },
    pages: [
      {
        index: 1,
        imageBackground,
        title: title('Guten Morgen!'),
        info: info('Die Morgenglocke läutet jetzt auch auf Ihrem Gerät, werktags ab Mitternacht.'),
        nextButton: button('Los geht es'),
      },
      {
        index: 2,
        imageBackground,
        title: title('Wo sind Sie zu Hause?'),
        info: {
          content: {
            mode: 'sectionlist',
            itemSelected: choice(true),
            itemUnselected: choice(false),
            frame: { padding: 16 },
          },
        },
        action: 'askSectionlist',
        nextButton: button('Diese Ausgabe lesen'),
      },
    ],
  },
};
