import { Dimensions, Platform } from 'react-native';

const DESIGN = { width: 375, height: 812 };
const PHONE_MAX_WIDTH = 430;
const DESKTOP_FROM = 1000;
const LOW_BELOW = 480;

type Measure = number | string;
const number = (measure: Measure) => (typeof measure === 'number' ? measure : parseFloat(measure));
const clamp = (value: number, low: number, high: number) => Math.min(high, Math.max(low, value));

let sideInset = 0;

function read() {
  const window = Dimensions.get('window');
  // A desktop browser shows the app at a phone's width, in its middle (see public/index.html).
  const isDesktop = Platform.OS === 'web' && window.width >= DESKTOP_FROM;
  const width = isDesktop ? PHONE_MAX_WIDTH : window.width - 2 * sideInset;
  return {
    width,
    /** Kept free to the left and to the right of `width`. */
    side: sideInset,
    height: window.height,
    /** A phone in landscape: pages hide what is not essential. */
    isLow: window.height < LOW_BELOW && width > LOW_BELOW,
    x: clamp(width / DESIGN.width, 0.85, 1.15),
    y: clamp(window.height / DESIGN.height, 0.85, 1.15),
  };
}

let frame = read();
const listeners = new Set<() => void>();

function update() {
  const next = read();
  if (next.width === frame.width && next.height === frame.height && next.side === frame.side) return;
  frame = next;
  listeners.forEach((listener) => listener());
}

Dimensions.addEventListener('change', update);

/**
 * In landscape the notch or buttons are at one side. Both sides get the same inset, so the app stays centred.
 */
export function setSideInsets(left: number, right: number) {
  sideInset = Math.max(left, right);
  update();
}

/** The part of the window that the app draws in, with its scales; a new record after each change. */
export const getFrame = () => frame;
export function subscribeFrame(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** Design pixels to layout units, by the window's width. */
export const grw = (measure: Measure) => number(measure) * frame.x;
/** Design pixels to layout units, by the window's height. */
export const grh = (measure: Measure) => number(measure) * frame.y;
/** Percentages of the app's width and height. */
export const wp = (percent: Measure) => (number(percent) / 100) * frame.width;
export const hp = (percent: Measure) => (number(percent) / 100) * frame.height;
