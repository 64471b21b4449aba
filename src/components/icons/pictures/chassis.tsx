import { COLORS } from '@/data/constants';
import { G, Path, Rect } from '@/platform/svg';

type Plan = {
  body: string;
  cabin: string;
  axles: readonly [number, number];
  /** Top of the far wheels. */
  wheels: number;
};

// From above, nose to the left, in a box of 320 by 225.
const plans = {
  sedan: {
    body: 'M20 112C20 78 30 66 60 62L110 57H226L276 62C296 66 302 78 302 112S296 158 276 162L226 168H110L60 162C30 158 20 146 20 112z',
    cabin:
      'M104 78C96 100 96 124 104 146L138 140V84zM226 80C236 100 236 124 226 144L204 138V86zM144 80H198V70L150 68zM144 144H198V154L150 156z',
    axles: [78, 242],
    wheels: 44,
  },
  suv: {
    body: 'M18 112C18 74 28 62 56 58L108 52H262L288 58C300 64 304 78 304 112S300 160 288 166L262 172H108L56 166C28 162 18 150 18 112z',
    cabin:
      'M102 76C94 100 94 124 102 148L136 142V82zM268 78V146L250 140V84zM142 78H244V64L148 62zM142 146H244V160L148 162z',
    axles: [76, 246],
    wheels: 40,
  },
  pickup: {
    body: 'M14 112C14 76 24 64 52 60L98 54H300L306 62V162L300 170H98L52 164C24 160 14 148 14 112z',
    cabin:
      'M92 78C84 100 84 124 92 146L122 140V84zM190 82V142L178 138V86zM128 80H172V68L134 66zM128 144H172V156L134 158zM202 66H294V158H202z',
    axles: [72, 252],
    wheels: 42,
  },
} satisfies Record<string, Plan>;

const chassis = (name: keyof typeof plans) =>
  function Chassis() {
    const { body, cabin, axles, wheels }: Plan = plans[name];
    return (
      <G stroke={COLORS.GRAY} strokeWidth={2} strokeLinecap="round" strokeLinejoin="round">
        {axles.flatMap((x) =>
          [wheels, 208 - wheels].map((y) => (
            <Rect key={`${x}-${y}`} x={x - 22} y={y} width={44} height={17} rx={6} fill={COLORS.BLACK_500} />
          )),
        )}
        <Path d={body} fill={COLORS.DISABLE_BACKGROUND} />
        <Path d={cabin} fill={COLORS.LIGHT_GRAY} strokeWidth={1.5} />
        {/* The frame rails under the body, with the axles across. */}
        <Path
          d={`M36 94H292M36 130H292M${axles[0]} 62V162M${axles[1]} 62V162`}
          fill="none"
          stroke={COLORS.PRIMARY}
          strokeWidth={3}
          strokeDasharray="7 6"
        />
      </G>
    );
  };

export const Sedan = chassis('sedan');
export const Suv = chassis('suv');
export const Pickup = chassis('pickup');
