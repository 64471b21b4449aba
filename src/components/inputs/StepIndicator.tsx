import { Pressable, View } from 'react-native';

import { AppText, createStyles, useDirection } from '@/components/base';
import { ArrowIcon } from '@/components/icons';
import { COLORS } from '@/data/constants';

import { stepColors, type Choices } from './steps';

type StepLabel = {
  /** Counted from 1. */
  id: number;
  /** The label, already in the app's language. */
  label: string;
};

type StepIndicatorProps = {
  steps: readonly StepLabel[];
  currentID: number;
  onChange: (id: number) => void;
  disabledIds?: readonly number[];
  /** The current step takes the AI colour. */
  isAi?: boolean;
  /** The steps in which something was chosen; a skipped step is shown in red. */
  choices?: Choices;
};

/** The numbered steps above a form of several pages; a press jumps to a step. */
export function StepIndicator({
  steps,
  currentID,
  onChange,
  disabledIds = [],
  isAi,
  choices,
}: StepIndicatorProps) {
  const s = useStyles();
  const { isArabic } = useDirection();

  return (
    <View accessibilityRole="tablist" style={s.bar}>
      {steps.map(({ id, label }, index) => {
        const colors = stepColors({ id, currentID, isAi, choices });
        const isCurrent = id === currentID;
        const isLater = id > currentID;
        return (
          <View key={id} style={s.step}>
            <Pressable
              accessibilityRole="tab"
              accessibilityLabel={`${id}. ${label}`}
              aria-selected={isCurrent}
              aria-disabled={disabledIds.includes(id)}
              disabled={disabledIds.includes(id)}
              onPress={() => onChange(id)}
              style={({ pressed }) => [s.group, pressed && { opacity: 0.6 }]}
            >
              <View style={[s.circle, { backgroundColor: colors.circle }]}>
                <AppText size={14} weight="bold" color={isLater ? COLORS.LIGHT_BLACK : COLORS.WHITE}>
                  {id}
                </AppText>
              </View>
              <AppText size={12} weight={isCurrent ? 'bold' : 'regular'} align="center" numberOfLines={2}>
                {label}
              </AppText>
            </Pressable>
            {index < steps.length - 1 && (
              <View style={s.arrow}>
                <ArrowIcon isArabic={isArabic} color={colors.arrow} />
              </View>
            )}
          </View>
        );
      })}
    </View>
  );
}

const useStyles = createStyles((d) => ({
  bar: { flexDirection: d.row, paddingVertical: 12 },
  step: { flex: 1 },
  group: { alignItems: 'center', gap: 6, paddingHorizontal: 4 },
  circle: {
    width: 36,
    height: 36,
    borderRadius: 18,
    alignItems: 'center',
    justifyContent: 'center',
  },
  /** Reaches half way to the next circle. */
  arrow: { position: 'absolute', top: 10, [d.end]: -11, pointerEvents: 'none' },
}));
