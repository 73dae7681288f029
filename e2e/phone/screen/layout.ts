/*
 * Works out where views lie, with Yoga as the engine. The function that `createLayout` returns
 * builds a fresh tree of Yoga nodes from the views and their props, has it calculated, copies the
 * results into `view.lasting.box` and frees the tree. Texts are measured by a rough rule instead
 * of a real font. As the boxes outlive the nodes, the next call can compare with them and return
 * the views that have changed.
 */
import {
  Align,
  Display,
  Edge,
  Errata,
  FlexDirection,
  Gutter,
  Justify,
  loadYoga,
  MeasureMode,
  type Node,
  Overflow,
  PositionType,
  Wrap,
  type Yoga,
} from 'yoga-layout/load';
import type { Size } from './screen';
import { type Box, textOf, type View } from './view';

type Length = number | `${number}%`;
type Setter = (node: Node, value: never) => void;

/** "space-between" is SpaceBetween in the enumerations of the layout engine. */
const choice =
  <Choice extends number>(choices: Record<string, Choice | string>, set: (node: Node, chosen: Choice) => void) =>
  (node: Node, name: string) => {
    // A name that the enumeration lacks gives undefined and is skipped, so the node keeps Yoga's
    // default. For example, "flex-start" is looked up as FlexStart.
    const chosen = choices[name.replace(/(?:^|-)(.)/g, (_, letter: string) => letter.toUpperCase())];
    if (typeof chosen === 'number') set(node, chosen);
  };

const edges = {
  Left: Edge.Left,
  Right: Edge.Right,
  Top: Edge.Top,
  Bottom: Edge.Bottom,
  Start: Edge.Start,
  End: Edge.End,
};
/**
 * The empty name stands for the property without an edge: through `onEdges` it yields margin,
 * padding and borderWidth, beside marginLeft or borderTopWidth. Positions are made from `edges`,
 * without these short forms.
 */
const allEdges = { ...edges, '': Edge.All, Horizontal: Edge.Horizontal, Vertical: Edge.Vertical };
const onEdges = (from: Record<string, Edge>, name: (edge: string) => string, set: (edge: Edge) => Setter) =>
  Object.fromEntries(Object.entries(from).map(([edge, which]) => [name(edge), set(which)]));

const setters: Record<string, Setter> = {
  width: (node, value: Length) => node.setWidth(value),
  height: (node, value: Length) => node.setHeight(value),
  minWidth: (node, value: Length) => node.setMinWidth(value),
  minHeight: (node, value: Length) => node.setMinHeight(value),
  maxWidth: (node, value: Length) => node.setMaxWidth(value),
  maxHeight: (node, value: Length) => node.setMaxHeight(value),
  flex: (node, value: number) => node.setFlex(value),
  flexGrow: (node, value: number) => node.setFlexGrow(value),
  flexShrink: (node, value: number) => node.setFlexShrink(value),
  flexBasis: (node, value: Length) => node.setFlexBasis(value),
  aspectRatio: (node, value: number) => node.setAspectRatio(Number(value)),
  gap: (node, value: Length) => void node.setGap(Gutter.All, value),
  rowGap: (node, value: Length) => void node.setGap(Gutter.Row, value),
  columnGap: (node, value: Length) => void node.setGap(Gutter.Column, value),
  flexDirection: choice(FlexDirection, (node, chosen) => node.setFlexDirection(chosen)),
  flexWrap: choice(Wrap, (node, chosen) => node.setFlexWrap(chosen)),
  justifyContent: choice(Justify, (node, chosen) => node.setJustifyContent(chosen)),
  alignItems: choice(Align, (node, chosen) => node.setAlignItems(chosen)),
  alignSelf: choice(Align, (node, chosen) => node.setAlignSelf(chosen)),
  alignContent: choice(Align, (node, chosen) => node.setAlignContent(chosen)),
  display: choice(Display, (node, chosen) => node.setDisplay(chosen)),
  overflow: choice(Overflow, (node, chosen) => node.setOverflow(chosen)),
  position: choice(PositionType, (node, chosen) => node.setPositionType(chosen)),
  ...onEdges(
    allEdges,
    (edge) => `margin${edge}`,
    (edge) => (node, value: Length) => node.setMargin(edge, value),
  ),
  ...onEdges(
    allEdges,
    (edge) => `padding${edge}`,
    (edge) => (node, value: Length) => node.setPadding(edge, value),
  ),
  ...onEdges(
    allEdges,
    (edge) => `border${edge}Width`,
    (edge) => (node, value: number) => node.setBorder(edge, value),
  ),
  ...onEdges(
    edges,
    (edge) => edge.toLowerCase(),
    (edge) => (node, value: Length) => node.setPosition(edge, value),
  ),
};

const isText = ({ name }: View) => name === 'RCTText';

/** Letters are half as wide as they are high. That is near enough to see what stands on the screen. */
function measureText(view: View, width: number, mode: MeasureMode) {
  const sizes = [view, ...view.children].map(({ props }) => props.fontSize).filter((size) => typeof size === 'number');
  // The largest font size among the text and its direct children counts, or 14 if none is given.
  // At size 20 without a line height, a line is 20 * 1.25 = 25 high, and ten letters are 10 * 20 /
  // 2 = 100 wide.
  const size = Math.max(...sizes, 0) || 14;
  const lineHeight = typeof view.props.lineHeight === 'number' ? view.props.lineHeight : size * 1.25;
  const lines = textOf(view)
    .split('\n')
    .map((line) => (line.length * size) / 2);
  const room = mode === MeasureMode.Undefined ? Number.POSITIVE_INFINITY : width;
  // Lines wrap separately: one that is 100 wide in a room of 60 takes ceil(100 / 60) = 2. An empty
  // line still counts as one, and the inner maximum prevents a division by zero.
  const count = lines.reduce((sum, line) => sum + Math.max(1, Math.ceil(line / Math.max(1, room))), 0);
  // Without `numberOfLines`, or with 0, the count itself is the limit, so nothing is cut.
  const limit = Number(view.props.numberOfLines) || count;
  return {
    width: mode === MeasureMode.Exactly ? width : Math.min(Math.max(...lines), room),
    height: Math.min(count, limit) * lineHeight,
  };
}

export async function createLayout() {
  const yoga: Yoga = await loadYoga();
  const config = yoga.Config.create();
  config.setErrata(Errata.All);

  function build(view: View, nodes: Map<View, Node>): Node {
    const node = yoga.Node.createWithConfig(config);
    nodes.set(view, node);
    for (const [name, value] of Object.entries(view.props)) {
      if (value !== null && value !== undefined) setters[name]?.(node, value as never);
    }
    // Comes after the props, so it replaces an `overflow` given there.
    if (view.name.endsWith('ScrollView')) node.setOverflow(Overflow.Scroll);
    // Yoga allows no children in a node with a measure function, so a text is a leaf, measured
    // with all the text inside it. The views within it get no node, and `place` therefore gives
    // them no box.
    if (isText(view)) node.setMeasureFunc((width, mode) => measureText(view, width, mode));
    else for (const [index, child] of view.children.entries()) node.insertChild(build(child, nodes), index);
    return node;
  }

  /** Gives all views their places on the screen, and tells which have got another one. */
  return function layOut(views: View[], screen: Size): View[] {
    const nodes = new Map<View, Node>();
    const root = yoga.Node.createWithConfig(config);
    root.setWidth(screen.width);
    root.setHeight(screen.height);
    for (const [index, view] of views.entries()) root.insertChild(build(view, nodes), index);
    root.calculateLayout(screen.width, screen.height);
    const moved: View[] = [];
    const place = (view: View, left: number, top: number) => {
      const layout = nodes.get(view)?.getComputedLayout();
      if (!layout) return;
      const { width, height } = layout;
      const before = view.lasting.box;
      const box: Box = {
        x: layout.left,
        y: layout.top,
        width,
        height,
        pageX: left + layout.left,
        pageY: top + layout.top,
      };
      view.lasting.box = box;
      // Compares the place within the parent, not on the page: if a parent at the top level moves
      // from y 10 to 30, its child at y 5 goes from pageY 15 to 35 but isn't returned.
      if (!before || (['x', 'y', 'width', 'height'] as const).some((name) => before[name] !== box[name]))
        moved.push(view);
      for (const child of view.children) place(child, box.pageX, box.pageY);
    };
    for (const view of views) place(view, 0, 0);
    // The nodes live in WebAssembly memory, which the garbage collector doesn't clear, so the tree
    // has to be freed by hand once the boxes are copied.
    root.freeRecursive();
    return moved;
  };
}
