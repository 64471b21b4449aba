/*
 * Requests a car's market value and shows it as a range between two descriptions. The outer
 * component keeps the last answer together with the car's id, and the inner one makes the request
 * and reports its answer upwards. Keeping the answer outside lets it outlive the inner component,
 * so an earlier value can still be shown when a new request fails.
 */
import { useState } from 'react';

import { AppText, useLocalName, useStrings } from '@/components/base';
import { LoadingIndicator } from '@/components/dialogs/LoadingIndicator';
import { FailedNotice } from '@/components/layout/FailedNotice';
import { getMarketPrice, isSameCar } from '@/data/api/services/garage';
import { useAnswerFor } from '@/data/api/useAnswerFor';
import { COLORS } from '@/data/constants';
import type { GarageCar, MarketValueEstimate } from '@/data/types';

import { Amount, FigureModal } from './FigureModal';
import { valueRange } from './valueRange';

type Props = { isVisible: boolean; onClose: () => void; car: GarageCar };
/**
 * The id is stored along with the value so that one car's value is never passed on for another.
 */
type Known = { garageID: number; market?: MarketValueEstimate | null };

/** The car's market value; requested each time the dialog opens. */
export function MarketValueModal({ isVisible, onClose, car }: Props) {
  const strings = useStrings();
  const [known, setKnown] = useState<Known>();
  // The key gives each car a fresh inner component, and the comparison of ids holds back a value
  // that belongs to the previous car.
  return (
    <FigureModal isVisible={isVisible} onClose={onClose} icon="marketValue" title={strings.MARKET_VALUE}>
      <MarketValue
        key={car.GarageID}
        garageID={car.GarageID}
        known={isSameCar(known?.garageID, car.GarageID) ? known?.market : undefined}
        onKnown={setKnown}
      />
    </FigureModal>
  );
}

type ValueProps = {
  garageID: number;
  /** The last response for this car, kept when the next request fails. */
  known: Known['market'];
  onKnown: (known: Known) => void;
};

function MarketValue({ garageID, known, onKnown }: ValueProps) {
  const strings = useStrings();
  const localName = useLocalName();
  const { isLoading, hasFailed, retry } = useAnswerFor(String(garageID), async () => {
    const answer = await getMarketPrice(garageID);
    // An answer without a market value is passed on too and replaces the earlier one, which leads
    // to the "not found" text. Without an answer the earlier value stays.
    if (answer) onKnown({ garageID, market: answer.market });
    return answer;
  });
  if (isLoading) return <LoadingIndicator />;
  // Failure counts only when there is nothing to show; with an earlier value the code goes on to
  // display that.
  if (!known && hasFailed) return <FailedNotice onRetry={retry} />;
  if (!known)
    return (
      <AppText size={14} align="center">
        {strings.RECORD_NOT_FOUND}
      </AppText>
    );
  return (
    <>
      <AppText size={14} align="center">
        {localName(known.EstimateDescription1Ar, known.EstimateDescription1En)}
      </AppText>
      <Amount color={COLORS.PRIMARY_DARK}>{valueRange(known)}</Amount>
      <AppText size={12} align="center" color={COLORS.RED}>
        {localName(known.EstimateDescription2Ar, known.EstimateDescription2En)}
      </AppText>
    </>
  );
}
