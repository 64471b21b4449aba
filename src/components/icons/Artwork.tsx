import type { StyleProp, ViewStyle } from 'react-native';
import Svg from 'react-native-svg';

import { pictures } from './pictures';

export type ArtworkName = keyof typeof pictures;

/** Names of the pictures that ship with the app, for `<Artwork name={IMAGES.T_LOGO} />`. */
export const IMAGES = Object.fromEntries(Object.keys(pictures).map((name) => [name, name])) as {
  [Name in ArtworkName]: Name;
};

export type ArtworkProps = {
  name: ArtworkName;
  /** In layout units or percent; one of the two is enough, the picture keeps its proportions. */
  width?: number | `${number}%`;
  height?: number | `${number}%`;
  /** `cover` fills the box and crops, `stretch` fills it out of proportion. */
  fit?: 'contain' | 'cover' | 'stretch';
  style?: StyleProp<ViewStyle>;
  /** Read out by screen readers; without it the picture is decoration. */
  label?: string;
};

const ratio = { contain: 'xMidYMid meet', cover: 'xMidYMid slice', stretch: 'none' };

/** A picture that ships with the app, drawn as vectors: sharp at every size. */
export function Artwork({ name, width, height, fit = 'contain', style, label }: ArtworkProps) {
  const { box, Drawing } = pictures[name];
  const [w, h] = box;
  const size =
    width === undefined && height === undefined
      ? { width: w, height: h }
      : {
          width: width ?? (typeof height === 'number' ? (height * w) / h : undefined),
          height: height ?? (typeof width === 'number' ? (width * h) / w : undefined),
        };
  return (
    <Svg
      {...size}
      viewBox={`0 0 ${w} ${h}`}
      preserveAspectRatio={ratio[fit]}
      style={[{ aspectRatio: size.width && size.height ? undefined : w / h }, style]}
      accessible={!!label}
      accessibilityRole={label ? 'image' : undefined}
      accessibilityLabel={label}
      aria-hidden={!label}
    >
      <Drawing />
    </Svg>
  );
}
