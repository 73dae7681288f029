import { type ReactNode, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { Animated, type GestureResponderEvent, Platform, View } from 'react-native';
import type { Point, Size } from '@/platform/pageDrawing/geometry';
import { holdInside, isZoomed, WHOLE, type Zoom, zoomAround } from '@/platform/pageView/zoom';

type Props = Size & {
  /** What can be zoomed; fills the view. */
  children: ReactNode;
  maxZoom: number;
  /** Answers true when it has dealt with a double tap at this zoom; else that zooms. */
  onDoubleTap?: (zoom: number) => boolean;
  /** In a pager: one finger turns what isn't zoomed, and the pager must hold still while this is true. */
  onHeld?: (isHeld: boolean) => void;
  /** False shows the whole content again, for a page that is out of sight. */
  isActive?: boolean;
};

type Grip = { fingers: number; center: Point; span: number };
type Tap = Point & { time: number };

const DOUBLE_TAP = 300;
const TAP_REACH = 24;
const STEP = 2;
const WHEEL_SPEED = 0.002;

/** Else the browser would zoom the whole app. */
const frame = (touchAction: 'none' | 'pan-x') =>
  ({ overflow: 'hidden', ...(Platform.OS === 'web' && { touchAction }) }) as const;

const distance = (a: Point, b: Point) => Math.hypot(a.x - b.x, a.y - b.y);

function readGrip({ nativeEvent }: GestureResponderEvent): Grip {
  const points = nativeEvent.touches.map(({ pageX, pageY }) => ({ x: pageX, y: pageY }));
  const [first = { x: nativeEvent.pageX, y: nativeEvent.pageY }, second = first] = points;
  const center = { x: (first.x + second.x) / 2, y: (first.y + second.y) / 2 };
  return { fingers: points.length, center, span: distance(first, second) };
}

/** Content that can be zoomed with two fingers, a double tap or the wheel, and moved while it is zoomed. */
export function ZoomView({ width, height, children, maxZoom, onDoubleTap, onHeld, isActive = true }: Props) {
  const view = useRef<View>(null);
  const origin = useRef<Point>({ x: 0, y: 0 });
  const position = useRef<Zoom>(WHOLE);
  const grip = useRef<Grip>(undefined);
  const start = useRef<Tap>(undefined);
  const lastTap = useRef<Tap>(undefined);
  const isPinched = useRef(false);
  const told = useRef(false);
  const [isHeld, setIsHeld] = useState(false);
  const [scale] = useState(() => new Animated.Value(1));
  const [offset] = useState(() => new Animated.ValueXY({ x: 0, y: 0 }));

  const tellHeld = () => {
    const isNow = isPinched.current || isZoomed(position.current);
    // Other pages of the pager have no say.
    if (!onHeld || isNow === told.current) return;
    told.current = isNow;
    setIsHeld(isNow);
    onHeld(isNow);
  };
  /** Android gives a touch to the pager as soon as one finger has moved a little, which may be before the zoom begins. */
  const setPinched = (isNow: boolean) => {
    isPinched.current = isNow;
    tellHeld();
  };

  const show = (wanted: Zoom, isAnimated = false) => {
    const room = { x: 0, y: 0, width, height };
    const at = holdInside(wanted, room, room);
    const { zoom } = at;
    position.current = at;
    tellHeld();
    // Views grow around their middle.
    const shift = { x: at.x + ((zoom - 1) * width) / 2, y: at.y + ((zoom - 1) * height) / 2 };
    if (isAnimated) {
      const options = { duration: 200, useNativeDriver: false };
      Animated.parallel([
        Animated.timing(scale, { toValue: zoom, ...options }),
        Animated.timing(offset, { toValue: shift, ...options }),
      ]).start();
    } else {
      scale.setValue(zoom);
      offset.setValue(shift);
    }
  };
  const showWhole = useEffectEvent(() => show(WHOLE));
  // biome-ignore lint/correctness/useExhaustiveDependencies: places in another frame mean nothing in this one
  useLayoutEffect(() => showWhole(), [isActive, width, height]);

  const limit = (zoom: number) => Math.min(Math.max(zoom, 1), maxZoom);
  const inView = ({ x, y }: Point): Point => ({ x: x - origin.current.x, y: y - origin.current.y });
  const zoomTo = (zoom: number, at: Point, isAnimated = false) =>
    show(zoomAround(position.current, limit(zoom), inView(at)), isAnimated);

  const locate = () => view.current?.measureInWindow((x, y) => (origin.current = { x, y }));

  const onMove = (event: GestureResponderEvent) => {
    const now = readGrip(event);
    const before = grip.current;
    grip.current = now;
    if (before?.fingers !== now.fingers) return;
    const { zoom, x, y } = position.current;
    const moved = { zoom, x: x + now.center.x - before.center.x, y: y + now.center.y - before.center.y };
    const factor = before.span > 0 ? now.span / before.span : 1;
    show(zoomAround(moved, limit(zoom * factor), inView(now.center)));
  };

  const onEnd = ({ nativeEvent: { pageX: x, pageY: y } }: GestureResponderEvent) => {
    const tap = { x, y, time: Date.now() };
    const before = lastTap.current;
    const isTap =
      start.current && tap.time - start.current.time < DOUBLE_TAP && distance(tap, start.current) < TAP_REACH;
    const isSecond = isTap && before && tap.time - before.time < DOUBLE_TAP && distance(tap, before) < TAP_REACH;
    lastTap.current = isTap && !isSecond ? tap : undefined;
    const { zoom } = position.current;
    if (!isSecond || onDoubleTap?.(zoom)) return;
    zoomTo(zoom >= maxZoom - 0.01 ? 1 : zoom * STEP, tap, true);
  };

  const wheel = {
    onWheel: ({ deltaY, pageX: x, pageY: y }: { deltaY: number; pageX: number; pageY: number }) =>
      zoomTo(position.current.zoom * Math.exp(-deltaY * WHEEL_SPEED), { x, y }),
  };

  return (
    <View
      ref={view}
      style={[frame(onHeld && !isHeld ? 'pan-x' : 'none'), { width, height }]}
      onLayout={locate}
      onStartShouldSetResponder={() => true}
      onMoveShouldSetResponder={() => true}
      onResponderTerminationRequest={() => !isZoomed(position.current)}
      onResponderGrant={(event) => {
        locate();
        grip.current = readGrip(event);
        start.current = { ...grip.current.center, time: Date.now() };
      }}
      onResponderStart={(event) => {
        if (readGrip(event).fingers > 1) setPinched(true);
      }}
      onResponderMove={onMove}
      onResponderRelease={(event) => {
        onEnd(event);
        setPinched(false);
      }}
      onResponderTerminate={() => setPinched(false)}
      {...wheel}
    >
      <Animated.View style={{ width, height, transform: [...offset.getTranslateTransform(), { scale }] }}>
        {children}
      </Animated.View>
    </View>
  );
}
