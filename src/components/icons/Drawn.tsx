import type { ReactNode } from 'react';

import { Svg } from '@/platform/svg';

export type Picture = { box: readonly [width: number, height: number]; Drawing: () => ReactNode };

export type DrawnProps = {
  picture: Picture;
  /** In layout units or percent; one of the two is enough, the picture keeps its proportions. */
  width?: number | `${number}%`;
  height?: number | `${number}%`;
  /** `cover` fills the box and crops, `stretch` fills it out of proportion. */
  fit?: 'contain' | 'cover' | 'stretch';
  /** Read out by screen readers; without it the picture is decoration. */
  label?: string;
};

const ratio = { contain: 'xMidYMid meet', cover: 'xMidYMid slice', stretch: 'none' };

/** A picture drawn as vectors: sharp at every size. */
export function Drawn({ picture: { box, Drawing }, width, height, fit = 'contain', label }: DrawnProps) {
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
      style={{ aspectRatio: size.width && size.height ? undefined : w / h }}
      accessible={!!label}
      accessibilityRole={label ? 'image' : undefined}
      accessibilityLabel={label}
      aria-hidden={!label}
    >
      <Drawing />
    </Svg>
  );
}
