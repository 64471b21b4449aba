/*
 * Shows a slider for the payback duration and under it the cards of the banks with their figures.
 * Nothing is kept here: a move of the slider goes up through receiveYear, and a change shows only
 * once the parent passes new props. Applying at a card builds the application from the ad, the
 * seller, that bank and the current duration, and hands it on with the ad's PostID.
 */
import { View } from 'react-native';

import { AppText, createStyles, Row, useStrings } from '@/components/base';
import { PaybackDurationSlider } from '@/components/finance/PaybackDurationSlider';
import { COLORS, grw } from '@/data/constants';
import type { Bank, Flag, PublicAd, SellerProfile } from '@/data/types';

import { applyForFinance, bankApplication } from './applyForFinance';
import { BankCard } from './BankCard';

export type FinanceBanksSectionProps = {
  /**
   * A bank whose FinanceBanksData is missing or empty gets no card, so fewer cards than banks can
   * appear.
   */
  bankData: Bank[];
  priceData: PublicAd;
  /** Years. */
  paybackDuration: number;
  /**
   * The number of years in the heading. The slider and the application use paybackDuration
   * instead, so the parent can hold different values for the two.
   */
  newYear: number;
  /** Called with every number of years that the slider reports. */
  receiveYear: (years: number) => void;
  /** New figures are on their way. */
  isLoading: boolean;
  isAIVehicle?: Flag;
  adUserProfileObj: SellerProfile;
};

const LONGEST = 8;

/** What the car costs at each partner bank. */
export function FinanceBanksSection(props: FinanceBanksSectionProps) {
  const { bankData, priceData, paybackDuration, newYear, isLoading, isAIVehicle } = props;
  const styles = useStyles();
  const strings = useStrings();
  // Number() lets 1 and "1" both choose the AI colour; undefined becomes NaN and null becomes 0,
  // so both give the red.
  const accent = Number(isAIVehicle) === 1 ? COLORS.AI_COLOR : COLORS.TARV_RED;
  return (
    <View style={styles.section}>
      <View>
        <Row justify="center" wrap>
          <AppText size={14} weight="bold">
            {strings.SELECT_DURATION}
          </AppText>
          <AppText size={14}>{' ( '}</AppText>
          <AppText size={14}>{strings.SELECT_DURATION_YEARS}</AppText>
          <AppText size={14}>-</AppText>
          <AppText size={16} weight="extraBold" color={accent} testID="payback-years">
            {newYear}
          </AppText>
          <AppText size={14}>{' ) '}</AppText>
        </Row>
        <PaybackDurationSlider
          selectedYear={paybackDuration}
          length={LONGEST}
          sendYear={props.receiveYear}
          isAIVehicle={isAIVehicle}
        />
      </View>
      {bankData
        .filter(({ FinanceBanksData }) => FinanceBanksData?.length)
        .map((bank) => (
          <BankCard
            key={bank.BankID}
            bank={bank}
            isLoading={isLoading}
            onApply={() =>
              applyForFinance(
                bankApplication(priceData, props.adUserProfileObj, bank, paybackDuration),
                priceData.PostID,
              )
            }
          />
        ))}
    </View>
  );
}

const useStyles = createStyles(() => ({
  section: { gap: grw(24), padding: grw(16) },
}));
