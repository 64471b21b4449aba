// The native side of React's renderer: keeps the app's views, lays them out and sends their events.
import { StyleSheet, type TextStyle } from 'react-native';

import { device } from '../phone/device';
import { layOut } from '../phone/layout';
import type { Span } from '../phone/text';
import { allIn, shownIn, type NativeView } from '../phone/views';

/** React never changes a node: it makes a new one with the same handle. */
type Node = { name: string; props: Record<string, any>; handle: object; children: Node[] };
type Measured = (...sizes: number[]) => void;

/**
 * The root is named App, so it matches WINDOW: it gets the size of the device in styleOf and
 * starts a window of its own in readWindows.
 */
const windowWith = (children: Node[]): Node => ({ name: 'App', props: {}, handle: {}, children });
let root = windowWith([]);
let surface = 0;
/**
 * The views read from root, kept until the tree changes. Undefined means stale: completeRoot and
 * setNativeProps clear it, and the next question to allWindows reads and lays out everything
 * again.
 */
let windows: NativeView[] | undefined;
let dispatch: (handle: object, event: string, values: object) => void;

const WINDOW = /^App$|ModalHostView|FullWindowOverlay/;
const WITHOUT_ROOM = /ScreenStackHeader|RefreshControl|PullToRefresh/;
/**
 * Nodes whose children do not become views. What stands inside a text still reaches the layout, as
 * the spans of the text's own view.
 */
const LEAVES = /^(RCTText|RNSVGSvgView)$|TextInput/;
/** Native names that differ from those of the layout tests. */
const TYPES: [name: RegExp, type: string][] = [
  [/ScrollView$/, 'RCTScrollView'],
  [/^RCTText$/, 'Text'],
  [/TextInput/, 'TextInput'],
];

/**
 * Props pass from the outside in and the inner ones win: a bold text inside one of size 14 gives a
 * span that is bold and of size 14. An input shows its text, else its placeholder, else one space,
 * so its span is never empty.
 */
function spansIn({ name, props, children }: Node, outer: TextStyle = {}): Span[] {
  const style = { ...outer, ...props };
  if (name === 'RCTRawText') return [{ text: props.text, style }];
  if (/TextInput/.test(name)) return [{ text: props.text || props.placeholder || ' ', style }];
  return children.flatMap((child) => spansIn(child, style));
}

function styleOf({ name, props }: Node): TextStyle {
  if (WINDOW.test(name)) return { width: device.width, height: device.height };
  // A list's direction would pass for a position.
  const { horizontal, ...style } = props;
  return name === 'RNSScreen' ? { ...style, ...StyleSheet.flatten(StyleSheet.absoluteFill) } : style;
}

function readWindows() {
  const found: NativeView[] = [];
  // Goes depth first, parents before children. A dialog deep inside the app has no parent and goes
  // into found as a window of its own, after the window that holds it. That order is what lets
  // inFront take the last as the topmost.
  function read(node: Node, around?: NativeView) {
    const { name, props, handle, children } = node;
    if (WITHOUT_ROOM.test(name)) return;
    const parent = WINDOW.test(name) ? undefined : around;
    const box = { x: 0, y: 0, width: 0, height: 0 };
    const view: NativeView = {
      type: TYPES.find(([pattern]) => pattern.test(name))?.[1] ?? name,
      props,
      style: styleOf(node),
      parent,
      children: [],
      owners: [],
      refs: [handle],
      layout: box,
      box,
    };
    (parent?.children ?? found).push(view);
    if (/Text/.test(view.type)) view.spans = spansIn(node);
    if (!LEAVES.test(name)) children.forEach((child) => read(child, view));
  }
  read(root);
  found.forEach(layOut);
  return found;
}

const allWindows = () => (windows ??= readWindows());
const allViews = () => allWindows().flatMap(allIn);
/**
 * Compares handles, not nodes: a clone is another object with the same handle, so a ref that holds
 * an older node still finds the present view. Undefined when the node has no view, such as one
 * inside a text.
 */
const viewOf = ({ handle }: Node) => allViews().find(({ refs }) => refs[0] === handle);

/** What is visible of the topmost dialog, or else of the app's own window. */
export const inFront = () =>
  allWindows()
    .map(shownIn)
    .findLast((views) => views.length > 1) ?? [];

/**
 * The layout last sent for each handle, as text such as "0,0,320,44". It outlives the views, which
 * are made anew at each reading.
 */
const told = new WeakMap<object, string>();

/** Tells the app what has moved; returns whether anything has. */
export function tellLayout() {
  // The list is complete before the first event goes out, so a handler that commits a new tree
  // cannot change it halfway. A view that was never told of its layout counts as moved.
  const moved = allViews().filter(
    ({ props, layout, refs }) => props.onLayout && told.get(refs[0]) !== Object.values(layout).join(),
  );
  for (const { layout, refs } of moved) {
    told.set(refs[0], Object.values(layout).join());
    dispatch(refs[0], 'topLayout', { layout });
  }
  return moved.length > 0;
}

export function touch({ box, refs }: NativeView, event: 'topTouchStart' | 'topTouchEnd') {
  const finger = { identifier: 0, target: 0, timestamp: Date.now(), pageX: box.x, pageY: box.y };
  // A lifted finger is no longer among the touches, but is still the one that changed.
  const touches = event === 'topTouchStart' ? [finger] : [];
  dispatch(refs[0], event, { ...finger, touches, changedTouches: [finger] });
}

const clone = (node: Node, props: object | null, children: Node[]): Node => ({
  ...node,
  props: { ...node.props, ...props },
  children,
});

/** What the app draws elsewhere stays unseen. */
export const showSurface = (tag: number) => void (surface = tag);

export const renderer = {
  createNode: (_tag: number, name: string, _root: number, props: object | null, handle: object): Node => ({
    name,
    props: { ...props },
    handle,
    children: [],
  }),
  cloneNodeWithNewChildren: (node: Node) => clone(node, null, []),
  // The clone keeps the very same array of children, whereas the two others start with an empty
  // one for appendChild to fill.
  cloneNodeWithNewProps: (node: Node, props: object) => clone(node, props, node.children),
  cloneNodeWithNewChildrenAndProps: (node: Node, props: object) => clone(node, props, []),
  appendChild: (node: Node, child: Node) => void node.children.push(child),
  createChildSet: () => [],
  appendChildToSet: (children: Node[], child: Node) => void children.push(child),
  completeRoot(tag: number, children: Node[]) {
    // A commit for another surface must not replace the tree that is being shown.
    if (tag !== surface) return;
    root = windowWith(children);
    windows = undefined;
  },
  registerEventHandler: (handler: typeof dispatch) => void (dispatch = handler),
  dispatchCommand() {},
  setIsJSResponder() {},
};

/** What refs to the app's views ask. */
export const references = {
  linkRootNode: () => ({}),
  setNativeProps(node: Node, props: object) {
    // Changes the node in place, without a commit. The views hold styles worked out from the old
    // props, so they have to be read again.
    Object.assign(node.props, props);
    windows = undefined;
  },
  measure(node: Node, answer: Measured) {
    const view = viewOf(node);
    // The answer takes its values by position, so layout must keep the order x, y, width, height.
    // The place in the window follows. A node without a view gets no answer.
    if (view) answer(...Object.values(view.layout), view.box.x, view.box.y);
  },
  measureInWindow(node: Node, answer: Measured) {
    const view = viewOf(node);
    if (view) answer(...Object.values(view.box));
  },
  measureLayout(node: Node, other: Node, _fail: unknown, answer: Measured) {
    const [box, origin] = [viewOf(node)?.box, viewOf(other)?.box];
    // A box at y 250 measured against one at y 200 answers 50. If either has no view, neither
    // callback is called.
    if (box && origin) answer(box.x - origin.x, box.y - origin.y, box.width, box.height);
  },
};
