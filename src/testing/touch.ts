import { act, type ReactElement } from 'react';

/**
 * For tests of touches: React Native's own renderer, which decides what control a finger moves. Import it before
 * anything that draws.
 */
jest.unmock('react-native/Libraries/Components/ScrollView/ScrollView');
jest.unmock('react-native/Libraries/Text/Text');
// The renderer looks up its events here. `topScroll` is added to the base events so that `drag`
// can send it and `onScroll` handlers hear it.
jest.mock('react-native/Libraries/Renderer/shims/ReactNativeViewConfigRegistry', () => {
  const { default: base } = jest.requireActual('react-native/Libraries/NativeComponent/BaseViewConfig');
  return {
    customBubblingEventTypes: base.bubblingEventTypes,
    customDirectEventTypes: { ...base.directEventTypes, topScroll: { registrationName: 'onScroll' } },
    register: (name: string) => name,
    // The same description serves every view class. Only attributes listed here reach the nodes,
    // and this file needs just these two: `testID` to find a view, `onLayout` to know which ones
    // want a layout.
    get: (uiViewClassName: string) => ({
      uiViewClassName,
      validAttributes: { testID: true, onLayout: true },
    }),
  };
});
jest.mock('react-native/src/private/webapis/dom/nodes/specs/NativeDOM', () => ({
  __esModule: true,
  default: { linkRootNode: () => ({}), measure() {} },
}));

/**
 * `handle` is the renderer's own object for the view; events must be dispatched with it to reach
 * the right component.
 */
type View = {
  tag: number;
  props: { testID?: string; onLayout?: true } | null;
  handle: object;
  children: View[];
};

let shown: View[] = [];
let dispatch: (handle: object, event: string, values: object) => void;
/**
 * Undefined while no view holds the touch.
 */
let responder: { testID?: string; isBlocking: boolean } | undefined;

/**
 * Updates make a new node and leave the old one alone, as Fabric expects. The merge keeps props
 * that an update doesn't mention, and tag and handle stay the same.
 */
const copy = (view: View, props: object | null, children: View[]) => ({
  ...view,
  props: { ...view.props, ...props },
  children,
});

Object.assign(globalThis, {
  nativeFabricUIManager: {
    // Each node gets a fresh array, because `appendChild` pushes into it while the tree is being
    // built.
    createNode: (tag: number, _name: string, _root: number, props: object, handle: object) => ({
      tag,
      props,
      handle,
      children: [],
    }),
    cloneNodeWithNewChildren: (view: View, children: View[] = []) => copy(view, null, children),
    cloneNodeWithNewProps: (view: View, props: object) => copy(view, props, view.children),
    cloneNodeWithNewChildrenAndProps: (view: View, children: View[], props: object) =>
      copy(view, props, children),
    createChildSet: () => [],
    appendChild: (view: View, child: View) => void view.children.push(child),
    appendChildToSet: (views: View[], child: View) => void views.push(child),
    // A commit replaces the whole tree, so views found before it may be outdated.
    completeRoot: (_root: number, views: View[]) => void (shown = views),
    registerEventHandler: (handler: typeof dispatch) => void (dispatch = handler),
    // Taking the touch stores the view's `testID` and its blocking flag; giving it up clears both.
    setIsJSResponder(view: View, isResponder: boolean, isBlocking: boolean) {
      responder = isResponder ? { testID: view.props?.testID, isBlocking } : undefined;
    },
  },
});

const allIn = (view: View): View[] => [view, ...view.children.flatMap(allIn)];
const allViews = () => shown.flatMap(allIn);

/** Each view is 300 wide. */
export async function draw(element: ReactElement | null) {
  // Required here and not imported at the top, so that the fake native side is already in place
  // when the renderer loads.
  const { render } = jest.requireActual('react-native/Libraries/Renderer/shims/ReactFabric').default;
  await act(async () => render(element, 1, null, true, {}));
  const layout = { x: 0, y: 0, width: 300, height: 300 };
  // Layouts go only to views that asked for one, and only after the commit, when they are in
  // `shown`. Both steps sit in `act`, so the effects have run by the time this returns.
  const measured = allViews().filter(({ props }) => props?.onLayout);
  await act(async () => measured.forEach(({ handle }) => dispatch(handle, 'topLayout', { layout })));
}

// Drawing null unmounts the tree, so no view is left over for the next test.
afterEach(() => draw(null));

/**
 * Grows by 16 with every touch event and isn't reset between tests, so timestamps always rise.
 */
let now = 1;

/**
 * A finger that starts on a view and passes these places, counted from its start; as on a phone, a scroller has
 * begun to move by the second place. Returns what held the touch at the end, and whether that kept Android's
 * lists from scrolling.
 */
export async function drag(testID: string, ...places: [x: number, y: number][]) {
  // The view must be on screen: an unknown `testID` makes this line throw.
  const { handle, tag: target } = allViews().find(({ props }) => props?.testID === testID)!;
  const touch = (event: string, [x, y]: [number, number]) => {
    // Places are offsets from a start at 100, 100: the place [30, 0] is sent as pageX 130 and
    // pageY 100.
    const place = { pageX: 100 + x, pageY: 100 + y, locationX: 100 + x, locationY: 100 + y };
    const finger = { identifier: 0, target, timestamp: (now += 16), ...place };
    // At the end no finger is left on the screen, so `touches` is empty and only `changedTouches`
    // names the one that was lifted.
    const touches = event === 'topTouchEnd' ? [] : [finger];
    return act(async () => dispatch(handle, event, { ...finger, touches, changedTouches: [finger] }));
  };
  await touch('topTouchStart', [0, 0]);
  for (const place of places) {
    await touch('topTouchMove', place);
    // The scroll event follows each move, so the first move is judged before any scrolling and the
    // second one after it.
    await act(async () => dispatch(handle, 'topScroll', { target }));
  }
  // Read before the finger lifts, because the release clears `responder`.
  const holder = responder;
  // Lifts at the last place, or at the start when no places were given.
  await touch('topTouchEnd', places.at(-1) ?? [0, 0]);
  return holder;
}
