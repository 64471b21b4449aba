/*
 * Shows the price lines that priceLines works out for an ad, and keeps only one thing itself:
 * whether the price notice is open. The asking price, the duty-free price and the call link are
 * independent of each other, so several of them or none may appear. The link also needs a handler
 * from the parent.
 */
import { useState } from 'react';
import { Pressable, View } from 'react-native';

import { AppText, createStyles, Row, useStrings } from '@/components/base';
import { IconButton } from '@/components/buttons/IconButton';
import { InfoModal } from '@/components/dialogs/InfoModal';
import { COLORS, grw } from '@/data/constants';
import type { PublicAd } from '@/data/types';

import { priceLines } from './priceLines';

export function Prices({ ad, onCallForPrice }: { ad: PublicAd; onCallForPrice?: () => void }) {
  const styles = useStyles();
  const strings = useStrings();
  // The info button toggles this, while the dialog can only set it to false.
  const [isVisible, setVisible] = useState(false);
  // A line that doesn't apply is undefined and isn't drawn. The duty-free price takes size 24 when
  // it stands alone and 16 below an asking price, so that one price leads.
  const { asking, hasNotice, dutyFree, isOnCall } = priceLines(ad, strings);
  return (
    <View style={styles.prices}>
      {asking && (
        <Row gap={8}>
          <AppText size={24} weight="extraBold" color={COLORS.PRIMARY_DARK} testID="price">
            {asking}
          </AppText>
          {hasNotice && (
            <IconButton
              icon="info"
              label={strings.PRICE_NOTICE}
              size={18}
              color={COLORS.GRAY}
              onPress={() => setVisible(!isVisible)}
            />
          )}
        </Row>
      )}
      {dutyFree && (
        <View>
          <AppText size={asking ? 16 : 24} weight="extraBold" color={COLORS.PRIMARY_DARK}>
            {dutyFree}
          </AppText>
          <AppText size={12} weight="bold" color={COLORS.AI_COLOR_DARK}>
            {strings.DUTY_FREE}
          </AppText>
        </View>
      )}
      {isOnCall && onCallForPrice && (
        <Pressable onPress={onCallForPrice} accessibilityRole="link" style={styles.call}>
          <AppText size={15} weight="bold" color={COLORS.RED} style={styles.callText}>
            {strings.CALL_FOR_PRICE}
          </AppText>
        </Pressable>
      )}
      <InfoModal isVisible={isVisible} onClose={() => setVisible(false)} text={strings.PRICE_NOTICE} />
    </View>
  );
}

/**
 * The link keeps to the start of the line instead of stretching, so only its own width reacts to a
 * press.
 */
const useStyles = createStyles((d) => ({
  prices: { gap: grw(4), marginTop: grw(4) },
  call: { alignSelf: d.alignStart, minHeight: 44, justifyContent: 'center' },
  callText: { textDecorationLine: 'underline' },
}));
