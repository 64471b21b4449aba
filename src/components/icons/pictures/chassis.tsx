/*
 * Draws three car frames from above, with one set of drawing steps fed by a table of measures. At
 * load, `chassis` is called with a key of `plans` and gives back a component without props that
 * reads its measures from that entry. Later shapes cover earlier ones: body, tyres, cross members,
 * rails, then the drivetrain. `RAILS` is shared by the three, so the members of a new plan must
 * fit it.
 */
import { COLORS } from '@/data/constants';
import { G, Path, Rect } from '@/platform/svg';

type Plan = {
  body: string;
  bed?: string;
  /**
   * Front first, then rear, as x positions: with the nose at the left, the front one is the
   * smaller.
   */
  axles: readonly [number, number];
  /** Half of the distance between the middles of the tyres. */
  track: number;
  /** Members across the rails. */
  members: readonly number[];
};

// From above, nose to the left, in a box of 320 by 225, whose middle line is at 112.
const plans = {
  sedan: {
    body: 'M16 112C16 86 22 70 38 64C62 57 92 58 124 58H216C246 58 270 59 286 66C300 73 304 90 304 112S300 151 286 158C270 165 246 166 216 166H124C92 166 62 167 38 160C22 154 16 138 16 112z',
    axles: [72, 244],
    track: 43,
    members: [44, 118, 206, 278],
  },
  suv: {
    body: 'M14 112C14 82 20 66 36 60C60 53 90 53 120 53H270C290 53 300 58 304 70C307 82 307 142 304 154C300 166 290 171 270 171H120C90 171 60 171 36 164C20 158 14 142 14 112z',
    axles: [70, 248],
    track: 47,
    members: [42, 118, 206, 282],
  },
  pickup: {
    body: 'M10 112C10 82 16 66 32 60C54 53 84 54 108 54H304Q310 54 310 60V164Q310 170 304 170H108C84 170 54 171 32 164C16 158 10 142 10 112z',
    bed: 'M182 54V170M190 64H302V160H190z',
    axles: [66, 252],
    track: 46,
    members: [38, 118, 162, 206, 286],
  },
} satisfies Record<string, Plan>;

/**
 * The rails run at y 94 and 130 near the ends, and at 82 and 142 between x 118 and 206. The test
 * on the members (x above 110 and below 214) follows this: 44 spans 94 to 130, but 118 spans 82 to
 * 142. If the bends move, that test must move too.
 */
const RAILS = 'M32 94H104L118 82H206L220 94H292M32 130H104L118 142H206L220 130H292';

/** A tube: its outline with its surface on top. */
const Tube = ({ d }: { d: string }) => (
  <>
    <Path d={d} fill="none" stroke={COLORS.PRIMARY} strokeWidth={9} />
    <Path d={d} fill="none" stroke={COLORS.PRIMARY_LIGHT} strokeWidth={5.5} />
  </>
);

/**
 * Call it at module level: a call during a render would make a new component type, and React would
 * mount the drawing afresh.
 */
const chassis = (name: keyof typeof plans) =>
  function Chassis() {
    // The annotation widens the entry to `Plan`, so that `bed` can be read although two of the
    // plans have none.
    const { body, bed, axles, track, members }: Plan = plans[name];
    // For the sedan, 72 and 244 put the engine at x 54 to 90, the gearbox at 90 to 114 and the
    // shaft at 114 to 236, its end under the differential.
    const [front, rear] = axles;
    return (
      <G stroke={COLORS.GRAY} strokeWidth={1.75} strokeLinecap="round" strokeLinejoin="round">
        <Path d={body} fill={COLORS.FIELD} />
        {bed && <Path d={bed} fill="none" opacity={0.5} />}
        {axles.map((x) => (
          <Path
            key={x}
            d={`M${x} ${112 - track}V${112 + track}`}
            stroke={COLORS.LIGHT_BLACK}
            strokeWidth={5}
          />
        ))}
        {axles.flatMap((x) =>
          [112 - track, 112 + track].map((y) => (
            <G key={`${x}-${y}`}>
              <Rect x={x - 21} y={y - 8} width={42} height={16} rx={5} fill={COLORS.LIGHT_BLACK} />
              <Path d={`M${x - 14} ${y - 3}H${x + 14}M${x - 14} ${y + 3}H${x + 14}`} strokeWidth={1.25} />
            </G>
          )),
        )}
        <Tube d={members.map((x) => `M${x} ${x > 110 && x < 214 ? '82V142' : '94V130'}`).join('')} />
        <Tube d={RAILS} />
        {/* The engine with its gearbox, the shaft and the rear differential. */}
        <Path d={`M${front + 42} 112H${rear - 8}`} strokeWidth={4} />
        <Rect x={front - 18} y={101} width={36} height={22} rx={4} fill={COLORS.WHITE} />
        <Path d={`M${front - 9} 101V123M${front} 101V123M${front + 9} 101V123`} strokeWidth={1.25} />
        <Path d={`M${front + 18} 104L${front + 42} 108V116L${front + 18} 120z`} fill={COLORS.WHITE} />
        <Rect x={rear - 9} y={103} width={18} height={18} rx={8} fill={COLORS.WHITE} />
      </G>
    );
  };

export const Sedan = chassis('sedan');
export const Suv = chassis('suv');
export const Pickup = chassis('pickup');
