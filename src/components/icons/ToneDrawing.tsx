import { useDirection } from '@/components/base';
import { COLORS, grw } from '@/data/constants';
import { Path, Svg } from '@/platform/svg';

/** On a grid of 32: a soft background, the lines, and one accent. */
export type Tones = { ground: string; lines: string; accent: string };

const line = { fill: 'none', strokeWidth: 1.75, strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

type Props = {
  drawing: Tones;
  size?: number;
  /** Points along the reading direction. */
  isDirectional?: boolean;
};

/** A small picture of a service. */
export function ToneDrawing({ drawing, size = 36, isDirectional }: Props) {
  const { flip } = useDirection();
  return (
    <Svg
      width={grw(size)}
      height={grw(size)}
      viewBox="0 0 32 32"
      style={isDirectional && { transform: flip }}
      aria-hidden
    >
      <Path d={drawing.ground} fill={COLORS.WHITE} />
      <Path d={drawing.lines} stroke={COLORS.PRIMARY_DARK} {...line} />
      <Path d={drawing.accent} stroke={COLORS.RED} {...line} />
    </Svg>
  );
}
