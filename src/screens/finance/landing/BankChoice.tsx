/*
 * Shows one bank as a card and carries the choice of it on to the application form. Pressing the
 * button runs `apply`, which opens the form at once for a signed-in user and otherwise hands the
 * same screen and params to the sign-in. The card's texts and logo go through `localName`, so they
 * follow the app's language.
 */
import { View } from 'react-native';

import { AppText, createStyles, useLocalName, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { CachedImage } from '@/components/media/CachedImage';
import { wholeWords } from '@/components/styles/wholeWords';
import { API, COLORS, grw, STATIC_SCREEN_ID } from '@/data/constants';
import { navigate } from '@/data/navigation';
import { askToSignIn, isSignedIn } from '@/data/navigation/signInGate';
import type { Bank } from '@/data/types';

function apply(bank: Bank) {
  // Shared by both branches, so the form gets the same bank whether or not a sign-in comes first.
  const params = { bankID: bank.BankID, bankData: bank };
  // Asked at the press and not while rendering, so a sign-in made since the card was drawn counts.
  if (isSignedIn()) navigate('FinanceCustomerInformation', params);
  else
    askToSignIn({
      name: 'FinanceCustomerInformation',
      params,
      screenID: STATIC_SCREEN_ID.FINANCING,
      why: null,
    });
}

/** One of the banks beside each other. */
export function BankChoice({ bank }: { bank: Bank }) {
  const styles = useStyles();
  const strings = useStrings();
  const localName = useLocalName();
  // Also joins the button's accessibility label, since the cards' buttons otherwise read alike; an
  // empty title is filtered out there.
  const title = localName(bank.TitleAr, bank.TitleEn);
  return (
    <View style={styles.card} testID={`bank-${bank.BankID}`}>
      <CachedImage
        uri={localName(bank.LogoAr, bank.LogoEn)}
        baseURL={API.API_URL}
        priority="normal"
        style={styles.logo}
      />
      <View style={styles.title}>
        {!!title && (
          <AppText size={13} weight="extraBold" align="center">
            {title}
          </AppText>
        )}
      </View>
      <AppText size={12} color={COLORS.GRAY} align="center" style={styles.description}>
        {localName(bank.DescriptionAr, bank.DescriptionEn)}
      </AppText>
      <AppButton
        kind="secondary"
        label={strings.FINANCE_SELECT}
        accessibilityLabel={[strings.FINANCE_SELECT, title].filter(Boolean).join(' ')}
        onPress={() => apply(bank)}
      />
    </View>
  );
}

/**
 * `flex: 1` lets cards in one row share its width evenly. The growing description takes the spare
 * height and so pushes the button to the card's bottom.
 */
const useStyles = createStyles(() => ({
  card: { flex: 1, ...wholeWords, paddingVertical: grw(12), paddingHorizontal: grw(8) },
  logo: { width: '100%', height: grw(40) },
  // Room for three lines, so that the descriptions begin at one height.
  title: {
    minHeight: grw(70),
    justifyContent: 'center',
    paddingBottom: grw(8),
    borderBottomWidth: 1,
    borderColor: COLORS.LINE,
  },
  description: { flexGrow: 1, marginVertical: grw(12) },
}));
