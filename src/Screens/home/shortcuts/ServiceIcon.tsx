import Svg, { Path } from 'react-native-svg';

import { useDirection } from '@/components/base';
import { COLORS, grw } from '@/data/constants';

import { serviceDrawings, type ServiceName } from './serviceDrawings';

const line = { fill: 'none', strokeWidth: 1.75, strokeLinecap: 'round', strokeLinejoin: 'round' } as const;
/** Drive towards the end of the line. */
const directional: ServiceName[] = ['electricCars', 'workshops', 'roadAssistance'];

export function ServiceIcon({ name }: { name: ServiceName }) {
  const { flip } = useDirection();
  const { ground, lines, accent } = serviceDrawings[name];
  return (
    <Svg
      width={grw(36)}
      height={grw(36)}
      viewBox="0 0 32 32"
      style={directional.includes(name) && { transform: flip }}
      aria-hidden
    >
      <Path d={ground} fill={COLORS.WHITE} />
      <Path d={lines} stroke={COLORS.PRIMARY_DARK} {...line} />
      <Path d={accent} stroke={COLORS.TARV_RED} {...line} />
    </Svg>
  );
}
