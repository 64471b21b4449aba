/**
 * Tests the browser's back button against a simulated tab whose history moves only when the fake
 * timers run. `open` stands for the screens, the last one on top, and the handler given to
 * startBackButton pops it. The history is set up once and shared, so each test starts at the entry
 * where the one before stopped, and the test that leaves the page has to come last.
 */
type Entry = { state: unknown; url: string; isUntouched?: boolean };

/** The history of a browser tab: going back or forward takes effect later, as in a real one. */
class History {
  entries: Entry[] = [
    { state: null, url: 'elsewhere' },
    { state: null, url: '/start' },
  ];
  index = 1;
  isTouched = false;
  onPopState = () => {};

  get length() {
    return this.entries.length;
  }
  get state() {
    return this.entries[this.index].state;
  }
  get url() {
    return this.entries[this.index].url;
  }
  pushState(state: unknown) {
    this.entries = [
      ...this.entries.slice(0, this.index + 1),
      { state, url: this.url, isUntouched: !this.isTouched },
    ];
    this.index += 1;
  }
  replaceState(state: unknown, _: string, url: string) {
    Object.assign(this.entries[this.index], { state, url });
  }
  /** The browser's own button steps over what the page added without being touched, and over the page. */
  press() {
    // From place 4, added after a touch, this is go(-1); from place 2 it would be go(-3), over
    // both untouched entries and the start page.
    let to = this.index;
    while (this.entries[to].isUntouched) to -= 1;
    this.go(to - this.index - 1);
  }
  go(by: number) {
    setTimeout(() => {
      // The target is worked out when the timer fires, so two go(-1) calls made together move two
      // entries.
      if (!by || !this.entries[this.index + by]) return;
      this.index += by;
      if (this.url !== 'elsewhere') this.onPopState();
    });
  }
}

const history = new History();
let onClick = () => {};

Object.assign(globalThis, {
  window: {
    history,
    addEventListener: (type: string, listener: () => void) => {
      if (type === 'popstate') history.onPopState = listener;
      if (type === 'click') onClick = listener;
    },
  },
});

const { onHardwareBack, showAddress, startBackButton } =
  jest.requireActual<typeof import('./hardwareBack')>('./hardwareBack.web');

jest.useFakeTimers();
const pressBack = () => {
  history.press();
  jest.runAllTimers();
};

const open: string[] = [];
startBackButton(() => open.pop() !== undefined);
// startBackButton has just added places 1 and 2 untouched; the click adds 3 and 4 while the flag
// is set.
history.isTouched = true;
onClick();
history.isTouched = false;

beforeEach(() => open.splice(0));

test('each press closes one screen, however many follow each other untouched', () => {
  open.push('Finance', 'FreeZone', 'ViewCarDetail');
  pressBack();
  pressBack();
  expect(open).toEqual(['Finance']);
  pressBack();
  expect(open).toEqual([]);
  expect(history.url).not.toBe('elsewhere');
});

test('two presses at once count as two', () => {
  open.push('Finance', 'FreeZone', 'ViewCarDetail');
  // Both moves are queued before either runs: the first lands on place 3, the second on place 2,
  // and each landing closes one screen.
  history.press();
  history.press();
  jest.runAllTimers();
  expect(open).toEqual(['Finance']);
});

test('the handler added last is asked first, a dialog before all screens', () => {
  const asked: string[] = [];
  const handler = (name: string, isTaken: boolean) => () => {
    asked.push(name);
    return isTaken;
  };
  const stop = [
    onHardwareBack(handler('dialog', false), { overScreens: true }),
    onHardwareBack(handler('below', true)),
    onHardwareBack(handler('on top', false)),
  ];
  open.push('Finance');
  pressBack();
  expect(asked).toEqual(['dialog', 'on top', 'below']);
  stop.forEach((end) => end());
  pressBack();
  expect(asked).toHaveLength(3);
  expect(open).toEqual([]);
});

test('the address is that of the screen shown, not of the entry that was left', () => {
  open.push('ViewCarDetail');
  const stop = onHardwareBack(() => {
    showAddress('/');
    return true;
  });
  showAddress('/search/view-car-details/a');
  expect(history.url).toBe('/search/view-car-details/a');
  pressBack();
  expect(history.url).toBe('/');
  stop();
});

test('with nothing left to close the page before the app comes back', () => {
  // The press lands on place 3, where no handler takes it, and leaveApp goes back 3 + 1 entries.
  pressBack();
  expect(history.url).toBe('elsewhere');
});
