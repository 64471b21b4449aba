import { View } from 'react-native';

import { createStyles, Row, useStrings } from '@/components/base';
import { PaybackDuration } from '@/components/finance/PaybackDuration';
import { grw } from '@/data/constants';
import type { Bank, Flag, PublicAd, SellerProfile } from '@/data/types';

import { applyForFinance, bankApplication } from './applyForFinance';
import { BankCard } from './BankCard';

type FinanceBanksSectionProps = {
  bankData: Bank[];
  priceData: PublicAd;
  /** In years. */
  paybackDuration: number;
  /** Called with every number of years that the slider reports. */
  receiveYear: (years: number) => void;
  /** New figures are loading. */
  isLoading: boolean;
  isAIVehicle?: Flag;
  seller: SellerProfile;
};

const LONGEST = 8;

/** What the car costs at each partner bank. */
export function FinanceBanksSection(props: FinanceBanksSectionProps) {
  const { bankData, priceData, paybackDuration, isLoading, isAIVehicle } = props;
  const styles = useStyles();
  const strings = useStrings();
  return (
    <View style={styles.section}>
      <PaybackDuration
        label={strings.SELECT_DURATION}
        years={paybackDuration}
        selectedYear={paybackDuration}
        length={LONGEST}
        sendYear={props.receiveYear}
        isAIVehicle={isAIVehicle}
      />
      <Row wrap align="stretch" gap={16}>
        {bankData
          .filter(({ FinanceBanksData }) => FinanceBanksData?.length)
          .map((bank) => (
            <BankCard
              key={bank.BankID}
              bank={bank}
              isLoading={isLoading}
              onApply={() =>
                applyForFinance(
                  bankApplication(priceData, props.seller, bank, paybackDuration),
                  priceData.PostID,
                )
              }
            />
          ))}
      </Row>
    </View>
  );
}

const useStyles = createStyles(() => ({
  section: { gap: grw(24), padding: grw(16) },
}));
