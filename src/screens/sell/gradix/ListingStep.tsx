/*
 * Draws the frame around each step after the report: title, step bar, Previous and main button,
 * and the dialog that guards the way back. Presses on the bar and on Previous both go through
 * open, which passes a step on to onChangeStep but asks first when the target is the report. Only
 * a confirmed dialog calls openReport.
 */
import { useState } from 'react';

import { createStyles, Row, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import type { ScreenProps } from '@/components/layout/Screen';
import { StepsScreen } from '@/components/selling/StepsScreen';
import { navigate } from '@/data/navigation';
import { store } from '@/data/store';
import { isFlagSet } from '@/data/utils/values';

import { DiscardChangesConfirm } from './DiscardChangesConfirm';
import { useListing } from './listing';
import { listingTitle, stepBefore, stepLabels, stepsOf, type ListingStepName } from './steps';

/**
 * The footer is left out and declared again below, because the buttons take up the screen's own
 * one.
 */
type Props = Omit<ScreenProps, 'footer'> & {
  step: Exclude<ListingStepName, 'report'>;
  /** A press on another step or on Previous: keep what was entered, then open it. */
  onChangeStep: (step: Exclude<ListingStepName, 'report'>) => void;
  /** The main button; absent while the user can't continue yet. */
  next?: { text: string; onPress: () => void; isBusy?: boolean };
  /** Below the buttons. */
  footer?: React.ReactNode;
};

/** A private link is followed until its car is listed. */
function openReport() {
  const { privateUrl, reportSummary } = store.getState().links.reportLink;
  // Without a set reportSummary the report opens with no params at all, so privateUrl is not
  // passed on either.
  navigate(
    'GradixReport',
    isFlagSet(reportSummary) ? { privateUrl, reportSummary: true, IsUsed: true } : undefined,
  );
}

/** The layout of the steps after the report. Earlier steps stay mounted, so going back loses nothing. */
export function ListingStep({ step, onChangeStep, next, footer, overlay, ...screen }: Props) {
  const styles = useStyles();
  const strings = useStrings();
  const listing = useListing();
  const [isLeaving, setLeaving] = useState(false);
  // The bar counts from 1 and this array from 0. Both directions depend on the same order:
  // steps[1] is shown as number 2, and a press on 2 opens steps[1] again.
  const steps = stepsOf(listing);
  // When this is empty, there is no Previous button.
  const before = stepBefore(step, listing);

  const open = (target: ListingStepName) => (target === 'report' ? setLeaving(true) : onChangeStep(target));

  // In an edit that is not an AI ad, number 1 of the bar is disabled. The dialog is added to the
  // screen's own overlay and does not replace it.
  return (
    <StepsScreen
      {...screen}
      title={strings[listingTitle(listing)]}
      steps={stepLabels(listing, strings)}
      step={steps.indexOf(step) + 1}
      onChangeStep={(number) => open(steps[number - 1])}
      disabledIds={listing.isEdit && !listing.isAi ? [1] : undefined}
      isAi={listing.isAi}
      footer={
        <>
          <Row gap={12}>
            {before && (
              <AppButton
                kind="quiet"
                label={strings.PREVIOUS}
                onPress={() => open(before)}
                style={styles.button}
              />
            )}
            {next && (
              <AppButton
                kind="main"
                label={next.text}
                onPress={next.onPress}
                isBusy={next.isBusy}
                style={styles.button}
              />
            )}
          </Row>
          {footer}
        </>
      }
      overlay={
        <>
          {overlay}
          <DiscardChangesConfirm
            isVisible={isLeaving}
            onClose={(isSure) => {
              // Needed for either answer: this step may stay mounted under the report, and would
              // still show the dialog on return.
              setLeaving(false);
              if (isSure) openReport();
            }}
          />
        </>
      }
    />
  );
}

/**
 * Two buttons share the row equally; a single one fills it.
 */
const useStyles = createStyles(() => ({ button: { flex: 1 } }));
