// The rules that find layout faults in a window. Lengths are in points.
import { Platform } from 'react-native';

import { areaOf, centreOf, contains, overlapOf, type Box, type Point } from './box';
import { device } from './device';
import { isScroller, labelOf, pathOf, shownIn, type NativeView } from './views';

/** Describes what is wrong with a visible view. */
type Rule = (view: NativeView, shown: NativeView[]) => string | false | undefined;

/** Allows for rounding, and the space around a text's letters. */
const TOLERANCE = 2;
/** The system's bars show nothing this close to their edge. */
const BAR_EDGE = 4;
/** How much of a control a neighbour's touch area may reach over. */
const MAX_SHARE_TAKEN = 0.1;

/**
 * These cut off or cover on purpose: pictures wait beside the one in sight, a long text fades out, and a
 * car's parts are touched in a drawing above the buttons for screen readers.
 */
const HIDING_ON_PURPOSE = ['PictureStage', 'ExpandableHtmlText', 'CarBodyDrawing'];
/** Its list slides over its head, and until then reaches below the screen by as much. */
const FOLDING_PAGE = 'FoldingPage';

const isIn = (view: NativeView, components: string[]) =>
  components.some((name) => view.owners.includes(name));
const isInside = (view: NativeView | undefined, outer: NativeView) => pathOf(view).includes(outer);
const isControl = (view: NativeView) =>
  (!!view.onPress || view.type === 'TextInput') && !view.props['aria-hidden'];
const isText = (view: NativeView) => view.type === 'Text' && labelOf(view).trim() !== '';
const isPicture = (view: NativeView) => /Image|Svg|Video|WebView/.test(view.type);
const isContent = (view: NativeView) => isText(view) || isPicture(view) || isControl(view);
const isOpaque = (view: NativeView) =>
  /^#[\da-f]{6}$/i.test(String(view.style.backgroundColor)) || isPicture(view);
const clips = (view: NativeView) => isScroller(view) || view.style.overflow === 'hidden';
const hasNegativeMargin = ({ style }: NativeView) =>
  Object.entries(style).some(([name, value]) => name.startsWith('margin') && Number(value) < 0);

function nameOf(view: NativeView) {
  const label = labelOf(view).slice(0, 30);
  return `${label ? `'${label}'` : view.type} (${view.owners.slice(0, 2).join(' in ')})`;
}

function touchAreaOf({ box, props: { hitSlop } }: NativeView): Box {
  const [left, top, right, bottom] = ['left', 'top', 'right', 'bottom'].map((side) =>
    typeof hitSlop === 'number' ? hitSlop : (hitSlop?.[side] ?? 0),
  );
  return {
    x: box.x - left,
    y: box.y - top,
    width: box.width + left + right,
    height: box.height + top + bottom,
  };
}

/** Without the padding that only enlarges its touch area. */
function faceOf({
  box,
  style: { margin = 0, marginHorizontal = margin, marginVertical = margin },
}: NativeView): Box {
  const [across, down] = [marginHorizontal, marginVertical].map((side) => Math.max(0, -Number(side) || 0));
  return { x: box.x + across, y: box.y + down, width: box.width - 2 * across, height: box.height - 2 * down };
}

function takesTouches(view: NativeView) {
  const [own, ...outer] = pathOf(view).map(({ props, style }) => props.pointerEvents ?? style.pointerEvents);
  return own !== 'none' && own !== 'box-none' && !outer.includes('none') && !outer.includes('box-only');
}

/** The layer that a view scrolls with. Whatever else covers the view can be scrolled away from. */
const layerOf = (view: NativeView) => pathOf(view).find(({ parent }) => !parent || isScroller(parent))!;

/** The topmost of some views of a layer at a point, unless one around it cuts it off there. */
function topmostAt(
  point: Point,
  views: NativeView[],
  layer: NativeView,
  boxOf = (view: NativeView) => view.box,
) {
  return views.findLast((view) => {
    if (!contains(boxOf(view), point)) return false;
    const path = pathOf(view);
    const depth = path.indexOf(layer);
    return depth >= 0 && path.slice(1, depth).every((outer) => !clips(outer) || contains(outer.box, point));
  });
}

const collapsed: Rule = (view) => {
  const { width, height } = view.box;
  const isFilledList = isScroller(view) && view.children[0].box.height > 0;
  return (
    (isContent(view) || isFilledList) &&
    Math.min(width, height) < 1 &&
    `is collapsed to ${Math.round(width)} × ${Math.round(height)}`
  );
};

const outsideItsParent: Rule = (view) => {
  if (!isContent(view) || isIn(view, HIDING_ON_PURPOSE)) return;
  // A control without a look of its own may be larger than its place.
  if (view.type === 'View' && !isOpaque(view)) return;
  let mayStandOut = false;
  for (const inner of pathOf(view)) {
    const { parent } = inner;
    if (!parent) return;
    // A badge or a wide picture stands out on purpose, but must not be cut off.
    mayStandOut ||= inner.style.position === 'absolute' || hasNegativeMargin(inner);
    const inside = overlapOf(view.box, parent.box);
    const across = view.box.width - inside.width;
    const down = view.box.height - inside.height;
    const outside = isScroller(parent) ? (parent.props.horizontal ? down : across) : Math.max(across, down);
    if (outside > TOLERANCE && (clips(parent) || !mayStandOut))
      return `is ${Math.round(outside)} outside ${nameOf(parent)}`;
    if (isScroller(parent)) return;
  }
};

/** How far a view scrolls. */
function scrollRangeOf({ box, props, children }: NativeView) {
  const side = props.horizontal ? 'width' : 'height';
  return Math.max(0, children[0].box[side] - box[side]);
}

const underSystemBar: Rule = (view) => {
  if (!(isText(view) || isControl(view)) || isIn(view, [FOLDING_PAGE])) return;
  const { y, height } = faceOf(view);
  const scroller = pathOf(view).find((outer) => isScroller(outer) && !outer.props.horizontal);
  const bottom = y + height - (scroller ? scrollRangeOf(scroller) : 0);
  if (y < device.statusBar - BAR_EDGE) return 'is under the status bar';
  if (bottom > device.height - device.navigationBar + BAR_EDGE) return 'is under the navigation bar';
};

const covered: Rule = (view, shown) => {
  if (!(isText(view) || isControl(view)) || isIn(view, HIDING_ON_PURPOSE)) return;
  const centre = centreOf(view.box);
  const above = shown.slice(shown.indexOf(view) + 1).filter(({ box }) => contains(box, centre));
  const covers = above.filter(
    (other) =>
      !isInside(other, view) && (isText(view) ? isOpaque(other) || isText(other) : takesTouches(other)),
  );
  if (covers.some(({ owners }) => owners[0] === FOLDING_PAGE)) return;
  const cover = topmostAt(centre, covers, layerOf(view));
  return cover && `is covered by ${nameOf(cover)}`;
};

/** A touch area grows by a `hitSlop`, or by a padding that a negative margin takes back. */
const takesOthersTaps: Rule = (view, shown) => {
  if (!isControl(view) || !(view.props.hitSlop || hasNegativeMargin(view))) return;
  const touchable = shown.filter(takesTouches);
  const neighbours = touchable.filter(
    (other) => isControl(other) && !contains(other.box, centreOf(view.box)),
  );
  const losers = neighbours.filter((other) => {
    const taken = overlapOf(touchAreaOf(view), faceOf(other));
    if (areaOf(taken) <= areaOf(faceOf(other)) * MAX_SHARE_TAKEN) return false;
    const hitAmong = (views: NativeView[]) => topmostAt(centreOf(taken), views, layerOf(view), touchAreaOf);
    const hit = hitAmong(touchable);
    const hitOtherwise = hitAmong(touchable.filter((rest) => !isInside(rest, view)));
    return isInside(hit, view) && isInside(hitOtherwise, other);
  });
  return losers.length > 0 && `takes the taps of ${losers.map(nameOf).join(', ')}`;
};

/** Phones scroll nothing inside the view that takes a touch. */
const stuck: Rule = (view) => {
  if (!isScroller(view) || scrollRangeOf(view) <= TOLERANCE) return;
  const [, ...around] = pathOf(view);
  const taker = around.find(({ props }) => props.onStartShouldSetResponder?.({ nativeEvent: {} }));
  return taker && `doesn't scroll, as ${nameOf(taker)} takes the touches`;
};

/** Android reads a filled field by the view that labels it, not by its own label. */
const nameless: Rule = (view, shown) =>
  Platform.OS === 'android' &&
  view.type === 'TextInput' &&
  !!view.props.value &&
  !shown.some(({ props }) => props.nativeID && props.nativeID === view.props.accessibilityLabelledBy) &&
  'is read without its name';

const RULES = [collapsed, outsideItsParent, underSystemBar, covered, takesOthersTaps, stuck, nameless];

export function faultsIn(window: NativeView) {
  const shown = shownIn(window);
  return shown.flatMap((view) =>
    RULES.map((rule) => rule(view, shown)).flatMap((fault) => (fault ? `${nameOf(view)} ${fault}` : [])),
  );
}
