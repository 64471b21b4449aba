/*
 * Lays out the first of four steps around the children it is given. Steps 2 to 4 are disabled and
 * the step handler does nothing, so moving on is left to the caller's next.onPress.
 */
import { useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import type { ScreenProps } from '@/components/layout/Screen';
import { SectionTitle } from '@/components/selling/SectionTitle';
import { StepsScreen } from '@/components/selling/StepsScreen';
import type { StringKey } from '@/data/strings';

type Props = ScreenProps & {
  /** Of the first step. */
  name: StringKey;
  isNewCar?: boolean;
  /**
   * Spread onto the footer button after its kind and label, so a key of either name added here
   * would override them.
   */
  next: { onPress: () => void; isBusy: boolean; disabled?: boolean };
};

/** The layout of step 1; only its button opens the other steps. */
export function EntryStep({ name, isNewCar, next, children, ...screen }: Props) {
  const strings = useStrings();
  return (
    <StepsScreen
      {...screen}
      title={isNewCar ? strings.NEW_CAR : strings.GRADIX}
      steps={[strings[name], strings.DETAILS, strings.PHOTOS, strings.NOTES]}
      step={1}
      disabledIds={[2, 3, 4]}
      onChangeStep={() => {}}
      footer={<AppButton kind="main" label={strings.NEXT} {...next} />}
    >
      <SectionTitle icon="document" text={isNewCar ? strings.NEW_CAR : strings.GRADIX_REPORT} isAi={false} />
      {children}
    </StepsScreen>
  );
}
