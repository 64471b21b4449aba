// Starts a release's code as a phone does, and uses the app.
import { constants, createContext, Script } from 'node:vm';

import { openRequests } from '../phone/network';
import { labelOf } from '../phone/views';
import { emit, errors, expoModules, reactModules, registerCallable } from './nativeModules';
import { inFront, renderer, showSurface, tellLayout, touch } from './screen';

/** The app's clock moves on by this much a round, and stands still while the server answers. */
const TICK = 100;
const CALM_ROUNDS = 6;
const MAX_ROUNDS = 100;

type Work = (isLate: boolean) => Work | void;
type Task = { work?: Work | void };

function runTask(task: Task) {
  const { work } = task;
  task.work = undefined;
  task.work = work?.(false);
  if (task.work) setTimeout(runTask, 0, task);
}

/** Runs React's work, one piece after the other. */
const scheduler = {
  unstable_now: () => Date.now(),
  unstable_shouldYield: () => false,
  unstable_requestPaint() {},
  unstable_getCurrentPriorityLevel: () => 3,
  unstable_scheduleCallback(_priority: number, work: Work) {
    const task: Task = { work };
    setTimeout(runTask, 0, task);
    return task;
  },
  unstable_cancelCallback: (task: Task) => void (task.work = undefined),
};

/** What a phone adds to the language. */
const globals = () => ({
  Date,
  setTimeout,
  clearTimeout,
  setInterval,
  clearInterval,
  requestAnimationFrame,
  cancelAnimationFrame,
  atob,
  btoa,
  HermesInternal: { hasPromise: () => true },
  nativePerformanceNow: () => Date.now(),
  nativeRuntimeScheduler: scheduler,
  nativeFabricUIManager: renderer,
  nativeModuleProxy: reactModules,
  RN$Bridgeless: true,
  RN$registerCallableModule: registerCallable,
  RN$LegacyInterop_UIManager_getConstants: () => ({}),
  RN$LegacyInterop_UIManager_getConstantsForViewManager() {},
  expo: {
    // Its classes are those of Expo's Jest preset.
    ...(globalThis as any).expo,
    modules: expoModules,
    getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
  },
});

/** Runs a release's code up to where the system asks for the app; returns its global object. */
export function load(code: string) {
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
  const phone: any = Object.assign(createContext(constants.DONT_CONTEXTIFY as any), globals());
  new Script(code, { filename: 'app.js' }).runInContext(phone);
  return phone;
}

function expectNoErrors() {
  if (errors.length) throw new Error(errors.splice(0).join('\n'));
}

/** Until no request is open and nothing moves any more. */
async function settle() {
  let calm = 0;
  for (let round = 0; calm < CALM_ROUNDS; round++) {
    if (round === MAX_ROUNDS) throw new Error('The app does not come to rest.');
    const isBusy = tellLayout() || openRequests.size > 0;
    await Promise.allSettled(openRequests);
    await jest.advanceTimersByTimeAsync(TICK);
    calm = isBusy || openRequests.size > 0 ? 0 : calm + 1;
  }
  expectNoErrors();
}

function runOn(rootTag: number, phone: any) {
  showSurface(rootTag);
  phone.RN$AppRegistry.runApplication('main', { rootTag, initialProps: {} }, 1);
}

export async function start(phone: any) {
  expectNoErrors();
  runOn(1, phone);
  await settle();
}

/** Android may create the activity anew in the same process, and end the old one's app late. */
export async function startAgain(phone: any) {
  runOn(11, phone);
  await jest.advanceTimersByTimeAsync(TICK);
  phone.RN$stopSurface(1);
  await settle();
}

/** Finds a view by its `testID` or how its label begins. */
export function see(name: string) {
  const views = inFront();
  const view = views.findLast((view) => view.props.testID === name || labelOf(view).startsWith(name));
  if (!view)
    throw new Error(`No ${name}, only: ${views.flatMap(({ spans }) => spans?.[0]?.text ?? []).join(' | ')}`);
  return view;
}

export async function tap(name: string) {
  const view = see(name);
  touch(view, 'topTouchStart');
  await jest.advanceTimersByTimeAsync(TICK);
  touch(view, 'topTouchEnd');
  await settle();
}

/** Android's button. */
export async function pressBackButton() {
  emit('hardwareBackPress');
  await settle();
}
