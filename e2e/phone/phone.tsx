// Runs the app as a phone does: lays out what React has mounted, and sends the layout events.
import { act, cleanup, render, screen } from '@testing-library/react-native/pure';
import { Profiler } from 'react';
import { ScrollView, View } from 'react-native';

import { AppRoot } from '@/app/AppRoot';

import { layOut, startYoga } from './layout';
import { openRequests } from './network';
import { allIn, isScroller, readWindows, shownIn, type Fiber, type NativeView } from './views';

/** The app's clock moves on by this much a round, and stands still while the server answers. */
const TICK = 100;
/** Together longer than a dialog's animation and the typing debounce. */
const CALM_ROUNDS = 6;
const MAX_ROUNDS = 100;

let root: { current: Fiber };
let laidOut: { tree: Fiber; windows: NativeView[] } | undefined;

function windows() {
  if (laidOut?.tree !== root.current) {
    laidOut = { tree: root.current, windows: readWindows(root.current) };
    laidOut.windows.forEach(layOut);
  }
  return laidOut.windows;
}

/** React alternates between two trees: after two commits an old layout would pass for the current one. */
function dropOldLayout() {
  if (laidOut?.tree !== root?.current) laidOut = undefined;
}

/** The topmost dialog, or else the app's own window. */
export const frontWindow = () => windows().findLast((window) => shownIn(window).length > 1)!;

const allViews = () => windows().flatMap(allIn);
const boxOf = (ref: object) => allViews().find(({ refs }) => refs.includes(ref))?.box;

type Measured = (x: number, y: number, width: number, height: number) => void;

/** Lists measure their rows, and drop-downs their fields. */
const measuring = {
  measureInWindow(answer: Measured) {
    const box = boxOf(this);
    if (box) answer(box.x, box.y, box.width, box.height);
  },
  measureLayout(other: object, answer: Measured) {
    const [box, origin] = [boxOf(this), boxOf(other)];
    if (box && origin) answer(box.x - origin.x, box.y - origin.y, box.width, box.height);
  },
};
for (const { prototype } of [View, ScrollView]) Object.assign(prototype, measuring);

const reported = new WeakMap<object, string>();

/** Sends the layout events of all that has moved; returns whether there were any. */
function reportLayout() {
  let hasMoved = false;
  for (const view of allViews()) {
    const { props, layout, refs, children } = view;
    if (!props.onLayout && !props.onContentSizeChange) continue;
    const content = isScroller(view) ? [children[0].box.width, children[0].box.height] : [];
    const report = [...Object.values(layout), ...content].map(Math.round).join();
    if (!refs[0] || reported.get(refs[0]) === report) continue;
    reported.set(refs[0], report);
    hasMoved = true;
    props.onLayout?.({ nativeEvent: { layout }, persist() {} });
    if (isScroller(view)) props.onContentSizeChange?.(...content);
  }
  return hasMoved;
}

/** Does something, and waits until no request is open and nothing moves any more. */
export async function settleAfter(action: () => unknown) {
  await act(async () => void action());
  for (let round = 0, calm = 0; calm < CALM_ROUNDS; round++) {
    if (round === MAX_ROUNDS) throw new Error('The app does not come to rest.');
    let isBusy = false;
    await act(async () => {
      isBusy = reportLayout() || openRequests.size > 0;
      await Promise.allSettled(openRequests);
    });
    await act(() => jest.advanceTimersByTimeAsync(TICK));
    calm = isBusy || openRequests.size > 0 ? 0 : calm + 1;
  }
}

export function stopApp() {
  cleanup();
  jest.useRealTimers();
}

export async function startApp() {
  await startYoga();
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
  render(
    <Profiler id="app" onRender={dropOldLayout}>
      <AppRoot />
    </Profiler>,
  );
  // The test renderer doesn't hand out React's root.
  let top = (screen.UNSAFE_root as any)._fiber;
  while (top.return) top = top.return;
  root = top.stateNode;
  await settleAfter(() => {});
}
