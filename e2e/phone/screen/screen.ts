/*
 * Keeps the trees of views that React Native's renderer commits. `uiManager` makes and clones
 * views, and its `completeRoot` stores a finished tree, marks the layout as stale and tells the
 * listeners. The layout follows a turn later or at the first measurement, whichever comes first;
 * both go through `settle`. Events travel back through `send` to the handler that the renderer has
 * registered, and are dropped until there is one.
 */
import { createFirstEvents } from './firstEvents';
import { createLayout } from './layout';
import { textOf, View } from './view';

export type Size = { width: number; height: number };
type EventHandler = (handle: unknown, type: string, payload: object) => void;
type Place = (...numbers: number[]) => void;

/**
 * The phone's screen: answers the calls with which React Native's renderer makes views (`UIManagerBinding.cpp`), lays
 * them out and sends them their events.
 */
export async function createScreen(size: Size) {
  const layOut = await createLayout();
  const surfaces = new Map<number, View[]>();
  let handler: EventHandler = () => {};
  let isLaidOut = true;
  const listeners: (() => void)[] = [];

  const send = (view: View, type: string, payload: object = {}) =>
    handler(view.handle, type, { ...payload, target: view.tag });

  const tellFirstEvents = createFirstEvents(size, send);

  function settle(): void {
    if (isLaidOut) return;
    isLaidOut = true;
    // All surfaces are laid out again, but `layOut` returns just the views whose box has changed,
    // so an untouched surface sends no `topLayout`.
    for (const views of surfaces.values()) {
      for (const view of layOut(views, size)) {
        const { x = 0, y = 0, width = 0, height = 0 } = view.lasting.box ?? {};
        if (view.props.onLayout) setImmediate(() => send(view, 'topLayout', { layout: { x, y, width, height } }));
      }
    }
  }

  const boxOf = (view: View) => {
    // Someone may measure right after a commit, before the scheduled `settle` has run. Without
    // this call they would get the box of the former tree, or none.
    settle();
    return view.lasting.box ?? { x: 0, y: 0, width: 0, height: 0, pageX: 0, pageY: 0 };
  };

  function scroll(view: View, x: number, y: number): void {
    const { width, height } = boxOf(view);
    // The first child is taken for the content; without one, the view's own size is sent as that
    // of the content.
    const [content = view] = view.children;
    const { width: contentWidth, height: contentHeight } = boxOf(content);
    send(view, 'topScroll', {
      contentOffset: { x, y },
      contentSize: { width: contentWidth, height: contentHeight },
      layoutMeasurement: { width, height },
    });
  }

  /** What lies deeper comes later. */
  function* all(views: Iterable<View> = [...surfaces.values()].flat()): Generator<View> {
    for (const view of views) {
      yield view;
      yield* all(view.children);
    }
  }

  /** Without what lies under another screen, or in a tab that isn't chosen. */
  function* shown(views: View[] = [...surfaces.values()].flat()): Generator<View> {
    for (const view of views) {
      // Skips the whole subtree, so nothing inside a hidden view is found either.
      if (view.props.display === 'none' || view.props.activityState === 0) continue;
      yield view;
      // The last child of a stack is the screen on top: of the children [list, article], the walk
      // goes on with article alone.
      yield* shown(view.name === 'RNSScreenStack' ? view.children.slice(-1) : view.children);
    }
  }

  const measuring = {
    measure(view: View, tell: Place) {
      const { width, height, pageX, pageY } = boxOf(view);
      tell(0, 0, width, height, pageX, pageY);
    },
    measureInWindow(view: View, tell: Place) {
      const { width, height, pageX, pageY } = boxOf(view);
      tell(pageX, pageY, width, height);
    },
    // The place is the difference of two page positions: with the view at pageX 30 and `from` at
    // 10, it tells 20.
    measureLayout(view: View, from: View, _fail: () => void, tell: Place) {
      const { width, height, pageX, pageY } = boxOf(view);
      const start = boxOf(from);
      tell(pageX - start.pageX, pageY - start.pageY, width, height);
    },
    getBoundingClientRect(view: View) {
      const { width, height, pageX, pageY } = boxOf(view);
      return [pageX, pageY, width, height];
    },
  };

  const uiManager = {
    createNode: (tag: number, name: string, _surface: number, props: object | undefined, handle: unknown) =>
      new View(tag, name, { ...props }, handle),
    cloneNode: (view: View) => view.with({}),
    // Called without children, this gives an empty clone, whereas `cloneNode` keeps those of the
    // view.
    cloneNodeWithNewChildren: (view: View, children: View[] = []) => view.with({ children }),
    cloneNodeWithNewProps: (view: View, props: object) => view.with({ props }),
    // A single argument is the props, and the clone is then empty; of two, the children come
    // first.
    cloneNodeWithNewChildrenAndProps: (view: View, ...rest: [View[], object] | [object]) =>
      rest.length === 1
        ? view.with({ children: [], props: rest[0] })
        : view.with({ children: rest[0], props: rest[1] }),
    createChildSet: () => [],
    // Changes the array in place. Other versions of the view don't notice, because `with` gives a
    // clone an array of its own.
    appendChild(view: View, child: View) {
      view.children.push(child);
      return view;
    },
    appendChildToSet: (set: View[], view: View) => void set.push(view),
    completeRoot(surface: number, views: View[]) {
      surfaces.set(surface, [...views]);
      // Has to be set before the listeners are told, so that one that measures gets the layout of
      // the new tree. The `settle` below is for the case that nobody measures; if someone has, it
      // returns at once.
      isLaidOut = false;
      setImmediate(settle);
      for (const view of all(views)) tellFirstEvents(view);
      for (const tell of listeners) tell();
    },
    setIsJSResponder() {},
    dispatchCommand(view: View, name: string, args: unknown[]) {
      // Other people's pages are never loaded here.
      if (name === 'reload') return;
      if (name !== 'scrollTo') throw new Error(`The stand-in phone doesn't know the command ${name} of ${view.name}`);
      const [x, y] = args as [number, number];
      setImmediate(() => scroll(view, x, y));
    },
    // `ReactEventPriority.h`
    unstable_DefaultEventPriority: 0,
    unstable_DiscreteEventPriority: 1,
    unstable_ContinuousEventPriority: 2,
    unstable_IdleEventPriority: 3,
    unstable_getCurrentEventPriority: () => 0,
    registerEventHandler(next: EventHandler) {
      handler = next;
    },
  };

  /** Stands for the whole of a surface. */
  const rootOf = (surface: number) => new View(surface, 'RootView', {}, undefined);

  return {
    uiManager,
    measuring,
    rootOf,
    send,
    all,
    shown,
    size,
    /** Told whenever React has drawn something else. */
    onChange: (listener: () => void) => void listeners.push(listener),
  };
}

export type Screen = Awaited<ReturnType<typeof createScreen>>;
export { textOf, View };
