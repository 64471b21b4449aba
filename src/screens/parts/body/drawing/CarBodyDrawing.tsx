/*
 * Draws the car from its outlines and lets the user press the areas on it. A shape's `fill` is
 * either a paint or the name of a panel; a panel listed in `AREAS` gives the id to report and is
 * painted by whether it is chosen. Transparent copies of those shapes lie on top and take the
 * touches, and unseen buttons carry the names for assistive technology. No choice is kept here: a
 * press goes out as an id, and what is lit comes back in through `chosen`.
 */
import { Pressable, View } from 'react-native';

import { createStyles, useStrings } from '@/components/base';
import type { Shape } from '@/components/vehicle-drawings/outlines';
import { grw, hp, wp } from '@/data/constants';
import { G, Path, Svg, TouchPath } from '@/platform/svg';
import { toggleState } from '@/platform/toggleState';

import { AREAS } from './areas';
import { car, SCALE, VIEW } from './car';

const CHOSEN = 'lightgreen';
const LINE = 12;
/**
 * Looks an area up by panel name. A fill that is not found here is an ordinary paint and cannot be
 * pressed.
 */
const areaOf = new Map(AREAS.map((area) => [area.panel, area]));

/** Small panels get an enlarged touch area. */
const isSmall = (panel: string) => panel.endsWith('Lamp');
/**
 * The lamps are sorted to the end and so drawn last. Their wide touch outlines overlap the
 * neighbouring panels, which would otherwise lie above them and take the press.
 */
const targets = car
  .flatMap(({ d, fill }) => {
    const area = areaOf.get(fill);
    return area ? [{ ...area, d }] : [];
  })
  .sort((a, b) => Number(isSmall(a.panel)) - Number(isSmall(b.panel)));

type Props = {
  onPress: (DamagePointID: number) => void;
  /** Their areas are lit. */
  chosen: { DamagePointID?: number }[];
};

/** A car on which the user shows where it is damaged. */
export function CarBodyDrawing({ onPress, chosen: given }: Props) {
  const styles = useStyles();
  const strings = useStrings();
  // A missing id becomes NaN, which equals no area's id, so such a part lights nothing.
  const chosen = new Set(given.map(({ DamagePointID }) => Number(DamagePointID)));
  // A shape that is no area keeps its own paint, a chosen area turns green, and any other area
  // stays unfilled with just its outline.
  const colorOf = (fill: Shape['fill']) => {
    const area = areaOf.get(fill);
    return !area ? fill : chosen.has(area.DamagePointID) ? CHOSEN : 'none';
  };
  return (
    <View style={styles.frame}>
      <View style={styles.picture}>
        <Svg
          width="100%"
          height="100%"
          viewBox={`0 0 ${VIEW.width} ${VIEW.height}`}
          accessible={false}
          aria-hidden
        >
          <G transform={`scale(${SCALE})`}>
            {car.map(({ d, fill }, index) => (
              <Path
                key={index}
                d={d}
                fill={colorOf(fill)}
                stroke="black"
                strokeWidth={LINE}
                strokeLinejoin="round"
              />
            ))}
            {targets.map(({ d, panel, DamagePointID }, index) => (
              <TouchPath
                key={index}
                testID={`area-${DamagePointID}`}
                d={d}
                fill="transparent"
                stroke="transparent"
                strokeWidth={isSmall(panel) ? 400 : 0}
                onPress={() => onPress(DamagePointID)}
              />
            ))}
          </G>
        </Svg>
        {/* For screen readers and keyboards; touches go through to the drawing below. */}
        {AREAS.map(({ DamagePointID, name, at: [x, y] }) => (
          <Pressable
            key={DamagePointID}
            accessibilityRole="button"
            accessibilityLabel={strings[name]}
            {...toggleState(chosen.has(DamagePointID))}
            onPress={() => onPress(DamagePointID)}
            style={[styles.name, { left: `${x}%`, top: `${y}%` }]}
          />
        ))}
      </View>
    </View>
  );
}

const useStyles = createStyles(() => {
  // The picture is as wide as the screen share allows unless that makes it taller than the limit.
  // The width is then worked out from the height, so the frame keeps the ratio of `VIEW` and the
  // percentages in `AREAS` stay on their panels.
  const height = Math.min(hp(65), (wp(86.4) * VIEW.height) / VIEW.width);
  // Size of the unseen buttons. The negative margin of half of it centres each on its `at` point,
  // instead of putting its corner there.
  const size = grw(28);
  return {
    frame: { alignItems: 'center', paddingVertical: grw(8) },
    picture: { height, width: (height * VIEW.width) / VIEW.height },
    name: {
      position: 'absolute',
      width: size,
      height: size,
      margin: -size / 2,
      borderRadius: size / 2,
      pointerEvents: 'none',
    },
  };
});
