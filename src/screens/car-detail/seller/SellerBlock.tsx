/*
 * Shows who sells the car, and below that the ad's description once the ad has a PostID. The
 * seller's role steers the whole block: it decides whether the line can be pressed, which name is
 * shown and which label stands beside it. A press goes to openSeller, which picks the screen by
 * the same role.
 */
import { Pressable, View } from 'react-native';

import { AppText, createStyles, Row, useLocalName, useStrings } from '@/components/base';
import { VerifiedLabel } from '@/components/dealers/VerifiedLabel';
import { ExpandableHtmlText } from '@/components/html/ExpandableHtmlText';
import { Icon, type IconName } from '@/components/icons';
import { SellerLine } from '@/components/profile/SellerLine';
import { COLORS, grw, ROLE_IDS } from '@/data/constants';
import type { PublicAd, SellerProfile } from '@/data/types';
import { isFlagSet } from '@/data/utils/values';

import { openSeller } from './openSeller';

type SellerBlockProps = {
  seller: SellerProfile;
  ad: PublicAd;
};

/** The seller, with a link to their page, and their description of the car. */
export function SellerBlock({ seller, ad }: SellerBlockProps) {
  const styles = useStyles();
  const localName = useLocalName();
  // This one flag sets the press, the link role, the company name and the arrow together. It also
  // guards openSeller, which treats each role other than a showroom as a dealership: an individual
  // who got through would open on the dealership screen.
  const hasPage = seller.RoleID === ROLE_IDS.SHOWROOM || seller.RoleID === ROLE_IDS.DEALERSHIP;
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
          <SellerLine
            seller={seller}
            name={hasPage ? seller.CompanyName : seller.FirstName}
            city={localName(ad.CityArabicName, ad.CityName)}
            isLink={hasPage}
          >
            <Role seller={seller} />
          </SellerLine>
          {hasPage && <Icon name="forward" size={18} color={COLORS.GRAY} />}
        </Row>
      </Pressable>
      {!!ad.PostID && <ExpandableHtmlText html={ad.Description} />}
    </View>
  );
}

/**
 * Picks the label beside the name. A showroom gets one only when its account label is verified, a
 * dealership and an individual always get theirs, and an unknown or missing role shows nothing.
 */
function Role({ seller }: { seller: SellerProfile }) {
  const strings = useStrings();
  if (seller.RoleID === ROLE_IDS.SHOWROOM)
    return isFlagSet(seller.IsAccountLabelVerified) ? <VerifiedLabel /> : null;
  if (seller.RoleID === ROLE_IDS.DEALERSHIP) return <Label icon="building" text={strings.DEALERSHIP} />;
  return seller.RoleID === ROLE_IDS.INDIVIDUAL ? <Label icon="user" text={strings.PRIVATE} /> : null;
}

/**
 * The pill for dealerships and individuals; verified showrooms use VerifiedLabel instead.
 */
function Label({ icon, text }: { icon: IconName; text: string }) {
  const styles = useStyles();
  return (
    <Row gap={4} style={styles.label}>
      <Icon name={icon} size={14} color={COLORS.PRIMARY_DARK} />
      <AppText size={12} weight="bold" color={COLORS.PRIMARY_DARK}>
        {text}
      </AppText>
    </Row>
  );
}

const useStyles = createStyles(() => ({
  block: { paddingHorizontal: grw(16), gap: grw(12) },
  pressed: { opacity: 0.6 },
  label: {
    height: grw(24),
    paddingHorizontal: grw(8),
    borderRadius: grw(12),
    backgroundColor: COLORS.PRIMARY_LIGHT,
  },
}));
