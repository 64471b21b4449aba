// Reads React's tree as the native views that a phone would make of it.
import { StyleSheet, type TextStyle } from 'react-native';

import type { Box } from './box';
import { device } from './device';
import type { Span } from './text';

export type NativeView = {
  type: string;
  props: Record<string, any>;
  style: TextStyle;
  parent?: NativeView;
  children: NativeView[];
  /** The components around it, innermost first. */
  owners: string[];
  /** What refs to it hold. */
  refs: object[];
  /** Of a text or an input. */
  spans?: Span[];
  onPress?: (event: object) => void;
  /** Relative to its parent, as `onLayout` reports it. */
  layout: Box;
  /** In its window, moved by its transform but with nothing scrolled. */
  box: Box;
};

/** React's own node. The test renderer's wrappers are too slow for a whole app. */
export type Fiber = {
  type: any;
  memoizedProps: any;
  stateNode: any;
  child: Fiber | null;
  sibling: Fiber | null;
};

type Surroundings = Pick<NativeView, 'parent' | 'owners' | 'refs' | 'onPress'>;

const WINDOWS = ['Modal', 'RNSFullWindowOverlay'];
/** What they hold is not laid out by Yoga. */
const LEAVES = /^(Text|RNSVGSvgView)/;
/** Components whose names don't help to find a place in the code. */
const WRAPPERS =
  /^(Animated|AppText|Cell|Drawn|Icon$|Image$|Pressable|RCT|RNS|Row$|ScrollView|Svg|Text$|TextInput|View$|ViewHolder|ViewManager|Virtualized)|Context|ExpoImage/;
const WITHOUT_ROOM = /RefreshControl|ScreenStackHeader/;

export const isScroller = (view: NativeView) => view.type === 'RCTScrollView';

/** The view and all inside it. */
export const allIn = (view: NativeView): NativeView[] => [view, ...view.children.flatMap(allIn)];

/** The view and all around it, innermost first. */
export const pathOf = (view?: NativeView): NativeView[] => (view ? [view, ...pathOf(view.parent)] : []);

const textOf = (view: NativeView): string =>
  view.spans?.map(({ text }) => text).join('') ?? view.children.map(textOf).filter(Boolean).join(' ');

export const labelOf = (view: NativeView) =>
  String(view.props.accessibilityLabel ?? view.props['aria-label'] ?? textOf(view)).replace(/\p{Cf}/gu, '');

function childrenOf(fiber: Fiber) {
  const children = [];
  for (let child = fiber.child; child; child = child.sibling) children.push(child);
  return children;
}

function spansIn(fiber: Fiber, outer: TextStyle): Span[] {
  const props = fiber.memoizedProps;
  if (typeof props === 'string') return [{ text: props, style: outer }];
  const style = fiber.type === 'Text' ? { ...outer, ...StyleSheet.flatten(props.style) } : outer;
  return childrenOf(fiber).flatMap((child) => spansIn(child, style));
}

/** With what the real components add and Jest's stand-ins leave out. */
function styleOf({ type, memoizedProps: props }: Fiber, parent?: NativeView): TextStyle {
  const style = StyleSheet.flatten(props.style);
  const directionOf = (horizontal?: boolean) => (horizontal ? 'row' : 'column');
  if (WINDOWS.includes(type)) return { width: device.width, height: device.height };
  if (type === 'RNSScreen') return { ...style, ...StyleSheet.flatten(StyleSheet.absoluteFill) };
  if (type === 'ActivityIndicator') return { minWidth: 20, minHeight: 20, ...style };
  if (type === 'WebView') return { flex: 1, ...style };
  if (type === 'RCTScrollView')
    return {
      flexGrow: 1,
      flexShrink: 1,
      flexDirection: directionOf(props.horizontal),
      overflow: 'scroll',
      ...style,
    };
  if (parent && isScroller(parent))
    return {
      flexDirection: directionOf(parent.props.horizontal),
      ...StyleSheet.flatten(parent.props.contentContainerStyle),
    };
  return style ?? {};
}

/** The app's window, then those of its dialogs. */
export function readWindows(root: Fiber) {
  const windows: NativeView[] = [];

  function read(fiber: Fiber, around: Surroundings) {
    const { type, memoizedProps: props, stateNode } = fiber;
    if (typeof type === 'string') return WITHOUT_ROOM.test(type) || addView(fiber, around);
    const name = type?.displayName ?? type?.name ?? type?.render?.name ?? type?.type?.name;
    const inner = {
      parent: around.parent,
      owners: name && !WRAPPERS.test(name) ? [name, ...around.owners] : around.owners,
      refs: stateNode?.props ? [stateNode, ...around.refs] : around.refs,
      onPress: name === 'Pressable' ? props.onPress : around.onPress,
    };
    for (const child of childrenOf(fiber)) read(child, inner);
  }

  function addView(fiber: Fiber, around: Surroundings) {
    const { type, memoizedProps: props } = fiber;
    const parent = WINDOWS.includes(type) ? undefined : around.parent;
    const style = styleOf(fiber, parent);
    const box = { x: 0, y: 0, width: 0, height: 0 };
    const view: NativeView = { ...around, type, props, style, parent, layout: box, box, children: [] };
    (parent?.children ?? windows).push(view);
    if (type === 'Text') Object.assign(view, { spans: spansIn(fiber, {}), onPress: props.onPress });
    if (type === 'TextInput') view.spans = [{ text: props.value || props.placeholder || ' ', style }];
    if (!LEAVES.test(type))
      for (const child of childrenOf(fiber)) read(child, { parent: view, owners: view.owners, refs: [] });
  }

  read(root, { owners: [], refs: [] });
  return windows;
}

function isHidden(view: NativeView) {
  const { parent, style } = view;
  const isCoveredScreen = parent?.type === 'RNSScreenStack' && parent.children.at(-1) !== view;
  return (
    isCoveredScreen || style.opacity === 0 || style.display === 'none' || view.owners.includes('ToastHost')
  );
}

/** The visible views, in paint order. Toasts are left out: they cover the page on purpose. */
export function shownIn(view: NativeView): NativeView[] {
  if (isHidden(view)) return [];
  const stacked = [...view.children].sort((a, b) => (a.style.zIndex ?? 0) - (b.style.zIndex ?? 0));
  return [view, ...stacked.flatMap(shownIn)];
}
