// Lays views out with Yoga, set up as React Native does.
import {
  Align,
  Direction,
  Display,
  Edge,
  Errata,
  FlexDirection,
  Gutter,
  Justify,
  loadYoga,
  MeasureMode,
  Overflow,
  PositionType,
  Wrap,
  type Node,
} from 'yoga-layout/load';

import { device } from './device';
import { measureText } from './text';
import type { NativeView } from './views';

/** `space-between` as `SpaceBetween`. */
const pascalCase = (name: string) => name.replace(/(?:^|-)(\w)/g, (_, letter) => letter.toUpperCase());
/**
 * Looks up an enum member by its style value: `flex-start` becomes `FlexStart`. A value without a
 * member gives undefined.
 */
const choice = (choices: object, value: string) => choices[pascalCase(value) as keyof object];

/** The Yoga setter for each style that affects layout. */
const setters: Record<string, (node: Node, value: any) => void> = {
  alignContent: (node, value) => node.setAlignContent(choice(Align, value)),
  alignItems: (node, value) => node.setAlignItems(choice(Align, value)),
  alignSelf: (node, value) => node.setAlignSelf(choice(Align, value)),
  aspectRatio: (node, value) => node.setAspectRatio(value),
  columnGap: (node, value) => node.setGap(Gutter.Column, value),
  direction: (node, value) => node.setDirection(value === 'rtl' ? Direction.RTL : Direction.LTR),
  display: (node, value) => node.setDisplay(choice(Display, value)),
  flex: (node, value) => node.setFlex(value),
  flexBasis: (node, value) => node.setFlexBasis(value),
  flexDirection: (node, value) => node.setFlexDirection(choice(FlexDirection, value)),
  flexGrow: (node, value) => node.setFlexGrow(value),
  flexShrink: (node, value) => node.setFlexShrink(value),
  // `nowrap` turns into `Nowrap`, but the member is called `NoWrap`, hence the fallback.
  flexWrap: (node, value) => node.setFlexWrap(choice(Wrap, value) ?? Wrap.NoWrap),
  gap: (node, value) => node.setGap(Gutter.All, value),
  height: (node, value) => node.setHeight(value),
  inset: (node, value) => node.setPosition(Edge.All, value),
  justifyContent: (node, value) => node.setJustifyContent(choice(Justify, value)),
  maxHeight: (node, value) => node.setMaxHeight(value),
  maxWidth: (node, value) => node.setMaxWidth(value),
  minHeight: (node, value) => node.setMinHeight(value),
  minWidth: (node, value) => node.setMinWidth(value),
  overflow: (node, value) => node.setOverflow(choice(Overflow, value)),
  position: (node, value) => node.setPositionType(choice(PositionType, value)),
  rowGap: (node, value) => node.setGap(Gutter.Row, value),
  width: (node, value) => node.setWidth(value),
};
// `Top` adds `marginTop`, `paddingTop`, `borderTopWidth` and `top`. The empty side stands for all
// edges and adds `margin`, `padding` and `borderWidth`.
for (const side of ['', 'Top', 'Bottom', 'Left', 'Right', 'Start', 'End', 'Horizontal', 'Vertical']) {
  const edge: Edge = choice(Edge, side || 'All');
  setters[`margin${side}`] = (node, value) => node.setMargin(edge, value);
  setters[`padding${side}`] = (node, value) => node.setPadding(edge, value);
  setters[`border${side}Width`] = (node, value) => node.setBorder(edge, value);
  setters[side.toLowerCase()] = (node, value) => node.setPosition(edge, value);
}

/**
 * Set by `startYoga`, which must have finished before `layOut` is called.
 */
let createNode: () => Node;

export async function startYoga() {
  const yoga = await loadYoga();
  const config = yoga.Config.create();
  // Keeps Yoga's older layout quirks, which React Native relies on too.
  config.setErrata(Errata.All);
  // Rounds positions and sizes to whole pixels: at a scale of 3, to thirds of a point.
  config.setPointScaleFactor(device.scale);
  createNode = () => yoga.Node.create(config);
}

/**
 * Builds the Yoga tree from the leaves up, one node per view and in the same order, which `place`
 * depends on.
 */
function build({ type, props, style, spans, children }: NativeView) {
  const node = createNode();
  // Styles without a setter, such as colours, don't affect the layout and are skipped.
  for (const [name, value] of Object.entries(style)) if (value != null) setters[name]?.(node, value);
  // A single-line input is measured as one line; a missing or zero `numberOfLines` means no limit.
  const maxLines = type === 'TextInput' && !props.multiline ? 1 : props.numberOfLines || Infinity;
  // Yoga accepts no children on a node that measures itself, so a view with spans must have none.
  if (spans)
    node.setMeasureFunc((width, mode) =>
      measureText(spans, mode === MeasureMode.Undefined ? Infinity : width, maxLines),
    );
  children.forEach((child, index) => node.insertChild(build(child), index));
  return node;
}

/**
 * Yoga's positions are relative to the parent. A view's `box` is in window coordinates, so the
 * parent's has to be set before its children are placed.
 */
function place(view: NativeView, node: Node) {
  const { left, top, width, height } = node.getComputedLayout();
  const { x, y } = view.parent?.box ?? { x: 0, y: 0 };
  // Merges a list such as `[{ translateX: 10 }, { translateY: 5 }]` into one object; other
  // transforms don't move the box.
  const { translateX = 0, translateY = 0 } = Object.assign({}, ...(view.style.transform ?? []));
  view.layout = { x: left, y: top, width, height };
  // With a parent at 16, a `left` of 8 and a `translateX` of 10, `x` is 34. Children start from
  // there, so they move along, while `layout` leaves the shift out.
  view.box = { x: x + left + translateX, y: y + top + translateY, width, height };
  view.children.forEach((child, index) => place(child, node.getChild(index)));
}

/** Gives each view of a window its box. */
export function layOut(window: NativeView) {
  const root = build(window);
  root.calculateLayout(device.width, device.height, Direction.LTR);
  place(window, root);
  // The nodes live in WebAssembly memory, which garbage collection doesn't reach.
  root.freeRecursive();
}
