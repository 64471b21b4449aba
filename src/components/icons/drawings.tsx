/*
 * Draws icons and small marks as vectors, each in the coordinates of its own view box, with `line`
 * giving the strokes their round ends. Those with `Boxed` props take their size from a surrounding
 * view that the SVG fills; the others hand their props on to the SVG or to a path. The order of
 * the spreads matters throughout: what stands after `{...props}` or `{...rest}` can't be changed
 * by the caller, what stands before it is a default.
 */
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { COLORS, grh, grw, hp, wp } from '@/data/constants';
import { Circle, G, Path, Rect, Svg, type SvgProps } from '@/platform/svg';

import { lettering } from './pictures/lettering';

export * from './barIcons';

/** Lines of the family: round ends and corners. */
const line = { strokeLinecap: 'round', strokeLinejoin: 'round', fill: 'none' } as const;

/**
 * `style` goes to the outer view after the default size, so a width or height in it resizes the
 * icon; the SVG inside follows at 100% and keeps its proportions.
 */
type Boxed = { style?: StyleProp<ViewStyle>; color?: string };

function Chevron({ d, color = COLORS.BLACK, style }: Boxed & { d: string }) {
  return (
    <View style={[{ width: wp(5), height: hp(5) }, style]}>
      <Svg width="100%" height="100%" viewBox="0 0 10 16">
        <Path d={d} stroke={color} strokeWidth={2} {...line} />
      </Svg>
    </View>
  );
}

/**
 * Left stays left in both languages: nothing here asks for the reading direction, so the caller
 * has to choose between the two chevrons.
 */
export const ChevronLeftIcon = (props: Boxed) => <Chevron {...props} d="M8 2L2 8l6 6" />;
export const ChevronRightIcon = (props: Boxed) => <Chevron {...props} d="M2 2l6 6-6 6" />;

export function ChevronDownIcon({ color = '#888888', ...rest }: SvgProps) {
  return (
    <Svg width={14} height={15} viewBox="0 0 20 20" {...rest}>
      <Path d="M4 7l6 6 6-6" stroke={color} strokeWidth={1.5} {...line} />
    </Svg>
  );
}

export function CloseIcon({ color = COLORS.PRIMARY, style }: Boxed) {
  return (
    <View style={[{ width: wp(3), height: hp(3) }, style]}>
      <Svg width="100%" height="100%" viewBox="0 0 9 9">
        <Path d="M1 1l7 7M8 1L1 8" stroke={color} strokeWidth={1.1} {...line} />
      </Svg>
    </View>
  );
}

/**
 * Centred on 9 in a view of 18 by 18. Both cross icons draw it, so a change here shows in both and
 * their view boxes must stay alike.
 */
const CROSS = 'M3.5 3.5l11 11M14.5 3.5l-11 11';

/**
 * The size stands after the props and is therefore fixed. The stroke is fixed too;
 * `ModalCrossIcon` is the one that takes a colour and another size.
 */
export function CrossIcon(props: Omit<SvgProps, 'width' | 'height'>) {
  return (
    <Svg viewBox="0 0 18 18" {...props} width={grw(18)} height={grh(18)}>
      <Path d={CROSS} stroke={COLORS.BLACK} strokeWidth={1.9} {...line} />
    </Svg>
  );
}

export function ModalCrossIcon({ color = COLORS.BLACK, ...rest }: SvgProps) {
  return (
    <Svg width={18} height={18} viewBox="0 0 18 18" {...rest}>
      <Path d={CROSS} stroke={color} strokeWidth={1.9} {...line} />
    </Svg>
  );
}

/**
 * The outline is broken where the slash passes. The stroke is set on the path, so a colour given
 * to the SVG doesn't change it.
 */
export function EyeOffIcon(props: SvgProps) {
  return (
    <Svg width={grw(18)} height={grw(16)} viewBox="0 0 18 16" {...props}>
      <Path
        d="M2 1.5l14 13M7.3 3.2A7 7 0 019 3c4.8 0 7.5 5 7.5 5a13 13 0 01-2.3 2.9M4.6 4.6A13 13 0 001.5 8S4.2 13 9 13a7 7 0 003.4-.9M7.4 6.6a2.2 2.2 0 003 3"
        stroke="#888888"
        strokeWidth={1.4}
        {...line}
      />
    </Svg>
  );
}

/**
 * `color` is reset after the props, so one from the caller has no effect; the group's stroke holds
 * for the basket and both wheels.
 */
export function CartIcon(props: SvgProps) {
  return (
    <Svg width={14} height={15} viewBox="0 0 14 15" {...props} color={undefined}>
      <G stroke={COLORS.BLACK} strokeWidth={1.1} {...line}>
        <Path d="M.8 1.5h1.9l1.4 7.7h7l1.5-5.5H3.2" />
        <Circle cx={4.9} cy={12.2} r={1} />
        <Circle cx={10.4} cy={12.2} r={1} />
      </G>
    </Svg>
  );
}

const HANDSET =
  'M2.6 1h2.1l1.2 3-1.4 1.1a8 8 0 004.4 4.4L10 8.1l3 1.2v2.1A1.6 1.6 0 0111.4 13 10.4 10.4 0 011 2.6 1.6 1.6 0 012.6 1z';

/**
 * In Arabic the handset is mirrored and enlarged inside a larger view. A point x lands on 21 -
 * 1.2x, so 1 goes to 19.8 and 13 to 5.4, which keeps it near the middle of the 25 units. The path,
 * the view box and the transform belong together: change one and the others must follow.
 */
export function CallIcon({ isArabic, stroke = COLORS.WHITE, ...rest }: SvgProps & { isArabic?: boolean }) {
  const size = isArabic
    ? { width: grw(25), height: grw(24), viewBox: '0 0 25 24' }
    : { width: grw(14), height: grw(14), viewBox: '0 0 14 14' };
  return (
    <Svg {...size} {...rest}>
      <Path
        d={HANDSET}
        transform={isArabic ? 'translate(21 3.5) scale(-1.2 1.2)' : undefined}
        stroke={stroke}
        strokeWidth={1.1}
        {...line}
      />
    </Svg>
  );
}

export function AddPhotoIcon(props: SvgProps) {
  return (
    <Svg width={21} height={20} viewBox="0 0 21 20" {...props}>
      <Path d="M2 5.5h4L7.5 3h6L15 5.5h4V17H2z" stroke="#333333" strokeWidth={1.4} {...line} />
      <Circle cx={10.5} cy={11} r={3.8} stroke="#333333" strokeWidth={1.2} fill="none" />
      <Path d="M10.5 9.2v3.6M8.7 11h3.6" stroke="#FF0000" strokeWidth={1.4} {...line} />
    </Svg>
  );
}

/**
 * Holds bare shapes, so it must stand inside an `Svg`; both users place it with a group's
 * transform. `red` colours the lens and the last letter, while the letters between stay dark.
 */
const Wordmark = ({ red }: { red: string }) => (
  <>
    <G stroke={red} strokeWidth={2.6} {...line}>
      <Circle cx={20} cy={21} r={7.6} />
      <Path d="M16.7 21.2l2.5 2.4 4.3-4.8M25.7 26.7l4 4" />
    </G>
    <G stroke="#221E1F" strokeWidth={2.7} {...line}>
      <Path d="M47.5 17.5a5.2 5.2 0 10.5 6.5v-1.8h-4.2" />
      <Path d="M54 28v-8M54 22.5a3.5 3.5 0 014-2.5" />
      <Path d="M70 20v8M70 24a3.9 3.9 0 10-7.8 0 3.9 3.9 0 007.8 0" />
      <Path d="M82.5 14.5V28M82.5 24a3.9 3.9 0 10-7.8 0 3.9 3.9 0 007.8 0" />
      <Path d="M88.2 20v8M88.2 15.5v.1" />
    </G>
    <Path d="M94 20l7.5 8M101.5 20L94 28" stroke={red} strokeWidth={2.7} {...line} />
  </>
);

/** The mark of the inspection service: a lens around a tick, and its name. */
export function GradixWordmarkLogo({ isArabic, ...props }: SvgProps & { isArabic?: boolean }) {
  // The rule parts the logo from the title before it; the name ends with the page's edge.
  return (
    <Svg width={122} height={38} viewBox="0 0 122 38" {...props}>
      <Path d={isArabic ? 'M103 2v34' : 'M19 2v34'} stroke="#D8D8D8" strokeWidth={0.85} />
      <G transform={`translate(${isArabic ? -10 : 18} 0)`}>
        <Wordmark red="#EA2127" />
      </G>
    </Svg>
  );
}

/** A horizontal arrow, pointing left when `isArabic`. */
export function ArrowIcon({ isArabic, color = '#484848', ...rest }: SvgProps & { isArabic?: boolean }) {
  // The two paths are mirror images in the view of 22: the head starts at 8 on the left and at 14
  // on the right.
  return (
    <Svg width={22} height={16} viewBox="0 0 22 16" {...rest}>
      <Path
        d={isArabic ? 'M20 8H2m6-6L2 8l6 6' : 'M2 8h18m-6-6l6 6-6 6'}
        stroke={color}
        strokeWidth={1.75}
        {...line}
      />
    </Svg>
  );
}

/**
 * The box is taller than the mark needs. At 12 by 24 the width decides, so the view of 16 by 12 is
 * drawn 9 high and centred, with 7.5 free above and below.
 */
export function CheckMarkIcon({ color = COLORS.BLACK, style }: Boxed) {
  return (
    <View style={[{ width: grw(12), height: grw(24) }, style]}>
      <Svg width="100%" height="100%" viewBox="0 0 16 12">
        <Path d="M2 6.5L6 10l8-8" stroke={color} strokeWidth={2.2} {...line} />
      </Svg>
    </View>
  );
}

/**
 * Other props go to the pencil's path and not to the SVG, so a `style` doesn't reach the outer
 * box. `fill` is used as the colour of the lines; the path itself stays unfilled.
 */
export function EditPencilIcon({ fill = COLORS.PRIMARY, width, height, ...rest }: SvgProps) {
  return (
    <Svg width={width ?? grw(14)} height={height ?? grw(15)} viewBox="0 0 14 17">
      <Rect width={14} height={17} rx={2.5} fill={COLORS.WHITE} />
      <Path
        d="M3 13.8l.6-2.7 5.7-5.8a1 1 0 011.4 0l.8.8a1 1 0 010 1.4l-5.8 5.7zM8.3 6.4l2.2 2.2"
        stroke={fill}
        strokeWidth={1.1}
        {...line}
        {...rest}
      />
    </Svg>
  );
}

/**
 * Makes a component for one path. Call it once at module level, as below: a call during rendering
 * would give React a new component type each time and mount the icon anew. The stroke in the
 * colour of the fill rounds the corners.
 */
const caret = (d: string) =>
  function Caret({ color = '#162026', ...rest }: SvgProps) {
    return (
      <Svg width={10} height={6} viewBox="0 0 10 6" {...rest}>
        <Path d={d} fill={color} stroke={color} strokeLinejoin="round" />
      </Svg>
    );
  };
export const CaretUpIcon = caret('M1 5l4-4 4 4z');
export const CaretDownIcon = caret('M1 1l4 4 4-4z');

/** Stands for a document that cannot be shown as a picture. */
export const PdfFileIcon = ({ style }: Boxed) => (
  <View style={[{ width: 6, height: 6 }, style]}>
    <Svg width="100%" height="100%" viewBox="0 0 18 22">
      <G stroke="#999999" strokeWidth={1.1} {...line}>
        <Path d="M2.6 10V2.6A1.6 1.6 0 014.2 1h7L16 5.8V10M11.2 1v4.8H16M2.6 19.4v.2a1 1 0 001 1H15a1 1 0 001-1v-.2" />
      </G>
      <Rect x={0.4} y={10.4} width={16.8} height={8.6} rx={1.2} fill="#999999" />
      <Path
        d="M3.5 17v-4.6h1.3a1.4 1.4 0 010 2.8H3.5M7.6 12.4V17h1a2 2 0 002-2v-.6a2 2 0 00-2-2zM12.6 17v-4.6h2.3M12.6 14.8h1.9"
        stroke={COLORS.WHITE}
        strokeWidth={0.9}
        {...line}
      />
    </Svg>
  </View>
);

/**
 * Rows from top to bottom, each with its left and right cell. The colour is also the React key, so
 * the two in a row must differ.
 */
const CELLS = [
  ['#169154', '#29c27f'],
  ['#0c8045', '#19ac65'],
  ['#17472a', '#129652'],
  ['#18482a', '#27663f'],
];

/**
 * A cell's place comes from its indexes: row 2, column 1 starts at x = 14 + 15 = 29 and y = 6 + 18
 * = 24. The square with the cross is drawn after the cells because it covers part of the left
 * column.
 */
export const SpreadsheetFileIcon = (props: SvgProps) => (
  <Svg width={100} height={100} viewBox="0 0 48 48" {...props}>
    {CELLS.map((colors, row) =>
      colors.map((fill, column) => (
        <Rect key={fill} x={14 + column * 15} y={6 + row * 9} width={15} height={9} fill={fill} />
      )),
    )}
    <Rect x={4} y={14} width={20} height={20} rx={2} fill="#0c7238" />
    <Path d="M10 19l8 10M18 19l-8 10" stroke={COLORS.WHITE} strokeWidth={2.6} {...line} />
  </Svg>
);

/** A checked colour swatch. */
export function ColorCheckBadge(props: SvgProps) {
  // Radius and half the stroke make 10.497 + 0.503 = 11, exactly half the view, so the white rim
  // isn't cut off.
  return (
    <Svg width={22} height={22} viewBox="0 0 22 22" {...props}>
      <Circle cx={11} cy={11} r={10.497} fill="#FF0000" stroke={COLORS.WHITE} strokeWidth={1.006} />
      <Path d="M6.5 11.3l3 3 6-6.3" stroke={COLORS.WHITE} strokeWidth={1.9} {...line} />
    </Svg>
  );
}

/** The AI inspection: a car under the lens of a spark. */
export function AiInspectionIcon(props: SvgProps) {
  // The spark's own `fill` overrides the group's `none`, which the car inherits to stay an
  // outline.
  return (
    <Svg width={30} height={30} viewBox="0 0 30 30" {...props}>
      <Rect width={30} height={30} rx={8} fill={COLORS.AI_COLOR_LIGHT} />
      <G stroke={COLORS.AI_COLOR} strokeWidth={1.7} {...line}>
        <Path d="M6 20.5v-4l1.8-1.2 1.7-3.8h6.5M24 16.5v4H6M8 20.5v2h2.2v-2M19.8 20.5v2H22v-2M8.5 15.3h7" />
        <Path d="M20.5 6l1.3 3.7L25.5 11l-3.7 1.3L20.5 16l-1.3-3.7L15.5 11l3.7-1.3z" fill={COLORS.AI_COLOR} />
      </G>
    </Svg>
  );
}

/** The inspection package of fifty points. */
export function InspectionBadgeIcon({
  height = grw(98),
  inRedHeader,
}: {
  /**
   * The width is fixed, so a greater height only adds room above and below. Under about 62.5
   * design pixels (93 × 80 / 119) the height decides and the drawing shrinks.
   */
  height?: number;
  /** The colours for a red ground. */
  inRedHeader?: boolean | number;
}) {
  // Only `true` and 1 count as set; any other number gives the colours for a light ground.
  const onRed = inRedHeader === true || inRedHeader === 1;
  // Colours the number, the band and the wordmark's lens. The lettering on the band takes the
  // opposite colour, or it would vanish in it.
  const strong = onRed ? COLORS.WHITE : '#EA2127';
  return (
    <Svg width={grw(93)} height={height} viewBox="0 0 119 80">
      <Path d={lettering.fifty} fill={strong} />
      <Path d="M14 37h91l-6 8 6 8H14l6-8z" fill={strong} />
      <Path d={lettering.points} fill={onRed ? '#EA2127' : COLORS.WHITE} />
      <G transform="translate(14 51) scale(.85)">
        <Wordmark red={strong} />
      </G>
    </Svg>
  );
}
