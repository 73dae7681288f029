/*
 * Joins page pictures, sharper details, tap marks, gestures and keys on one element into a surface
 * that can be zoomed. Input becomes a wanted position for the motion, which is given `limit` to
 * hold it inside the pages and `show` to place the layers. Each `show` restarts a timer, and
 * `sharpen` refreshes the details once it runs out. A new size or source goes through `draw`,
 * which swaps the pictures and returns to the whole page. All functions share the current props,
 * frame, scroller and marks as closure variables, so handlers read the latest values.
 */
import { enclose, type Point } from '../pageDrawing/geometry';
import type { Frame, PageLibrary } from '../pageDrawing/pageLibrary.dom';
import { boxAt, unitsOf } from './boxes';
import { createDetails } from './details.dom';
import { watchGestures } from './gestures.dom';
import { type KeyMove, watchKeys } from './keys.dom';
import { placeLayer } from './layers.dom';
import { createMarks, type Mark, markAt } from './marks.dom';
import { createMotion } from './motion.dom';
import { createStage } from './stage.dom';
import { findScroller, seenWindow } from './surroundings.dom';
import type { PageViewBox, ZarnPDFProps, ZarnPDFReady } from './types';
import { holdInside, isZoomed, offScreen, WHOLE, type Zoom, zoomAround } from './zoom';

export type PageSurfaceProps = Pick<
  ZarnPDFProps,
  | 'source'
  | 'pagenr'
  | 'pdfwidth'
  | 'pdfheight'
  | 'rightsize'
  | 'boxes'
  | 'maximumscale'
  | 'doubletapzoomscale'
  | 'dpi'
  | 'backgndColor'
  | 'clickicon'
  | 'clickiconsize'
  | 'isfocused'
  | 'failuretext'
>;

export type PageSurfaceEvents = {
  onReady(event: ZarnPDFReady, source: string[]): void;
  onTap(box: PageViewBox, isMark: boolean): void;
  onZoom(isZoomed: boolean): void;
};

export type PageSurface = { update(props: PageSurfaceProps): void; destroy(): void };

/** How long the pages must rest before what is seen of them is drawn anew. */
const REST = 90;
const WHEEL_STEP = 0.002;
/** A pinch on a touchpad comes as small turns of the wheel. */
const PINCH_STEP = 0.01;
const POINTS_AN_INCH = 72;

/** Fills the element with pages that the reader can zoom, move and tap. */
export function createPageSurface(
  element: HTMLElement,
  library: PageLibrary,
  first: PageSurfaceProps,
  events: PageSurfaceEvents,
): PageSurface {
  const closing = new AbortController();
  const stage = createStage(element, library);
  const details = createDetails(element, library);
  const motion = createMotion(limit, show);
  let props = first;
  let frame: Frame = { width: 0, height: 0, density: 1 };
  let scroller: HTMLElement | undefined;
  let marks: Mark[] = [];
  let drawing = new AbortController();
  // Kept as one object because `update` changes its urgency in place, after the library has
  // already received it for a drawing.
  let order = { urgency: urgency(), signal: drawing.signal };
  let rest: ReturnType<typeof setTimeout> | undefined;
  let shownAt = WHOLE;

  function urgency() {
    return props.isfocused ? ('page' as const) : ('neighbour' as const);
  }

  // At zoom 1 or below the offset is dropped too. Above it, pages 400 wide at zoom 2 in a window
  // 400 wide may have an x from -400 to 0.
  function limit(wanted: Zoom): Zoom {
    const places = stage.places();
    if (wanted.zoom <= 1 || places.length === 0) return WHOLE;
    return holdInside(wanted, enclose(places), seenWindow(element, frame, scroller));
  }

  function show(at: Zoom) {
    for (const layer of [...stage.layers(), ...details.layers(), ...marks]) placeLayer(layer, at, frame.density);
    // The surroundings take over where the reader is on the page.
    if (scroller && at.zoom === 1 && shownAt.zoom > 1) scroller.scrollTop -= shownAt.y;
    // Compares with the position shown before, so `shownAt` may only be replaced further down.
    // Moves that stay on one side of the threshold report nothing.
    if (isZoomed(at) !== isZoomed(shownAt)) {
      allowTouches(at);
      events.onZoom(isZoomed(at));
    }
    shownAt = at;
    details.stop();
    sharpenSoon();
  }

  /** What the browser may do with fingers on the pages: as long as they are whole, they can be swiped away. */
  function allowTouches(at: Zoom) {
    const whole = scroller ? 'pan-x pan-y' : 'pan-x';
    element.style.touchAction = isZoomed(at) ? 'none' : whole;
  }

  // Each call starts the wait again, so a long drag or scroll leads to one refresh after its end.
  function sharpenSoon() {
    clearTimeout(rest);
    rest = setTimeout(sharpen, REST);
  }

  function sharpen() {
    if (!props.isfocused) return;
    // A dpi of 144 gives 2 pixels a point as the upper bound; without a dpi there is none.
    const finest = props.dpi ? props.dpi / POINTS_AN_INCH : Number.POSITIVE_INFINITY;
    const window = seenWindow(element, frame, scroller);
    details.refresh(stage.pages(), { at: motion.position(), window, density: frame.density, finest });
  }

  // Keeps the zoom between 1 and `maximumscale`, with the point staying where it is: at a maximum
  // of 4, a wanted 6 becomes 4.
  const zoomTo = (zoom: number, point: Point): Zoom =>
    zoomAround(motion.position(), Math.min(props.maximumscale, Math.max(1, zoom)), point);

  // Needs the places of the stage, so it runs after `stage.show`. The `show` at the end puts the
  // new marks at the current position.
  function drawMarks() {
    for (const mark of marks) mark.element.remove();
    marks = createMarks(props, stage.places());
    element.append(...marks.map((mark) => mark.element));
    show(motion.position());
  }

  async function draw() {
    drawing.abort();
    drawing = new AbortController();
    const { signal } = drawing;
    order = { urgency: urgency(), signal };
    // Read before the wait, as `props` may be replaced meanwhile. `onReady` thus names the source
    // that was really drawn.
    const { source, pagenr, failuretext = '' } = props;
    try {
      const reasons: string[] = [];
      const pictures = await library.drawPages(source, frame, order, (reason) => reasons.push(reason));
      details.clear();
      stage.show(pictures, frame, failuretext);
      motion.jump(WHOLE);
      drawMarks();
      // A page that couldn't be drawn has no picture, so one gap among two pages makes this false
      // and adds the collected reasons.
      const onReady = pictures.every(Boolean);
      events.onReady({ onReady, pageNr: pagenr, ...(!onReady && { reason: reasons.join(', ') }) }, source);
    } catch (error) {
      // A drawing given up for a newer one, or by `destroy`, ends silently; other errors go on.
      if (!signal.aborted) throw error;
    }
  }

  function fit() {
    const { clientWidth: width, clientHeight: height } = element;
    const density = window.devicePixelRatio;
    const isSame = width === frame.width && height === frame.height && density === frame.density;
    // An element without a size, as when it's hidden, keeps its former frame, so coming back at
    // the same size draws nothing anew.
    if (isSame || width === 0 || height === 0) return;
    frame = { width, height, density };
    scroller = findScroller(element);
    // The browser ignores a listener that is added twice, so later changes of size don't double it
    // on the same scroller.
    scroller?.addEventListener('scroll', sharpenSoon, { signal: closing.signal, passive: true });
    allowTouches(WHOLE);
    details.clear();
    stage.stretch(frame);
    motion.jump(WHOLE);
    void draw();
  }

  function tap(point: Point) {
    // Marks come first, as one may lie on a box.
    const mark = markAt(point, marks, motion.position(), props.clickiconsize);
    if (mark) return events.onTap(mark.box, true);
    // Boxes are looked up where they lie at zoom 1: at zoom 2 and x -100, a tap at 300 means (300
    // + 100) / 2 = 200.
    const { x, y } = offScreen({ ...point, width: 0, height: 0 }, motion.position());
    const box = boxAt({ x, y }, props.boxes, stage.places(), unitsOf(props));
    if (box) events.onTap(box, false);
  }

  function pressKey(move: KeyMove): boolean {
    if (!props.isfocused) return false;
    const at = motion.position();
    if ('by' in move) {
      if (isZoomed(at)) motion.jump({ ...at, x: at.x + move.by.x, y: at.y + move.by.y });
      // `at` is the position before the jump. While the pages are whole, the key is reported as
      // unused.
      return isZoomed(at);
    }
    // Zooms around the middle of the part in sight, which differs from the middle of the frame
    // when that is partly scrolled away.
    const { x, y, width, height } = seenWindow(element, frame, scroller);
    motion.glide(zoomTo(at.zoom * move.factor, { x: x + width / 2, y: y + height / 2 }));
    return true;
  }

  watchKeys(element, pressKey, closing.signal);
  watchGestures(
    element,
    {
      holdsDrags: () => isZoomed(motion.position()),
      onTouch: motion.stop,
      onMove(from, to, factor) {
        // What lay under `from` ends under `to`. From the whole page with factor 2, `from.x` 100
        // and `to.x` 120, x is -100 + 20 = -80, and 100 × 2 - 80 = 120.
        const zoomed = zoomTo(motion.position().zoom * factor, from);
        motion.jump({ ...zoomed, x: zoomed.x + to.x - from.x, y: zoomed.y + to.y - from.y });
      },
      onRelease(speed) {
        // A pinch that ends just above 1, up to 1.01, settles on the whole page.
        if (isZoomed(motion.position())) motion.throwAt(speed);
        else motion.jump(WHOLE);
      },
      onTap: tap,
      onDoubleTap(point) {
        motion.glide(zoomTo(isZoomed(motion.position()) ? 1 : props.doubletapzoomscale, point));
      },
      onWheel(point, { deltaX, deltaY, ctrlKey }) {
        const at = motion.position();
        if (!ctrlKey && Math.abs(deltaX) > Math.abs(deltaY)) {
          if (isZoomed(at)) motion.jump({ ...at, x: at.x - deltaX });
          return isZoomed(at);
        }
        // A plain turn over whole pages is left to the scroller around them.
        if (!ctrlKey && scroller && !isZoomed(at)) return false;
        // The exponent makes equal turns equal factors: a `deltaY` of -100 zooms by exp(0.2),
        // about 1.22, and 100 undoes it.
        motion.jump(zoomTo(at.zoom * Math.exp(-deltaY * (ctrlKey ? PINCH_STEP : WHEEL_STEP)), point));
        return true;
      },
    },
    closing.signal,
  );
  const sizes = new ResizeObserver(fit);
  sizes.observe(element);
  // Former and next props are the same here, so this only sets the background; `fit` starts the
  // first drawing.
  update(first);
  fit();

  function update(next: PageSurfaceProps) {
    const former = props;
    props = next;
    element.style.backgroundColor = next.backgndColor ?? '';
    // Compared by content, so a new array with the same files draws nothing. Before the frame has
    // a size, drawing is left to `fit`.
    if (next.source.join() !== former.source.join() && frame.width > 0) void draw();
    if (next.isfocused !== former.isfocused) {
      order.urgency = urgency();
      library.queue.reorder();
      if (next.isfocused) {
        sharpenSoon();
      } else {
        details.clear();
        motion.jump(WHOLE);
      }
    }
    // Compared by identity: boxes changed within the same array go unnoticed.
    if (next.boxes !== former.boxes || next.clickicon !== former.clickicon) drawMarks();
  }

  return {
    update,
    destroy() {
      closing.abort();
      drawing.abort();
      clearTimeout(rest);
      sizes.disconnect();
      motion.stop();
      details.clear();
      stage.clear();
    },
  };
}
