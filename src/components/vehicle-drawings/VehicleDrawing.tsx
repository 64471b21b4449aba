/*
 * Draws a car's panels as SVG paths, each filled with the colour its panel has been given. The
 * body type selects a function that yields the shapes, and calling it loads that body's module on
 * demand. Each shape then becomes one path, in the listed order, so later shapes cover earlier
 * ones.
 */
import { Platform, View } from 'react-native';

import { createStyles } from '@/components/base';
import { hp, wp } from '@/data/constants';
import { G, Path, Svg } from '@/platform/svg';

import { aiDrawings, drawings, type BodyType } from './bodies/drawings';
import { CANVAS } from './outlines';
import type { PanelColors } from './panels';

/** In canvas units, for as long as the app runs. */
const LINE = wp(Platform.OS === 'android' ? 1 : 2);
const FINE_LINE = wp(1);
/** Leaves room for the tyres that stand out below the canvas. */
const RATIO = CANVAS.width / (CANVAS.height * 1.025);

type VehicleDrawingProps = {
  body: BodyType;
  colors: PanelColors;
  /** Draws the outlines of the AI report. */
  isAi?: boolean;
};

/** A car unfolded: from the front, above, behind and both sides. */
export function VehicleDrawing({ body, colors, isAi }: VehicleDrawingProps) {
  const styles = useStyles();
  // A drawing that names no fill rule gets 'evenodd', under which an inner curve cuts a hole.
  const { stroke, shapes, hasRoundJoins, group, rule = 'evenodd' } = (isAi ? aiDrawings : drawings)[body]();
  const line = body === 2 ? FINE_LINE : LINE;
  // A `fill` that is a key of `colors` takes that panel's colour; other values are used as they
  // are. A `stroke` of `null` means no line, a missing one the drawing's own. A width of 0 or none
  // falls back to `line`, and `aiWidth` counts only with `isAi`.
  const picture = shapes.map((shape, index) => {
    const path = (
      <Path
        key={index}
        d={shape.d}
        fill={shape.fill in colors ? colors[shape.fill as keyof PanelColors] : shape.fill}
        fillRule={rule}
        stroke={shape.stroke === null ? 'none' : (shape.stroke ?? stroke)}
        strokeWidth={(isAi ? (shape.aiWidth ?? shape.width) : shape.width) || line}
        strokeLinejoin={hasRoundJoins && shape.join !== 'miter' ? 'round' : 'miter'}
      />
    );
    return shape.group ? (
      <G key={index} id={shape.group}>
        {path}
      </G>
    ) : (
      path
    );
  });
  return (
    <View style={styles.frame}>
      <View style={styles.parentView}>
        <Svg
          width="100%"
          height="100%"
          viewBox={`0 0 ${CANVAS.width} ${CANVAS.height}`}
          accessible={false}
          aria-hidden
        >
          <G id="Layer_x0020_1">{group ? <G id={group}>{picture}</G> : picture}</G>
        </Svg>
      </View>
    </View>
  );
}

/**
 * The narrower of two widths: `wp(100)`, or the one at which a box of this ratio is `hp(75)` high.
 */
const useStyles = createStyles(() => ({
  frame: { width: Math.min(wp(100), hp(75) * RATIO), maxWidth: '100%' },
  parentView: {
    alignItems: 'center',
    justifyContent: 'center',
    width: '100%',
    aspectRatio: RATIO,
    paddingHorizontal: wp(2),
  },
}));
