import { Circle, ClipPath, Defs, G, Path, Rect, Svg, type SvgProps } from '@/platform/svg';

const TEAL = '#004D66';
const RED = '#FF0000';

/** A calculator that leads to a car. */
export function CalculatorCardIcon(props: SvgProps) {
  return (
    <Svg width={61} height={44} viewBox="0 0 61 44" fill="none" aria-hidden {...props}>
      <Path d="M17 2h13l15 20-15 20H17l15-20z" fill="#E5E5E5" />
      <Path
        fillRule="evenodd"
        d="M36 19.5l2.3-6.4A3.2 3.2 0 0141.3 11h12.400a3.2 3.2 0 013 2.100l2.3 6.400c1.2.6 2 1.8 2 3.200V33h-5v-3H39v3h-5V22.700c0-1.4.8-2.6 2-3.200zm3.6-.5h15.800l-1.6-4.600H41.200zM39.5 26a2 2 0 100-4 2 2 0 000 4zm16 0a2 2 0 100-4 2 2 0 000 4z"
        fill={TEAL}
      />
      <Path
        fillRule="evenodd"
        d="M3 7h19a3 3 0 013 3v24a3 3 0 01-3 3H3a3 3 0 01-3-3V10a3 3 0 013-3zm1.5 4.500V17h16v-5.500zM4.5 21v4h4v-4zm6 0v4h4v-4zm6 0v4h4v-4zm-12 7v4h4v-4zm6 0v4h4v-4zm6 0v4h4v-4z"
        fill={RED}
      />
    </Svg>
  );
}

/** A car below its figures. */
export function FinancingInfoIcon(props: SvgProps) {
  return (
    <Svg width={30} height={30} viewBox="0 0 27 30" fill="none" aria-hidden {...props}>
      <Defs>
        <ClipPath id="financing-bars">
          <Rect x={8} width={12} height={14} />
        </ClipPath>
      </Defs>
      <G clipPath="url(#financing-bars)" fill={RED}>
        <Rect x={8.5} y={6} width={2.5} height={5} rx={0.6} />
        <Rect x={12.5} y={3.5} width={2.5} height={7.5} rx={0.6} />
        <Rect x={16.5} y={1} width={2.5} height={10} rx={0.6} />
      </G>
      <Path
        fillRule="evenodd"
        d="M3.5 20l1.9-4.700A2.6 2.6 0 017.8 13.700h11.400a2.6 2.6 0 012.4 1.600L23.5 20c.9.5 1.5 1.5 1.5 2.600V29h-4v-2H6v2H2v-6.400c0-1.1.6-2.1 1.5-2.600zm3-.5h14l-1.3-3.300H7.800z"
        fill="#333333"
      />
      <Circle cx={6.5} cy={23.3} r={1.5} fill="#FFFFFF" />
      <Circle cx={20.5} cy={23.3} r={1.5} fill="#FFFFFF" />
    </Svg>
  );
}
