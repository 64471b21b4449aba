/*
 * Draws one company as a tappable card: a cover on top, a band with name and facts below. Two
 * choices shape it, dealership or showroom and full width or strip, and they decide the cover, the
 * logo, the city and the verified label. The company's verified flag is read once and colours the
 * border and the facts. A tap hands the same company object and screen to `openCompany`, which
 * compares that object with the one on the front page to ignore a second tap.
 */
import { Pressable, View } from 'react-native';

import { AppText, createStyles, Row, useDirection } from '@/components/base';
import { CachedImage } from '@/components/media/CachedImage';
import { API, COLORS, grw, STATIC_SCREEN_ID, type ScreenID } from '@/data/constants';
import type { DirectoryProfile } from '@/data/types';
import { localName } from '@/data/utils/localName';
import { isFlagSet } from '@/data/utils/values';

import { CompanyFacts } from './CompanyFacts';
import { openCompany } from './openCompany';
import { VerifiedLabel } from './VerifiedLabel';

type DealerCardProps = {
  company: DirectoryProfile;
  /** `DEALERSHIP_SCREEN` or `SHOWROOM_SCREEN`: the look, and what a tap opens. */
  screenID: ScreenID;
  /** The narrower card of a strip: without logo and city. */
  isInStrip?: boolean;
};

/**
 * A function, so the scaled width is worked out when asked for and not when the module loads. The
 * card's own strip style uses it too, which keeps both in step.
 */
export const stripCardWidth = () => grw(225);

/** The company's city. */
export const cityOf = (
  { CityName, CityArabicName }: Pick<DirectoryProfile, 'CityName' | 'CityArabicName'>,
  isArabic: boolean,
) => localName(isArabic, CityArabicName, CityName);

/**
 * Picks the image name by look. A showroom has one cover for both widths, while a dealership has
 * one for the strip and another for the full card.
 */
function coverOf(item: DirectoryProfile, isDealer: boolean, isInStrip?: boolean) {
  if (!isDealer) return item.EncryptedName;
  return isInStrip ? item.DealerCoverImageEncryptedName : item.ListingMobileCoverImageEncryptedName;
}

/** A dealership or showroom with its cover; a tap opens its public page. */
export function DealerCard({ company, screenID, isInStrip }: DealerCardProps) {
  const styles = useStyles();
  const { isArabic } = useDirection();
  // Any other screen gets the showroom look.
  const isDealer = screenID === STATIC_SCREEN_ID.DEALERSHIP_SCREEN;
  const isVerified = isFlagSet(company.IsAccountLabelVerified);
  // The later styles win, so a verified card's gold border replaces the grey one. The label is
  // left out on a full dealership card, where the logo already takes room in the band; the gold
  // border and icons still mark it. A strip card passes no city, which makes the facts drop that
  // part.
  return (
    <Pressable
      onPress={() => openCompany(company, screenID)}
      accessibilityRole="link"
      testID="company"
      style={({ pressed }) => [
        styles.card,
        isInStrip && styles.stripCard,
        isVerified && styles.verified,
        pressed && styles.pressed,
      ]}
    >
      <CachedImage
        uri={coverOf(company, isDealer, isInStrip)}
        baseURL={API.BASE_STORAGE_URL}
        isCover
        priority="normal"
        style={styles.cover}
      />
      <Row gap={10} style={styles.band}>
        {isDealer && !isInStrip && (
          <CachedImage
            uri={company.ListingMobileProfileImageEncryptedName}
            baseURL={API.BASE_STORAGE_URL}
            priority="normal"
            style={styles.logo}
          />
        )}
        <View style={styles.texts}>
          <AppText size={16} weight="bold" numberOfLines={1}>
            {company.CompanyName}
          </AppText>
          <Row justify="space-between" gap={8}>
            <CompanyFacts
              totalAds={company.TotalAds}
              cityName={isInStrip ? undefined : cityOf(company, isArabic)}
              isVerified={isVerified}
            />
            {isVerified && (!isDealer || isInStrip) && <VerifiedLabel />}
          </Row>
        </View>
      </Row>
    </Pressable>
  );
}

/**
 * `overflow: 'hidden'` cuts the cover to the card's rounded corners.
 */
const useStyles = createStyles(() => ({
  card: {
    borderWidth: 1,
    borderColor: COLORS.DISABLE_CFCF,
    borderRadius: grw(12),
    backgroundColor: COLORS.WHITE,
    overflow: 'hidden',
  },
  stripCard: { width: stripCardWidth() },
  verified: { borderColor: COLORS.GOLDEN_F9AE17 },
  pressed: { opacity: 0.8 },
  cover: { width: '100%', height: grw(163) },
  band: { minHeight: grw(70), paddingHorizontal: grw(12), paddingVertical: grw(6) },
  logo: { width: grw(50), height: grw(50), borderRadius: grw(6) },
  texts: { flex: 1, minWidth: 0, gap: grw(4) },
}));
