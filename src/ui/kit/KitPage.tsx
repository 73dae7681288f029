/*
 * Lays out the building blocks of the app's screens in titled sections on one scrolling page. The
 * small components below each show one kind of block and hold the state it needs, such as the
 * pager's position or the open dialog, while `KitPage` puts them in order and keeps the last
 * message from the web page. Colours and icons come from the configuration and the chosen design,
 * so a press on a design button redraws the page in it.
 */
import { type ReactNode, useRef, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useConfig } from '@/config/accessors/configValue';
import { designValueList } from '@/config/look/designValueList';
import { useAppDispatch } from '@/store/hooks';
import { setColorScheme } from '@/store/slices/settingsReducer';
import { addBackgroundGradient } from '../look/backgrounds';
import { useListingAreaBgndColor, useListingLabelColor } from '../look/listingColors';
import { useDefaultColors } from '../look/useDefaultColors';
import { DismissibleModal } from './DismissibleModal';
import { HeaderView } from './HeaderView';
import { IconViewConfig } from './IconViewConfig';
import type { IconEntry } from './icons';
import { NoConnection } from './NoConnection';
import { ReadMoreText } from './ReadMoreText';
import { ScrollButtons } from './ScrollButtons';
import { TGButton } from './TGButton';
import { useScrollPlace } from './useScrollPlace';
import { ViewWait } from './ViewWait';
import { type PagerHandle, ZarnViewPager } from './ZarnViewPager';
import { ZarnWebView } from './ZarnWebView';

// Everything that screens are made of, on one page for developers.

const tints = ['#3b6ea5', '#8a4f7d', '#4c8c5b', '#b5742d', '#6b6b83', '#a5413b'];

/**
 * Has to fill more than the three lines that `ReadMoreText` gets below, or there would be nothing
 * to unfold. The Android test finds it by its first words.
 */
const story =
  'Der neue Steg am Hafen ist fertig. Seit dem Morgen legen dort wieder Fähren an, und die ersten Gäste haben ihn ' +
  'schon betreten. Mehr dazu auf https://www.example.org/steg (mit Bildern) oder über redaktion@example.org. Am ' +
  'Nachmittag spielt die Kapelle, danach gibt es Kuchen für alle, die beim Bau geholfen haben.';

/**
 * The button sends a string through the bridge of the web view; it arrives in `onMessage` as
 * `nativeEvent.data` and is drawn under the frame. The viewport tag keeps phones from laying the
 * page out at desktop width and shrinking it.
 */
const page = `<!doctype html><meta name="viewport" content="width=device-width"><body style="font:16px sans-serif">
<p>Eine Seite im Rahmen.</p><button onclick="ReactNativeWebView.postMessage('Gruß aus dem Rahmen')">Grüßen</button>`;

/**
 * The title passes through `HeaderView` as if it were a title from the configuration, so the
 * headings of this page exercise that component too.
 */
function Section({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View style={styles.section}>
      <HeaderView titleConfig={{ text: title, fontSize: 18, fontWeight: 'bold', color: useListingLabelColor() }} />
      {children}
    </View>
  );
}

/**
 * Shows the button's variants next to each other: alarm colour, running activity, a second text
 * with a set height and border, and a text too long for its width of 180. None of them is given an
 * `onPress`.
 */
function Buttons() {
  return (
    <View style={styles.row}>
      <TGButton text="Weiter" />
      <TGButton text="Löschen" useAlarmColor />
      <TGButton text="Laden" showActivity activityColor="#fff" minWidth={120} />
      <TGButton text="Ausgabe laden" text2="12 MB" height={50} borderWidth={1} />
      <TGButton text="Ein langer Text, der nicht auf diesen Knopf passt" width={180} />
    </View>
  );
}

/**
 * A row of coloured tiles with arrow buttons to scroll it. The six colours are used twice, so a
 * colour can't serve as key. Twelve tiles of 90 plus a margin of 8 make 1176, more than the 868
 * that the page offers at its widest (900 less 16 on each side), so there is something to scroll
 * at any window size.
 */
function Strip() {
  // Shared with `ScrollButtons`, which gets the list itself and not just its position.
  const list = useRef<ScrollView>(null);
  // Zero by zero until the first layout, then the size of the surrounding view, which is the
  // visible part of the list and not its content.
  const [contDims, setContDims] = useState({ width: 0, height: 0 });
  // Both halves have to come from this one call: `list` is spread on the scroll view and `buttons`
  // on the arrows, which ties the two together.
  const place = useScrollPlace();
  return (
    <View style={styles.strip} onLayout={({ nativeEvent }) => setContDims(nativeEvent.layout)}>
      <ScrollView ref={list} horizontal {...place.list}>
        {[...tints, ...tints].map((backgroundColor, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the tiles never change
          <View key={index} style={[styles.tile, { backgroundColor }]} />
        ))}
      </ScrollView>
      <ScrollButtons
        config={{ enabled: true, color: '#fff', backgroundColor: '#000', border: { radius: 4 } }}
        scrollView={list}
        scrollType="scrollview"
        contDims={contDims}
        {...place.buttons}
      />
    </View>
  );
}

/**
 * Six coloured pages to swipe through, with two buttons that turn them through the pager's handle.
 */
function Pager() {
  const pager = useRef<PagerHandle>(null);
  // Set only when the pager reports a selected page, never by the buttons, so it also follows a
  // swipe. The buttons count from it and stay within the pages: on the first, "Zurück" asks for
  // max(-1, 0) = 0, on the last, "Vor" asks for min(6, 5) = 5.
  const [position, setPosition] = useState(0);
  return (
    <>
      <ZarnViewPager
        ref={pager}
        style={styles.pager}
        showPageIndicator
        onPageSelected={({ nativeEvent }) => setPosition(nativeEvent.position)}
      >
        {tints.map((backgroundColor, index) => (
          <View key={backgroundColor} style={[styles.page, { backgroundColor }]}>
            <Text style={styles.pageText}>Seite {index + 1}</Text>
          </View>
        ))}
      </ZarnViewPager>
      <View style={styles.row}>
        <TGButton text="Zurück" onPress={() => pager.current?.setPage(Math.max(position - 1, 0))} />
        <TGButton text="Vor" onPress={() => pager.current?.setPage(Math.min(position + 1, tints.length - 1))} />
      </View>
    </>
  );
}

/**
 * One dialog that opens in the middle or from the bottom. The pressable backdrop of
 * `DismissibleModal` encloses the content, so a press on the dialog's own text closes it too; only
 * the button takes the press for itself.
 */
function Dialogs() {
  // Undefined means closed. A single value says both whether the dialog is open and where, so the
  // two places can't be open at once. The button, the backdrop and the back key all close it by
  // setting undefined.
  const [open, setOpen] = useState<'middle' | 'bottom'>();
  const { bgndItemColor, textColor } = useDefaultColors();
  return (
    <View style={styles.row}>
      <TGButton text="Dialog in der Mitte" onPress={() => setOpen('middle')} />
      <TGButton text="Dialog von unten" onPress={() => setOpen('bottom')} />
      <DismissibleModal
        visible={open !== undefined}
        bottom={open === 'bottom'}
        transparent
        animationType={open === 'bottom' ? 'slide' : 'none'}
        duration={150}
        onDismiss={() => setOpen(undefined)}
        modalContainerStyle={[styles.dialog, { backgroundColor: bgndItemColor }]}
        childrenContainerStyle={styles.dialogContent}
      >
        <Text style={[styles.text, { color: textColor }]}>Ein Druck neben die Knöpfe schließt den Dialog.</Text>
        <TGButton text="Schließen" onPress={() => setOpen(undefined)} />
      </DismissibleModal>
    </View>
  );
}

export function KitPage() {
  // The design buttons write their choice to the store, not to state of this page, so it stays in
  // force after the page is left.
  const dispatch = useAppDispatch();
  // Without icons in the configuration the list is empty and only the "unknown" one is drawn.
  // Names serve as keys, so each should occur once.
  const icons = useConfig<IconEntry[]>('icons', []);
  const color = useListingLabelColor();
  const backgroundColor = useListingAreaBgndColor();
  // The last string that the framed page has sent; a new one replaces it.
  const [message, setMessage] = useState('');
  // The icon named "unknown" is there on purpose, to show the orange square. It logs two errors
  // when the page mounts, and the Android test expects exactly these, so a new section that logs
  // an error makes that test fail.
  return (
    <ScrollView style={{ backgroundColor }} contentContainerStyle={styles.content} testID="kit">
      <Section title="Design">
        <View style={styles.row}>
          {designValueList().map(({ label, title }) => (
            <TGButton key={label} text={title} onPress={() => dispatch(setColorScheme(label))} />
          ))}
        </View>
      </Section>
      <Section title="Knöpfe">
        <Buttons />
      </Section>
      <Section title="Symbole">
        <View style={styles.row}>
          {icons.map(({ name }) => (
            <IconViewConfig key={name} name={name} size={28} color={color} />
          ))}
          <IconViewConfig name="unknown" size={28} />
        </View>
      </Section>
      <Section title="Liste mit Pfeilen">
        <Strip />
      </Section>
      <Section title="Seiten zum Blättern">
        <Pager />
      </Section>
      <Section title="Dialoge">
        <Dialogs />
      </Section>
      <Section title="Langer Text">
        <ReadMoreText
          text={story}
          lines={3}
          textStyle={[styles.text, { color }]}
          readMoreStyle={[styles.more, { color }]}
        />
      </Section>
      <Section title="Webseite">
        <ZarnWebView
          style={styles.web}
          accessibilityLabel="Webseite"
          source={{ html: page }}
          onMessage={({ nativeEvent }) => setMessage(nativeEvent.data)}
        />
        <Text style={[styles.text, { color }]}>{message}</Text>
      </Section>
      <Section title="Warten, ohne Netz, Verlauf">
        <View style={styles.boxes}>
          <View style={styles.box}>
            <ViewWait />
          </View>
          <View style={styles.box}>
            <NoConnection />
          </View>
          <View style={styles.box}>
            {addBackgroundGradient(<Text style={styles.pageText}>Verlauf</Text>, {
              backgroundGradient: ['#3b6ea5', 'rgba(59, 110, 165, 0.2)'],
            })}
          </View>
        </View>
      </Section>
    </ScrollView>
  );
}

/**
 * Strip, pager, web view and boxes have set heights because a scrolling page gives its children no
 * height to fill: a page with `flex: 1` would collapse in a pager without one. With a line height
 * of 24 the folded text takes 3 × 24 = 72. The content stops growing at a width of 900 and is
 * centred from there on.
 */
const styles = StyleSheet.create({
  content: { padding: 16, gap: 24, maxWidth: 900, width: '100%', alignSelf: 'center' },
  section: { gap: 12 },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, alignItems: 'center' },
  strip: { height: 120 },
  tile: { width: 90, height: 120, marginRight: 8, borderRadius: 4 },
  pager: { height: 200 },
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  pageText: { color: '#fff', fontSize: 20, padding: 12 },
  dialog: { borderRadius: 8, margin: 16, padding: 20, maxWidth: 400 },
  dialogContent: { gap: 16 },
  text: { fontSize: 16, lineHeight: 24 },
  more: { fontSize: 16, fontWeight: 'bold', textDecorationLine: 'underline' },
  web: { height: 120 },
  boxes: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  box: { width: 260, height: 160 },
});
