/*
 * Shows a workshop entirely from the entry in the route, with no request and no state, so it can
 * display only what that entry already holds. The shared head and chips do the drawing, after
 * named and localName have been given the language. Working hours appear only with at least one
 * entry and empty chip sections hide themselves, while the location section is always rendered.
 */
import { createStyles, useIsArabic, useStrings } from '@/components/base';
import { Screen } from '@/components/layout/Screen';
import { ProviderPlace } from '@/components/location/ProviderPlace';
import { AboutSection } from '@/components/profile/AboutSection';
import { ContactButtons } from '@/components/profile/ContactButtons';
import { OpeningDays } from '@/components/profile/OpeningDays';
import { API, grw, STATIC_SCREEN_ID } from '@/data/constants';
import type { ScreenProps } from '@/data/navigation';
import { localName } from '@/data/utils/localName';

import { named } from '../directory/providerView';
import { ProviderChips, ProviderHead } from './ProviderParts';

/** A workshop as its directory knows it. */
export function WorkshopDetailScreen({ route }: ScreenProps<'WorkshopDetail'>) {
  const { detailItem: item } = route.params;
  const styles = useStyles();
  const strings = useStrings();
  const isArabic = useIsArabic();
  // Icons of makes are resolved against GRADIX_BASE_URL and those of services against API_URL, as
  // on the directory's card; swapped, they would point to the wrong place.
  return (
    <Screen
      isArrow
      isNarrow
      title={strings.WORKSHOP_DETAIL}
      screenID={STATIC_SCREEN_ID.WORKSHOP_DETAIL}
      style={styles.page}
      footer={(item.PhoneNumber || item.WhatsAppNumber) && <ContactButtons contact={item} isShort />}
    >
      <ProviderHead
        cover={item.WorkshopCoverImageEncryptedName}
        picture={item.EncryptedName}
        name={item.CompanyName}
        place={localName(isArabic, item.CityArabicName, item.CityName)}
      />
      <ProviderChips
        title={strings.WE_DEAL_IN}
        entries={named(item.WorkShopMakes, isArabic)}
        baseURL={API.GRADIX_BASE_URL}
      />
      <ProviderChips
        title={strings.SERVICES}
        entries={named(item.WorkShopServices, isArabic)}
        baseURL={API.API_URL}
      />
      {!!item.WorkShopHours?.length && (
        <AboutSection title={strings.WORKING_HOURS}>
          <OpeningDays days={item.WorkShopHours} />
        </AboutSection>
      )}
      <AboutSection title={strings.LOCATION}>
        <ProviderPlace {...item} />
      </AboutSection>
    </Screen>
  );
}

/**
 * The gap lies between rendered sections only, so one that returns null leaves no hole.
 */
const useStyles = createStyles(() => ({ page: { padding: grw(16), gap: grw(24) } }));
