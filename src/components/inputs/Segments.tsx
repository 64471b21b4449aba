/*
 * Draws a row of options, highlights the one equal to `value` and reports presses to the parent.
 * It keeps no choice of its own, so the highlight moves only when the parent passes a new `value`.
 */
import { Pressable } from 'react-native';

import { AppText, createStyles, Row } from '@/components/base';
import { COLORS, grw } from '@/data/constants';

import { HitArea } from './HitArea';

type SegmentsProps<Value> = {
  /** The group's label for screen readers. */
  label: string;
  value: Value;
  /**
   * Values must also differ as strings, because `String(value)` is the key: 1 and "1" would clash.
   */
  options: readonly { value: Value; text: string }[];
  /**
   * Also runs when the chosen segment is pressed again, so it must tolerate an unchanged value.
   */
  onChange: (value: Value) => void;
  /** Gives all segments the same width. */
  isWide?: boolean;
};

/** A segmented control for two or three short options, as high as a text field. */
export function Segments<Value extends string | number | boolean>(props: SegmentsProps<Value>) {
  const { label, value, options, onChange, isWide } = props;
  const styles = useStyles();
  return (
    <Row align="stretch" style={styles.group} accessibilityRole="radiogroup" accessibilityLabel={label}>
      {options.map((option) => {
        // Strict equality: a `value` of 1 doesn't match an option "1", and a value found in no
        // option leaves all segments unhighlighted.
        const isChosen = option.value === value;
        return (
          <Pressable
            key={String(option.value)}
            accessibilityRole="radio"
            aria-checked={isChosen}
            onPress={() => onChange(option.value)}
            style={({ pressed }) => [
              styles.option,
              isWide && styles.wide,
              isChosen && styles.chosen,
              pressed && styles.pressed,
            ]}
          >
            <HitArea beyond={3} />
            <AppText size={13} weight="bold" color={isChosen ? COLORS.PRIMARY_DARK : COLORS.GRAY}>
              {option.text}
            </AppText>
          </Pressable>
        );
      })}
    </Row>
  );
}

/**
 * The group's minimum height of 48 less its padding of 3 above and below leaves 42 for a stretched
 * segment. Each option already has a transparent border, so choosing one changes colours but not
 * sizes.
 */
const useStyles = createStyles(() => ({
  group: {
    marginVertical: 8,
    minHeight: 48,
    padding: 3,
    borderRadius: 12,
    backgroundColor: COLORS.FIELD,
  },
  option: {
    minWidth: grw(52),
    paddingHorizontal: grw(8),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    borderWidth: 1,
    borderColor: 'transparent',
  },
  wide: { flex: 1 },
  chosen: { backgroundColor: COLORS.WHITE, borderColor: COLORS.PRIMARY },
  pressed: { opacity: 0.7 },
}));
