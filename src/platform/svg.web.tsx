import type { ReactNode } from 'react';
// Named, so that the build takes this part of the library alone.
import { unstable_createElement as createElement } from 'react-native';
import type * as Native from 'react-native-svg';

declare module 'react-native' {
  export function unstable_createElement(tag: string, props: object): ReactNode;
}

export type { SvgProps } from 'react-native-svg';

// Plain DOM elements: each costs a fifth of a component to render.
export const Circle = 'circle' as unknown as typeof Native.Circle;
export const ClipPath = 'clipPath' as unknown as typeof Native.ClipPath;
export const Defs = 'defs' as unknown as typeof Native.Defs;
export const Ellipse = 'ellipse' as unknown as typeof Native.Ellipse;
export const G = 'g' as unknown as typeof Native.G;
export const LinearGradient = 'linearGradient' as unknown as typeof Native.LinearGradient;
export const Path = 'path' as unknown as typeof Native.Path;
export const Rect = 'rect' as unknown as typeof Native.Rect;
export const Stop = 'stop' as unknown as typeof Native.Stop;
export const Text = 'text' as unknown as typeof Native.Text;

export const TouchPath = ({ testID, onPress, ...shape }: Native.PathProps) => (
  <path {...(shape as object)} data-testid={testID} onClick={onPress as () => void} />
);

/** The frame takes the styles and labels of every other view; without a label it is decoration. */
export const Svg = (props: Native.SvgProps) =>
  createElement('svg', { 'aria-hidden': !props.accessibilityLabel, ...props, accessible: undefined });
