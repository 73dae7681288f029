/*
 * Runs in the browser as the counterpart of the page view tests: it shows spreads of PDF pages in
 * a swipeable list and records what the views report. The tests drive it through the global
 * `reader`, first storing files, then showing spreads, then reading `ready` and `taps`. The pager
 * writes to that same object, so both sides share one state. It can also time a page turn, and a
 * plain drawing by pdf.js to compare with.
 */
import { GlobalWorkerOptions, getDocument } from 'pdfjs-dist/legacy/build/pdf.mjs';
import { useState } from 'react';
import { AppRegistry, FlatList, View } from 'react-native';
import { documents } from '@/platform/documents';
import { renderPageImage } from '@/platform/pageImage';
import { onPageTap, preparePages, ZarnPDF } from '@/platform/pageView';
import type { PageViewBox } from '@/platform/pageView/types';

export type Spread = { files: string[]; boxes?: PageViewBox[] };

const address = (file: string) => `${documents.root}pages/${file}`;
const style = () => ({ width: window.innerWidth, height: window.innerHeight });

/** A pager around page views, as simple as can be. */
function Pager({ spreads }: { spreads: Spread[] }) {
  const [current, setCurrent] = useState(0);
  const frame = style();
  // Draws only the current spread and its direct neighbours; others are blank views of the same
  // size, so offsets stay right. At the start `current` is 0, so spreads 0 and 1 are drawn and
  // spread 2 only after the first turn.
  const renderSpread = ({ item, index }: { item: Spread; index: number }) =>
    Math.abs(index - current) > 1 ? (
      <View style={frame} />
    ) : (
      <ZarnPDF
        style={frame}
        source={item.files.map(address)}
        pagenr={index + 1}
        pdfwidth={720}
        pdfheight={1020}
        containerWidth={frame.width}
        containerHeight={frame.height}
        boxes={item.boxes ?? noBoxes}
        maximumscale={4}
        doubletapzoomscale={2}
        renderscale={1}
        scale={1}
        isfocused={index === current}
        showboxes={false}
        showboxinfos={false}
        debug={false}
        toastclick={false}
        clickicon="/pages/mark.svg"
        clickiconsize={30}
        failuretext="Can't be shown"
        onReady={({ onReady, pageNr }) =>
          reader.ready.push({ pageNr, onReady, time: performance.now() - reader.begin })
        }
      />
    );
  return (
    <FlatList
      ref={(list) => {
        reader.list = list;
      }}
      horizontal
      pagingEnabled
      data={spreads}
      extraData={current}
      style={frame}
      renderItem={renderSpread}
      keyExtractor={(_, index) => String(index)}
      getItemLayout={(_, index) => ({ length: frame.width, offset: frame.width * index, index })}
      onScroll={({ nativeEvent }) => setCurrent(Math.round(nativeEvent.contentOffset.x / frame.width))}
      scrollEventThrottle={16}
    />
  );
}

/**
 * One array for all renders, so that spreads without boxes don't get a new `boxes` prop each time.
 */
const noBoxes: PageViewBox[] = [];

const pages = {
  list: undefined as FlatList<Spread> | null | undefined,
  begin: 0,
  ready: [] as { pageNr: number; onReady: boolean; time: number }[],
  taps: [] as string[],
  renderImage: (file: string) => renderPageImage(address(file), 0, 1),

  async store(files: string[]) {
    // The store has to be ready before the first write.
    await documents.ready();
    for (const file of files) {
      const answer = await fetch(`/paper/${file}`);
      await documents.write(address(file), new Uint8Array(await answer.arrayBuffer()));
    }
  },

  show(spreads: Spread[]) {
    // Times in `ready` count from here. The list itself isn't emptied, so a caller that shows
    // something again and waits for new reports has to clear it first.
    pages.begin = performance.now();
    // Each call registers a new component function, so the pager starts afresh at spread 0 instead
    // of keeping its state.
    AppRegistry.registerComponent('pager', () => () => <Pager spreads={spreads} />);
    AppRegistry.runApplication('pager', { rootTag: document.getElementById('root') });
  },

  prepare: (file: string) => preparePages({ source: [address(file)], style: style() }, new AbortController().signal),

  /** How long it takes until the next page stands where the reader looks. */
  async turnTo(index: number): Promise<number> {
    const begin = performance.now();
    pages.list?.scrollToIndex({ index, animated: false });
    const isThere = () =>
      [...document.querySelectorAll('canvas')].some((canvas) => Math.abs(canvas.getBoundingClientRect().x) < 1);
    // Waits at least one frame before looking, since the canvas of the old page may still stand at
    // x = 0 right after the scroll call.
    do await new Promise(requestAnimationFrame);
    while (!isThere());
    return performance.now() - begin;
  },

  /** How long the PDF renderer alone takes to put the page on the screen. */
  async bare(file: string): Promise<number> {
    const begin = performance.now();
    GlobalWorkerOptions.workerSrc = '/pdfjs/pdf.worker.min.mjs';
    const page = await (await getDocument({ url: documents.toUrl(address(file)) }).promise).getPage(1);
    const { width } = page.getViewport({ scale: 1 });
    // Fits the page to the window's width in device pixels: a page 720 wide in a window of 400 at
    // a pixel ratio of 2 gets 400 / 720 * 2 = 1.11, so the canvas is 800 pixels wide.
    const viewport = page.getViewport({ scale: (window.innerWidth / width) * window.devicePixelRatio });
    const canvas = Object.assign(document.createElement('canvas'), { width: viewport.width, height: viewport.height });
    await page.render({ canvas, viewport }).promise;
    document.body.append(canvas);
    return performance.now() - begin;
  },
};

declare global {
  var reader: typeof pages;
}
// A tap that is to open a link is recorded differently from one on the box itself, as `link of ad`
// against `ad`.
onPageTap(({ box, openWebview }) => pages.taps.push(openWebview ? `link of ${box.boxId}` : `${box.boxId}`));
globalThis.reader = pages;
