/*
 * Draws the car finder of the home page: one step at a time, with the number of matching cars on
 * the browse button. The steps take no props; they read their options from the stores and change
 * them through the functions in `rules`, so choices survive a move between steps. This component
 * itself keeps just the number of the current step.
 */
import { useState } from 'react';
import { Pressable, View } from 'react-native';

import { AppText, createStyles, Row, useDirection, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { StepIndicator } from '@/components/inputs/StepIndicator';
import { useCarFinder } from '@/data/carFinder';
import { COLORS, grw } from '@/data/constants';
import { isChecked } from '@/data/filters';
import { useAppSelector } from '@/data/store/hooks';
import { arabicUnit } from '@/data/strings/arabicUnits';

import { NextArrowIcon } from '../shortcuts/drawings';
import { CarFinderBudgetStep } from './CarFinderBudgetStep';
import { CarFinderFuelStep } from './CarFinderFuelStep';
import { CarFinderMakesStep } from './CarFinderMakesStep';
import { browse, clearFinder, isFuel, shownCount } from './rules';

/**
 * The order has to match the labels given to the indicator and the keys of `choices`: 1 is makes,
 * 2 is fuel, 3 is the budget.
 */
const STEPS = [CarFinderMakesStep, CarFinderFuelStep, CarFinderBudgetStep];

/** Narrows the market in three steps, each counted at once. */
export function CarFinder() {
  const styles = useStyles();
  const strings = useStrings();
  const { isArabic } = useDirection();
  // Counts from 1, like the indicator's ids. The next button is absent on the last step, so it
  // cannot raise this past 3.
  const [step, setStep] = useState(1);
  const found = useCarFinder((finder) => finder.found);
  const total = useAppSelector((state) => state.home.carFinderTotalCount);
  // The defaults stand in while the lists are undefined, so that `some` can run on them. Object
  // types are narrowed with `isFuel` before the second step counts as chosen, since the same list
  // also supplies body types elsewhere.
  const { Makes = [], ObjectTypes = [] } = useAppSelector((state) => state.home);
  // One number serves both the label and the Arabic unit, whose form depends on it, so the two
  // cannot disagree.
  const count = shownCount(found, total);
  // Step 2 takes index 1, the fuels. Each step is a different component, so React unmounts the old
  // one on a change and its local state, such as an open picker, goes with it.
  const Step = STEPS[step - 1];
  return (
    <View style={styles.section} testID="car-finder">
      <Row justify="space-between" gap={12} style={styles.heading}>
        <AppText size={18} weight="extraBold" accessibilityRole="header">
          {strings.CAR_FINDER}
        </AppText>
        <Pressable
          onPress={() => void clearFinder()}
          accessibilityRole="button"
          style={({ pressed }) => [styles.link, pressed && styles.pressed]}
        >
          <AppText size={13} weight="bold" color={COLORS.PRIMARY}>
            {strings.CLEAR}
          </AppText>
        </Pressable>
      </Row>
      <StepIndicator
        steps={[strings.MAKES, strings.FUEL, strings.BUDGET].map((label, index) => ({
          label,
          id: index + 1,
        }))}
        currentID={step}
        onChange={setStep}
        choices={{ 1: Makes.some(isChecked), 2: ObjectTypes.some((type) => isFuel(type) && isChecked(type)) }}
      />
      <View style={styles.body}>
        <Step />
      </View>
      <Row gap={16} style={styles.actions}>
        <AppButton
          kind="main"
          label={`${strings.BROWSE} ${count} ${isArabic ? arabicUnit(count, 'car') : strings.CARS_COUNTED}`}
          onPress={browse}
          style={styles.browse}
          textStyle={{ fontSize: grw(15) }}
          testID="browse"
        />
        {step < STEPS.length && (
          <Pressable
            onPress={() => setStep(step + 1)}
            accessibilityRole="button"
            accessibilityLabel={strings.NEXT}
            style={({ pressed }) => [styles.next, pressed && styles.pressed]}
          >
            <AppText size={14} weight="bold" color="#004D66">
              {strings.NEXT}
            </AppText>
            <NextArrowIcon isArabic={isArabic} />
          </Pressable>
        )}
      </Row>
    </View>
  );
}

/**
 * The body's 188 is two tiles of 90 plus the gap of 8, so it must change along with the tile
 * height in `OptionTile`. The link and the next button pair a padding of 8 with a margin of -8,
 * which widens the area to tap without moving the text.
 */
const useStyles = createStyles((d) => ({
  section: { paddingVertical: grw(12) },
  heading: { paddingHorizontal: grw(16) },
  link: { minHeight: 44, justifyContent: 'center', paddingHorizontal: grw(8), marginHorizontal: -grw(8) },
  pressed: { opacity: 0.6 },
  // Two rows of tiles: the steps are equally high.
  body: { height: grw(188), justifyContent: 'center', marginTop: grw(4), marginBottom: grw(16) },
  actions: { paddingHorizontal: grw(16) },
  browse: { flex: 1, height: Math.max(44, grw(48)) },
  next: {
    flexDirection: d.row,
    alignItems: 'center',
    gap: grw(6),
    height: grw(48),
    paddingHorizontal: grw(8),
    marginHorizontal: -grw(8),
  },
}));
