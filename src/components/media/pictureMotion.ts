/*
 * Turns touches and wheel steps into four animated values: the strip's scroll, and the scale and
 * offset of the current picture. A gesture runs through `begin`, `move` and `end`, and `move`
 * either pinches, pans or drags the strip, depending on the fingers and the zoom. `zoom` and
 * `place` hold the settled state, and the animated values follow them. The owner supplies sizes
 * through `configure` and `resize`, and positions through `placeAt` and `goTo`, which both read
 * the stage's size and so need `resize` first.
 */
import { Animated, Easing, PanResponder, Platform, type GestureResponderEvent } from 'react-native';

type Point = { x: number; y: number };
type Zoom = Point & { scale: number };

/** A sideways movement up to this length is a tap. */
const SWIPE = 50;
/** While zoomed in, the picture follows the finger; a tap moves it less than this. */
const STILL = 8;
const DOUBLE_TAP = 300;
const MAX_SCALE = 6;
/**
 * React Native for the web has no native animation driver.
 */
const useNativeDriver = Platform.OS !== 'web';
const whole: Zoom = { scale: 1, x: 0, y: 0 };

const clamp = (value: number, limit: number) => Math.min(limit, Math.max(-limit, value));

function middle(touches: Point[]): Point {
  // Without an initial value, `reduce` throws on an empty list, so callers must pass at least one
  // touch.
  const sum = touches.reduce((a, b) => ({ x: a.x + b.x, y: a.y + b.y }));
  return { x: sum.x / touches.length, y: sum.y / touches.length };
}
/**
 * Used as a divisor in `move`, so it never falls below 1, even for one finger or two on the same
 * spot.
 */
const spread = ([a, b]: Point[]) => (b ? Math.max(1, Math.hypot(a.x - b.x, a.y - b.y)) : 1);

type Settings = {
  /** Size of the box that a picture is fitted into. */
  picture: { width: number; height: number };
  /** Undefined for a single picture. */
  onTurn?: (step: 1 | -1) => void;
  onTap?: () => void;
};

/** Moves the pictures of a gallery under the fingers: turning, pinching, panning and double taps. */
export class PictureMotion {
  readonly scroll = new Animated.Value(0);
  readonly scale = new Animated.Value(1);
  readonly x = new Animated.Value(0);
  readonly y = new Animated.Value(0);

  readonly handlers = PanResponder.create({
    onStartShouldSetPanResponder: () => true,
    onPanResponderTerminationRequest: () => false,
    onPanResponderGrant: (event) => this.begin(this.points(event)),
    onPanResponderMove: (event) => this.move(this.points(event)),
    onPanResponderRelease: () => this.end(),
    onPanResponderTerminate: () => this.rest(),
  }).panHandlers;

  private settings: Settings = { picture: { width: 0, height: 0 } };
  private stage = { width: 0, height: 0 };
  /** The stage's centre in the window: points are relative to it. */
  private centre: Point = { x: 0, y: 0 };

  /**
   * Index of the picture that the strip rests on; its scroll is `-place * stage.width`.
   */
  private place = 0;
  private zoom = whole;
  private fingers = 0;
  /**
   * Where the current set of fingers started. `move` computes from this and not from the previous
   * event, so rounding does not add up.
   */
  private from = { zoom: whole, middle: { x: 0, y: 0 }, spread: 1 };
  private first: Point = { x: 0, y: 0 };
  private last: Point = { x: 0, y: 0 };
  /**
   * Stays true until the next gesture, so that the finger left over from a pinch neither turns the
   * page nor counts as a tap.
   */
  private hasPinched = false;
  private lastTap = 0;

  configure(settings: Settings) {
    this.settings = settings;
  }

  resize(stage: { width: number; height: number }) {
    this.stage = stage;
  }

  placeAt(x: number, y: number) {
    // Expects the stage's top left corner in the window, and has to be called again when the stage
    // moves or changes size.
    this.centre = { x: x + this.stage.width / 2, y: y + this.stage.height / 2 };
  }

  /** A wheel's zoom, around the pointer. */
  wheel(factor: number, x: number, y: number) {
    const at = { x: x - this.centre.x, y: y - this.centre.y };
    // Unlike a pinch, a wheel has no release to spring back on, so the scale stops at 1 straight
    // away.
    const scale = Math.min(MAX_SCALE, Math.max(1, this.zoom.scale * factor));
    this.show(this.within(this.around(this.zoom, scale, at, at)));
  }

  /** Centres the picture at this position; a neighbour slides in, others appear at once. */
  goTo(place: number) {
    // With a stage 400 wide, place 2 rests at -800. Calling this again with the same place puts
    // the strip right after a resize.
    const toValue = -place * this.stage.width;
    if (Math.abs(place - this.place) === 1) {
      const easing = Easing.out(Easing.cubic);
      Animated.timing(this.scroll, { toValue, duration: 250, easing, useNativeDriver }).start();
    } else {
      this.scroll.setValue(toValue);
    }
    // A zoom belongs to one picture, so the next one starts whole.
    if (place !== this.place) this.show(whole);
    this.place = place;
  }

  private points = ({ nativeEvent }: GestureResponderEvent) =>
    nativeEvent.touches.map(({ pageX, pageY }) => ({ x: pageX - this.centre.x, y: pageY - this.centre.y }));

  private begin(touches: Point[]) {
    this.hasPinched = false;
    // No finger count matches 0, so the `move` below takes a fresh starting point. Its `setValue`
    // calls also stop an animation still running on those values.
    this.fingers = 0;
    this.move(touches);
    this.first = this.last;
  }

  private move(touches: Point[]) {
    if (!touches.length) return;
    const now = middle(touches);
    // When a finger is added or lifted, the middle jumps. Starting afresh from the current zoom
    // keeps the picture where it is.
    if (touches.length !== this.fingers) {
      this.fingers = touches.length;
      this.from = { zoom: this.zoom, middle: now, spread: spread(touches) };
    }
    this.last = now;
    const { zoom, middle: start } = this.from;
    if (touches.length > 1) {
      this.hasPinched = true;
      // May shrink to 0.5 under the fingers; `end` springs anything below 1 back to whole. Fingers
      // going from 100 to 150 apart turn scale 2 into 3.
      const scale = Math.min(MAX_SCALE, Math.max(0.5, (zoom.scale * spread(touches)) / this.from.spread));
      this.show(this.around(zoom, scale, start, now));
    } else if (zoom.scale > 1) {
      this.show(this.within({ ...zoom, x: zoom.x + now.x - start.x, y: zoom.y + now.y - start.y }));
    } else if (!this.hasPinched) {
      // On place 2 of a stage 400 wide, a finger 30 to the left gives -830.
      this.scroll.setValue(-this.place * this.stage.width + now.x - start.x);
    }
  }

  /**
   * Works from the last recorded middle, because a release comes with no touches left.
   */
  private end() {
    const moved = { x: this.last.x - this.first.x, y: this.last.y - this.first.y };
    if (this.hasPinched) {
      this.springTo(this.zoom.scale < 1 ? whole : this.within(this.zoom));
    } else if (this.zoom.scale > 1) {
      if (Math.hypot(moved.x, moved.y) < STILL) this.tap();
    } else if (Math.abs(moved.x) > SWIPE && this.settings.onTurn) {
      // Only reports the step, leftwards being the next picture; the strip moves on when the owner
      // calls `goTo`.
      this.settings.onTurn(moved.x < 0 ? 1 : -1);
    } else {
      this.rest();
      // Without `onTurn`, a longer drag springs back too, but is no tap.
      if (Math.abs(moved.x) <= SWIPE) this.tap();
    }
  }

  private rest() {
    const toValue = -this.place * this.stage.width;
    Animated.spring(this.scroll, { toValue, bounciness: 0, useNativeDriver }).start();
    if (this.zoom.scale < 1) this.springTo(whole);
  }

  private tap() {
    const now = Date.now();
    const isDouble = now - this.lastTap < DOUBLE_TAP;
    // Going back to 0 makes a third quick tap the first of a new pair. A single tap is not held
    // back, so `onTap` has already run when a double tap follows.
    this.lastTap = isDouble ? 0 : now;
    if (!isDouble) this.settings.onTap?.();
    else if (this.zoom.scale > 1) this.springTo(whole);
    else this.springTo(this.within(this.around(this.zoom, 2, this.last, this.last)));
  }

  /** The zoom that keeps what lay under `start` under `now`. */
  private around(zoom: Zoom, scale: number, start: Point, now: Point): Zoom {
    // Doubling from whole around x = 50 gives an offset of 50 - 50 * 2 = -50, which leaves that
    // point in place.
    const ratio = scale / zoom.scale;
    return { scale, x: now.x - (start.x - zoom.x) * ratio, y: now.y - (start.y - zoom.y) * ratio };
  }

  /** No edge of the picture comes further in than the stage's. */
  private within({ scale, x, y }: Zoom): Zoom {
    // A picture 300 wide at scale 2 on a stage 400 wide may shift by (600 - 400) / 2 = 100 either
    // way. One narrower than the stage gets a limit of 0 and stays centred.
    const { stage } = this;
    const { picture } = this.settings;
    return {
      scale,
      x: clamp(x, Math.max(0, (picture.width * scale - stage.width) / 2)),
      y: clamp(y, Math.max(0, (picture.height * scale - stage.height) / 2)),
    };
  }

  private show(zoom: Zoom) {
    this.zoom = zoom;
    this.scale.setValue(zoom.scale);
    this.x.setValue(zoom.x);
    this.y.setValue(zoom.y);
  }

  private springTo(zoom: Zoom) {
    // Holds the target at once, so a touch during the spring computes from the final zoom.
    this.zoom = zoom;
    const spring = (value: Animated.Value, toValue: number) =>
      Animated.spring(value, { toValue, bounciness: 2, useNativeDriver });
    Animated.parallel([
      spring(this.scale, zoom.scale),
      spring(this.x, zoom.x),
      spring(this.y, zoom.y),
    ]).start();
  }
}
