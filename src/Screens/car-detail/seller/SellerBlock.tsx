/*
 * Draws the seller panel of a car's page from two records: the profile gives the picture, name and
 * role, the ad gives the city and the description. The seller's RoleID steers the panel: showrooms
 * and dealerships get a pressable row that hands the profile to openSeller, while other sellers
 * get the same row without the link. Role turns the same RoleID into a badge beside the city. The
 * description comes after the pressable, so touching it does not open the seller.
 */
import { Pressable, View } from 'react-native';

import { AppText, createStyles, Row, useStrings, useLocalName } from '@/components/base';
import { VerifiedLabel } from '@/components/dealers/VerifiedLabel';
import { ExpandableHtmlText } from '@/components/html/ExpandableHtmlText';
import { Artwork, Icon, IMAGES, type IconName } from '@/components/icons';
import { StoredPicture } from '@/components/media/StoredPicture';
import { API, COLORS, grw, ROLL_IDS } from '@/data/constants';
import type { PublicAd, SellerProfile } from '@/data/types';
import { isFlagSet } from '@/data/utils/values';

import { openSeller } from './openSeller';

export type SellerBlockProps = {
  adUserProfileObj: SellerProfile;
  /**
   * Supplies the city and the description; the description is drawn once PostID is set.
   */
  responseObj: PublicAd;
};

/** Who sells the car, with the way to their page, and what they say about it. */
export function SellerBlock({ adUserProfileObj: seller, responseObj: ad }: SellerBlockProps) {
  const styles = useStyles();
  const localName = useLocalName();
  // One test decides five things together: whether the row can be pressed, its link role, company
  // name or first name, the underlined city and the forward arrow. A further role with a page of
  // its own has to be added both here and in openSeller, or the press would be disabled or lead
  // nowhere.
  const hasPage = seller.RoleID === ROLL_IDS.SHOWROOM || seller.RoleID === ROLL_IDS.DEALERSHIP;
  // An empty result drops the pin and the city together.
  const city = localName(ad.CityArabicName, ad.CityName);
  // The double negation before PostID matters: a bare 0 would become a child of the View, and
  // React Native rejects a number outside a text element.
  return (
    <View style={styles.block}>
      <Pressable
        disabled={!hasPage}
        onPress={() => openSeller(seller)}
        accessibilityRole={hasPage ? 'link' : undefined}
        testID="seller"
        style={({ pressed }) => pressed && styles.pressed}
      >
        <Row gap={12}>
          <View style={styles.face}>
            {seller.EncryptedName ? (
              <StoredPicture
                address={API.BASE_STORAGE_URL + seller.EncryptedName}
                fit="cover"
                priority="normal"
                style={styles.picture}
              />
            ) : (
              <Artwork name={IMAGES.T_LOGO} width="100%" height="100%" />
            )}
          </View>
          <View style={styles.about}>
            <AppText size={15} weight="extraBold" numberOfLines={2}>
              {hasPage ? seller.CompanyName : seller.FirstName}
            </AppText>
            <Row gap={8} wrap>
              {!!city && (
                <Row gap={4}>
                  <Icon name="location" size={14} color={COLORS.GRAY} />
                  <AppText size={12} color={COLORS.GRAY} style={hasPage && styles.city}>
                    {city}
                  </AppText>
                </Row>
              )}
              <Role seller={seller} />
            </Row>
          </View>
          {hasPage && <Icon name="forward" size={18} color={COLORS.GRAY} />}
        </Row>
      </Pressable>
      {!!ad.PostID && <ExpandableHtmlText html={ad.Description} />}
    </View>
  );
}

function Role({ seller }: { seller: SellerProfile }) {
  const strings = useStrings();
  // An unverified showroom ends here with null, so its row shows the city without a badge.
  if (seller.RoleID === ROLL_IDS.SHOWROOM)
    return isFlagSet(seller.IsAccountLabelVerified) ? <VerifiedLabel /> : null;
  if (seller.RoleID === ROLL_IDS.DEALERSHIP) return <Label icon="building" text={strings.DEALERSHIP} />;
  return seller.RoleID === ROLL_IDS.INDIVIDUAL ? <Label icon="user" text={strings.PRIVATE} /> : null;
}

function Label({ icon, text }: { icon: IconName; text: string }) {
  const styles = useStyles();
  return (
    <Row gap={4} style={styles.label}>
      <Icon name={icon} size={14} color={COLORS.SECONDARY} />
      <AppText size={11} weight="bold" color={COLORS.SECONDARY}>
        {text}
      </AppText>
    </Row>
  );
}

/**
 * The radius of face is half its side, 24 of 48, which makes a circle, and the hidden overflow
 * cuts the square picture to it.
 */
const useStyles = createStyles(() => ({
  block: { paddingHorizontal: grw(16), gap: grw(12) },
  pressed: { opacity: 0.6 },
  face: {
    width: grw(48),
    height: grw(48),
    borderRadius: grw(24),
    borderWidth: 1,
    borderColor: COLORS.LIGHT_GRAY,
    overflow: 'hidden',
  },
  picture: { width: '100%', height: '100%' },
  about: { flex: 1, gap: grw(4) },
  city: { textDecorationLine: 'underline' },
  label: {
    height: grw(24),
    paddingHorizontal: grw(8),
    borderRadius: grw(12),
    backgroundColor: COLORS.SECONDARY_LIGHT,
  },
}));
