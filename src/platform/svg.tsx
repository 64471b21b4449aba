export {
  Circle,
  ClipPath,
  Defs,
  Ellipse,
  G,
  LinearGradient,
  Path,
  Rect,
  Stop,
  Svg,
  Text,
  type SvgProps,
} from 'react-native-svg';

/** A shape that takes `onPress`; the others are drawn alone. */
export { Path as TouchPath } from 'react-native-svg';
