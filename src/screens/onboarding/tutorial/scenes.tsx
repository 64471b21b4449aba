/*
 * Draws the tutorial's pictures as SVG, each built on one shared stage. A picture passes its car
 * to the stage along with layers that go behind the car, onto it or in front of everything, and
 * round signs with icons are placed in the front layer. The stage turns the car for Arabic, while
 * front and back layers stay where they are. Everything is positioned in the units of the view box
 * that the slider sets up, so the pictures scale as a whole.
 */
import { useIsArabic } from '@/components/base';
import { Car, type CarName } from '@/components/icons/cars';
import { glyphs, type IconName } from '@/components/icons/glyphs';
import { COLORS } from '@/data/constants';
import { Circle, Ellipse, G, Path, Rect } from '@/platform/svg';

/**
 * Used for dark details in the pictures and for the ink of cars drawn with full contrast; the two
 * cars behind the showroom glass get a paler ink.
 */
const INK = '#083C41';
/**
 * The warm accent for tags, the shop's awning, its stars and the tick on the shield.
 */
const SAND = '#F5C542';
/**
 * Spread into stroked paths to round their ends and keep them unfilled. Attributes written after
 * the spread win, which the shield relies on: its own fill comes after and replaces 'none'. Put
 * the spread last there and the shield would be hollow. The const assertion keeps the values
 * literal, as the typed SVG attributes expect.
 */
const line = { strokeLinecap: 'round', strokeLinejoin: 'round', fill: 'none' } as const;

/**
 * The layers are painted in a fixed order: hills, behind, road and shadow, car, marks, children.
 * For Arabic the group of car and marks is mirrored by x' = 374 - x, so the middle at 187 stays
 * put and a point at 112 moves to 262. The hook that tells the direction runs inside the stage, so
 * pictures have to be rendered as components within the app's tree.
 */
type StageProps = {
  /**
   * Cars are all drawn at the same offset and scale, so a picture chooses the model but not its
   * place.
   */
  car: CarName;
  /**
   * White unless given; the ink can't be changed from a picture.
   */
  paint?: string;
  /** Drawn on the car. */
  marks?: React.ReactNode;
  /**
   * Comes after the hills but before the road, so a building or shield appears to stand on the
   * ground line with the car in front. It isn't mirrored.
   */
  behind?: React.ReactNode;
  /**
   * Painted last and never mirrored, which keeps icons such as the phone the right way round.
   * Since the car beneath may face either way, things placed here must suit both directions.
   */
  children?: React.ReactNode;
};

/**
 * The backdrop of every picture: a car on a road before hills and a low sun. It faces the reading direction.
 */
const Stage = ({ car, paint = '#fff', marks, behind, children }: StageProps) => (
  <>
    <Path d="M17 252a170 170 0 01340 0z" fill="#fff" opacity={0.07} />
    <Path d="M57 252a130 130 0 01260 0z" fill="#fff" opacity={0.07} />
    <Path d="M30 252c44-58 92-70 138-40 34-46 92-52 176 40z" fill="#fff" opacity={0.1} />
    {behind}
    <Path d="M14 252h347" stroke="#fff" strokeWidth={3} {...line} />
    <Path d="M44 266h70M138 266h30M196 266h104" stroke="#fff" opacity={0.35} strokeWidth={3} {...line} />
    <Ellipse cx={187} cy={252} rx={136} ry={5} fill={INK} opacity={0.5} />
    <G transform={useIsArabic() ? 'matrix(-1 0 0 1 374 0)' : undefined}>
      <Car name={car} paint={paint} ink={INK} width={8} transform="translate(12 92.5) scale(.55)" />
      {marks}
    </G>
    {children}
  </>
);

/**
 * x and y give the centre of the disc, not a corner, and r its radius, both in units of the
 * picture.
 */
type SignProps = { icon: IconName; x: number; y: number; r?: number; color?: string; ground?: string };

/**
 * Transforms apply from right to left: the icon is first moved by -12 so that its point (12, 12)
 * lands on the disc's centre, then scaled. Swapping them would push it off centre. With the
 * default r of 26 the scale is 1.3, so a stroke of 1.9 comes out about 2.5 wide and 24 units of
 * icon cover 31.2 of the disc's 52. Line width therefore grows with the sign.
 */
const Sign = ({ icon, x, y, r = 26, color = COLORS.PRIMARY, ground = '#fff' }: SignProps) => (
  <G transform={`translate(${x} ${y})`}>
    <Circle r={r} fill={ground} />
    <Path
      d={glyphs[icon]}
      transform={`scale(${r / 20}) translate(-12 -12)`}
      stroke={color}
      strokeWidth={1.9}
      {...line}
    />
  </G>
);

/** An inspected car with its report: each line checked, the score nearly full. */
export const Trusted = () => (
  <Stage car="suv">
    <G transform="translate(206 18)">
      <Rect width={134} height={104} rx={14} fill="#fff" />
      <Circle cx={36} cy={38} r={20} stroke={COLORS.PRIMARY_LIGHT} strokeWidth={7} fill="none" />
      <Path d="M36 18a20 20 0 11-19 14" stroke={COLORS.GREEN} strokeWidth={7} {...line} />
      <Path d="M28 38.5l6 5.5 11-12" stroke={COLORS.GREEN} strokeWidth={4} {...line} />
      <Path d="M70 28h48M70 44h30" stroke="#C9DDE0" strokeWidth={6} {...line} />
      {[74, 88].map((y) => (
        <G key={y}>
          <Path d={`M18 ${y}l4 4 7-8`} stroke={COLORS.PRIMARY} strokeWidth={3} {...line} />
          <Path d={`M42 ${y}h74`} stroke="#DCE8EA" strokeWidth={5} {...line} />
        </G>
      ))}
    </G>
    <Sign icon="badgeCheck" x={84} y={108} r={30} />
  </Stage>
);

/** A car in the shelter of a shield. */
export const Warranty = () => (
  <Stage
    car="crossover"
    behind={
      <>
        <Path
          d="M187 32l88 28v66c0 50-38 84-88 104-50-20-88-54-88-104V60z"
          stroke="#fff"
          strokeWidth={4}
          {...line}
          fill="#2F8087"
        />
        <Path d="M160 92l20 20 36-40" stroke={SAND} strokeWidth={11} {...line} />
      </>
    }
  >
    <Sign icon="calendar" x={312} y={86} />
    <Sign icon="wrench" x={62} y={86} />
  </Stage>
);

/**
 * Rings at fixed points of the hatchback, built once when the module loads. They are handed over
 * as marks, not children, so they turn with the car and stay on the same spots of its body: for
 * Arabic the ring at x 214 shows at 160. Each is keyed by its x, so a further point needs an x of
 * its own.
 */
const damages = [
  [112, 196],
  [214, 206],
].map(([x, y]) => (
  <G key={x}>
    <Circle cx={x} cy={y} r={15} fill={COLORS.RED} opacity={0.25} />
    <Circle cx={x} cy={y} r={9} fill="#fff" stroke={COLORS.RED} strokeWidth={4} />
  </G>
));

/** Photos of a car searched for damages: a scan line and the places that it found. */
export const Ai = () => (
  <Stage car="hatchback" paint="#EEEAFD" marks={damages}>
    <Path
      d="M28 92V62a14 14 0 0114-14h30M347 92V62a14 14 0 00-14-14h-30M28 206v30M347 206v30"
      stroke="#C9BDF8"
      strokeWidth={5}
      {...line}
    />
    <Rect x={178} y={56} width={56} height={196} fill="#8F74F2" opacity={0.35} />
    <Path d="M234 52v200" stroke="#C9BDF8" strokeWidth={4} {...line} />
    <Sign icon="sparkle" x={166} y={84} r={30} color="#fff" ground={COLORS.AI_COLOR} />
  </Stage>
);

/** A phone takes the car's picture; the price hangs on the mirror. */
export const Sell = () => (
  <Stage car="sedan" paint="#F3F5F7">
    <G transform="translate(212 16)">
      <Rect width={104} height={188} rx={18} fill={INK} />
      <Rect x={7} y={9} width={90} height={170} rx={12} fill="#fff" />
      <Path d="M7 21a12 12 0 0112-12h66a12 12 0 0112 12v65H7z" fill="#CFE5E7" />
      <Path d="M7 78h90v14H7z" fill="#8FB9BD" />
      <Car name="sedan" paint="#fff" ink={INK} width={12} transform="translate(3 43.5) scale(.155)" />
      <Path d="M20 106h44M20 118h64" stroke="#DCE8EA" strokeWidth={5} {...line} />
      <Rect x={18} y={132} width={68} height={20} rx={10} fill={COLORS.RED} />
      <Path d="M44 142l5 4 9-9" stroke="#fff" strokeWidth={3} {...line} />
      <Path d="M40 168h24" stroke="#C3CCD4" strokeWidth={4} {...line} />
    </G>
    <Path d="M120 92v28" stroke="#fff" strokeWidth={3} {...line} />
    <Path d="M120 112l24 18v38a7 7 0 01-7 7h-34a7 7 0 01-7-7v-38z" fill={SAND} />
    <Circle cx={120} cy={130} r={4.5} fill={INK} />
    <Path d="M108 148h24M108 160h16" stroke={INK} strokeWidth={4} {...line} />
    <Sign icon="camera" x={62} y={86} />
  </Stage>
);

/** Cars behind the glass of a showroom and one before its door. */
export const Dealers = () => (
  <Stage
    car="coupe"
    paint={COLORS.RED}
    behind={
      <>
        <Path d="M52 98h270v154H52z" fill="#fff" />
        <Path d="M62 122h118v70H62zM194 122h118v70H194z" fill="#CFE5E7" />
        <Car name="crossover" paint="#fff" ink="#5E979C" transform="translate(56 128.2) scale(.22)" />
        <Car name="wagon" paint="#fff" ink="#5E979C" transform="translate(186 128.2) scale(.22)" />
        <Path d="M40 70h294l12 30H28z" fill={SAND} />
        <Path
          d="M99 70l-6 30M158 70l-3 30M216 70l3 30M275 70l6 30"
          stroke={INK}
          opacity={0.2}
          strokeWidth={3}
        />
        <Rect x={122} y={30} width={130} height={32} rx={8} fill={INK} />
        <Path d="M150 62v8M224 62v8" stroke={INK} strokeWidth={5} />
        {[0, 1, 2, 3, 4].map((star) => (
          <Path
            key={star}
            d={glyphs.star}
            transform={`translate(${136 + star * 21} 37) scale(.75)`}
            fill={SAND}
          />
        ))}
      </>
    }
  >
    <Sign icon="phone" x={334} y={150} r={22} />
  </Stage>
);

/** A car with a ribbon round it under a large price tag. */
export const Offers = () => (
  <Stage car="crossover" paint="#fff">
    <Path d="M180 163h26v66h-26z" fill={COLORS.RED} />
    <Path d="M193 163c-30-34-56-12-40 0zM193 163c30-34 56-12 40 0z" fill={COLORS.RED} />
    <Circle cx={193} cy={162} r={8} fill="#B3202A" />
    <G transform="translate(236 14) rotate(12)">
      <Path d="M46 0l42 30v62a12 12 0 01-12 12H16A12 12 0 014 92V30z" fill={SAND} />
      <Circle cx={46} cy={24} r={7} fill={COLORS.PRIMARY_DARK} />
    </G>
    <Path d="M268 92l26-28" stroke={INK} strokeWidth={6} {...line} />
    <Circle cx={269} cy={68} r={6.5} stroke={INK} strokeWidth={5} fill="none" />
    <Circle cx={293} cy={89} r={6.5} stroke={INK} strokeWidth={5} fill="none" />
    <Path
      d="M54 66l6 12M84 44v14M120 58l-5 11M48 112h13M338 150l-10 6M352 182h-12"
      stroke={SAND}
      strokeWidth={5}
      {...line}
    />
  </Stage>
);

/** The news: an open paper with a car on its front page. */
export const News = () => (
  <Stage
    car="pickup"
    behind={
      <G transform="rotate(-5 187 110)">
        <Rect x={96} y={8} width={196} height={170} rx={10} fill="#DCE8EA" />
        <Rect x={84} y={2} width={196} height={176} rx={10} fill="#fff" />
        <Path d="M102 24h92" stroke={INK} strokeWidth={10} {...line} />
        <Path d="M212 24h50" stroke={COLORS.RED} strokeWidth={10} {...line} />
        <Rect x={98} y={42} width={100} height={62} rx={6} fill="#CFE5E7" />
        <Car name="coupe" paint={COLORS.RED} ink={INK} width={12} transform="translate(98 41) scale(.158)" />
        <Path
          d="M212 50h52M212 64h52M212 78h40M212 92h52M102 122h160M102 136h160"
          stroke="#C9DDE0"
          strokeWidth={5}
          {...line}
        />
      </G>
    }
  >
    <Sign icon="bell" x={318} y={70} />
  </Stage>
);
