/*
 * Draws a box with a border, and when ticked fills it and lays a white tick on top; it holds no
 * state and takes no presses.
 */
import { memo } from 'react';
import { View } from 'react-native';

import { COLORS, grw } from '@/data/constants';
import { Path, Svg } from '@/platform/svg';

type CheckBoxProps = {
  isChecked?: boolean | number | null;
  size?: number;
  /**
   * Colours the border in both states, and the inside when ticked.
   */
  fillColor: string;
};

/** The drawing of a check box: the surrounding row handles the press. */
export const CheckBox = memo(function CheckBox({ isChecked, size = grw(22), fillColor }: CheckBoxProps) {
  // Turned into a real boolean because `0 && …` would give React the number 0 to render inside a
  // `View`.
  const isTicked = Boolean(isChecked);
  return (
    <View
      style={{
        width: size,
        height: size,
        borderRadius: 5,
        borderWidth: 1,
        borderColor: fillColor,
        backgroundColor: isTicked ? fillColor : COLORS.WHITE,
        alignItems: 'center',
        justifyContent: 'center',
      }}
    >
      {isTicked && (
        <Svg width="75%" height="75%" viewBox="0 0 24 24" fill="none">
          <Path
            d="M4 12.5l5.5 5.5L20 7"
            stroke={COLORS.WHITE}
            strokeWidth={3.5}
            strokeLinecap="round"
            strokeLinejoin="round"
          />
        </Svg>
      )}
    </View>
  );
});
