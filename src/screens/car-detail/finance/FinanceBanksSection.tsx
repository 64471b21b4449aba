/*
 * Lets the visitor pick a payback period and compares the banks for it, with one card for each
 * bank that has offers. The chosen years live in the parent: the slider reports them through
 * onChangeYears, and they return as paybackDuration. Pressing a card's button builds that bank's
 * application with the same years and opens it.
 */
import { View } from 'react-native';

import { createStyles, Row, useStrings } from '@/components/base';
import { PaybackDuration } from '@/components/finance/PaybackDuration';
import { grw } from '@/data/constants';
import type { Bank, Flag, PublicAd, SellerProfile } from '@/data/types';

import { applyForFinance, bankApplication } from './applyForFinance';
import { BankCard } from './BankCard';

type FinanceBanksSectionProps = {
  banks: Bank[];
  /**
   * Goes whole into the application form; its PostID is passed separately for the log.
   */
  ad: PublicAd;
  /** In years. */
  paybackDuration: number;
  /** Called with every number of years that the slider reports. */
  onChangeYears: (years: number) => void;
  /** New figures are loading. */
  isLoading: boolean;
  /**
   * Only handed on to the slider.
   */
  isAi?: Flag;
  seller: SellerProfile;
};

/**
 * The length of the slider.
 */
const LONGEST = 8;

/** What the car costs at each partner bank. */
export function FinanceBanksSection(props: FinanceBanksSectionProps) {
  const { banks, ad, paybackDuration, isLoading, isAi } = props;
  const styles = useStyles();
  const strings = useStrings();
  return (
    <View style={styles.section}>
      <PaybackDuration
        label={strings.SELECT_DURATION}
        years={paybackDuration}
        initialYears={paybackDuration}
        length={LONGEST}
        onChange={props.onChangeYears}
        isAi={isAi}
      />
      <Row wrap align="stretch" gap={16}>
        {banks
          .filter(({ FinanceBanksData }) => FinanceBanksData?.length)
          .map((bank) => (
            <BankCard
              key={bank.BankID}
              bank={bank}
              isLoading={isLoading}
              onApply={() =>
                applyForFinance(bankApplication(ad, props.seller, bank, paybackDuration), ad.PostID)
              }
            />
          ))}
      </Row>
    </View>
  );
}

/**
 * The gap separates the slider from the cards; the space between cards is set on their row.
 */
const useStyles = createStyles(() => ({
  section: { gap: grw(24), padding: grw(16) },
}));
