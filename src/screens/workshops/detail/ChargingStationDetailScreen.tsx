/*
 * Shows one charging station from the record in the route, without a request of its own. The
 * footer button sets isAsking, which opens a sheet with the station's contact buttons, and closing
 * the sheet clears it again. The map address is used twice: the embed view gets it as it is, while
 * the place card gets it only if it begins with http or https.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { createStyles, useIsArabic, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { LinkCard } from '@/components/buttons/LinkCard';
import { ModalFrame } from '@/components/dialogs/ModalFrame';
import { Screen } from '@/components/layout/Screen';
import { MapEmbedView } from '@/components/location/MapEmbedView';
import { PlaceCard } from '@/components/location/PlaceCard';
import { AboutSection } from '@/components/profile/AboutSection';
import { ContactButtons } from '@/components/profile/ContactButtons';
import { grw } from '@/data/constants';
import type { ScreenProps } from '@/data/navigation';
import { localName } from '@/data/utils/localName';
import { callNumber } from '@/data/utils/share';

import { ProviderHead } from './ProviderParts';

/** A charging station, and the ways to ask there for a time. */
export function ChargingStationDetailScreen({ route }: ScreenProps<'ChargingStationDetail'>) {
  const { detailItem: item } = route.params;
  const styles = useStyles();
  const strings = useStrings();
  const isArabic = useIsArabic();
  const [isAsking, setAsking] = useState(false);
  const { StationName, StationAddress, CityName, CityArabicName, GoogleMapAddress, PhoneNumber } = item;
  const city = isArabic ? CityArabicName : CityName;
  // Missing parts are dropped before the join below, so an address and a city give "Main Street -
  // Amman", and an address alone gives "Main Street" without a stray dash.
  const place = [StationAddress, localName(isArabic, CityArabicName, CityName)].filter(Boolean);
  // Either a map's embed code, rendered here, or a link to a map.
  const isLink = /^https?:/i.test(GoogleMapAddress ?? '');
  // The sheet gets the whole item, with isVisible and onClose after the spread, so that no field
  // of the record can replace them.
  return (
    <Screen
      isArrow
      title={StationName ?? ''}
      style={styles.page}
      isNarrow
      footer={<AppButton kind="main" label={strings.BOOK_AN_APPOINTMENT} onPress={() => setAsking(true)} />}
      overlay={<StationContactSheet {...item} isVisible={isAsking} onClose={() => setAsking(false)} />}
    >
      <ProviderHead
        cover={item.WorkshopCoverImageEncryptedName}
        picture={item.LogoEncryptedName}
        name={StationName}
        place={place.join(' - ')}
      />
      <LinkCard
        icon="phone"
        // A number reads from the left in both languages.
        lines={[PhoneNumber && `\u2066${PhoneNumber}\u2069`]}
        sign="forward"
        onPress={() => callNumber(PhoneNumber!)}
      />
      <AboutSection title={strings.LOCATION}>
        <MapEmbedView embedLink={GoogleMapAddress} />
        <PlaceCard lines={[city, StationAddress]} map={isLink ? GoogleMapAddress : undefined} />
      </AboutSection>
    </Screen>
  );
}

type SheetProps = {
  isVisible: boolean;
  onClose: () => void;
  /**
   * The two numbers keep the record's own field names, which is what lets the screen spread the
   * item into the sheet.
   */
  PhoneNumber?: string | null;
  WhatsAppNumber?: string | null;
};

/**
 * Has no state of its own: the screen's isAsking decides whether it shows, so onClose must clear
 * that flag for the sheet to go away.
 */
function StationContactSheet({ isVisible, onClose, PhoneNumber, WhatsAppNumber }: SheetProps) {
  const styles = useStyles();
  const strings = useStrings();
  return (
    <ModalFrame closeOnBackdrop isVisible={isVisible} onClose={onClose} title={strings.BOOK_AN_APPOINTMENT}>
      <View style={styles.sheet}>
        <ContactButtons contact={{ PhoneNumber, WhatsAppNumber }} isShort />
      </View>
    </ModalFrame>
  );
}

/**
 * The more specific paddingTop wins over padding, so the sheet's content has space at its sides
 * and bottom but none added under the title.
 */
const useStyles = createStyles(() => ({
  page: { padding: grw(16), gap: grw(24) },
  sheet: { padding: grw(16), paddingTop: 0 },
}));
