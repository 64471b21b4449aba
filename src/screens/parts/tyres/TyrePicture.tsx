/*
 * Draws a fixed picture that explains a tyre size: the tread from the front, the wheel from the
 * side and a sample size in print. The numbers 1 to 3 under the sample repeat beside the matching
 * measure on the drawings. All coordinates are units of the 320 by 104 view box, and screen
 * readers skip the picture.
 */
import { COLORS, FONTS, grw } from '@/data/constants';
import { Circle, G, Path, Rect, Svg, Text } from '@/platform/svg';

/**
 * Style of the measuring marks, whose ends follow the shapes. The wheel at x 146 has radii 40 and
 * 24, so the side runs from 106 to 122 and the rim from 122 to 170. Move a shape and its mark must
 * move along.
 */
const line = { stroke: COLORS.PRIMARY, strokeWidth: 1.75, strokeLinecap: 'round', fill: 'none' } as const;

/** Where the three numbers of a size stand: tread, side and rim. */
export function TyrePicture() {
  // Spread before the other props, so a later fontSize or fill wins, as for the large sample and
  // the grey numbers.
  const label = { fontFamily: FONTS.AlmaraiBold_700, fontSize: 12, fill: COLORS.BLACK } as const;
  return (
    <Svg width="100%" height={grw(104)} viewBox="0 0 320 104" accessible={false} aria-hidden>
      <G stroke={COLORS.BLACK} strokeWidth={1.75} fill="none">
        <Rect x={28} y={12} width={36} height={80} rx={9} fill={COLORS.LINE_LIGHT} />
        <Path d="M37 13v78M46 13v78M55 13v78" strokeDasharray="6 4" />
        <Circle cx={146} cy={52} r={40} fill={COLORS.LINE_LIGHT} />
        <Circle cx={146} cy={52} r={24} fill={COLORS.WHITE} />
        <Circle cx={146} cy={52} r={5} />
        <Path d="M146 47V28M151 52h19M146 57v19M141 52h-19" />
      </G>
      <Path {...line} d="M28 99h36M28 96v6M64 96v6" />
      <Path {...line} d="M106 6h16M106 3v6M122 3v6M106 12v36M122 12v36" strokeDasharray="3 3" />
      <Path {...line} d="M122 98h48M122 95v6M170 95v6" />
      <Text {...label} x={208} y={40} fontSize={22}>
        205/55 R16
      </Text>
      <Path {...line} d="M208 47h34M250 47h22M284 47h30" />
      <Text {...label} x={218} y={64} fill={COLORS.GRAY}>
        1
      </Text>
      <Text {...label} x={257} y={64} fill={COLORS.GRAY}>
        2
      </Text>
      <Text {...label} x={295} y={64} fill={COLORS.GRAY}>
        3
      </Text>
      <Text {...label} x={70} y={103} fill={COLORS.GRAY}>
        1
      </Text>
      <Text {...label} x={96} y={11} fill={COLORS.GRAY}>
        2
      </Text>
      <Text {...label} x={176} y={102} fill={COLORS.GRAY}>
        3
      </Text>
    </Svg>
  );
}
