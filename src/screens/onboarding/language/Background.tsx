/*
 * Paints a still landscape from SVG shapes, without props or state. Shapes drawn later cover
 * earlier ones, so the order runs from the full ground through sun and hills to the road and the
 * car.
 */
import { Car } from '@/components/icons/cars';
import { Circle, Path } from '@/platform/svg';

/**
 * Shared by the road strip and the car's ink, so both keep one dark tone.
 */
const INK = '#083C41';

/** A road through hills at the foot of the screen, on a ground of 375 by 812. */
export const Background = () => (
  <>
    <Path d="M0 0h375v812H0z" fill="#0B6E75" />
    <Circle cx={292} cy={560} r={150} fill="#fff" opacity={0.06} />
    <Circle cx={292} cy={560} r={104} fill="#fff" opacity={0.08} />
    <Circle cx={292} cy={560} r={56} fill="#F5C542" />
    <Path d="M0 590c70-66 140-64 206-14s118 40 169-2v238H0z" fill="#0A5F66" />
    <Path d="M0 650c96-54 178-40 248-8s90 20 127 0v170H0z" fill="#0A4F55" />
    <Path d="M0 724h375v88H0z" fill={INK} />
    <Path
      d="M14 768h44M98 768h44M182 768h44M266 768h44M350 768h25"
      stroke="#fff"
      opacity={0.5}
      strokeWidth={4}
    />
    <Car name="crossover" paint="#fff" ink={INK} width={9} transform="translate(58 604) scale(.46)" />
  </>
);
