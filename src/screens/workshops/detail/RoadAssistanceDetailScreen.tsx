/*
 * Shows a road assistance provider in two steps. The entry from the route is drawn while the
 * record is loaded by its AssistanceID; an answer that has a name then replaces that entry as a
 * whole. The sections read from whichever of the two was chosen. While loading without a name to
 * show, an indicator takes the place of the content, and when loading ends without an answer, a
 * notice below the sections offers a retry.
 */
import { createStyles, useIsArabic, useStrings } from '@/components/base';
import { LoadingIndicator } from '@/components/dialogs/LoadingIndicator';
import { FailedNotice } from '@/components/layout/FailedNotice';
import { Screen } from '@/components/layout/Screen';
import { ProviderPlace } from '@/components/location/ProviderPlace';
import { AboutSection } from '@/components/profile/AboutSection';
import { ContactButtons } from '@/components/profile/ContactButtons';
import { OpeningDays } from '@/components/profile/OpeningDays';
import { useAnswerFor } from '@/data/api/useAnswerFor';
import { API, grw, STATIC_SCREEN_ID } from '@/data/constants';
import type { ScreenProps } from '@/data/navigation';
import { localName } from '@/data/utils/localName';

import { named, providerName } from '../directory/providerView';
import { ProviderChips, ProviderHead } from './ProviderParts';
import { loadRoadAssistance } from './requests';

/** A road assistance provider: shows the list's data at once, then the full record. */
export function RoadAssistanceDetailScreen({ route }: ScreenProps<'RoadAssistanceDetail'>) {
  const { detailItem } = route.params;
  const styles = useStyles();
  const strings = useStrings();
  const isArabic = useIsArabic();
  const { AssistanceID } = detailItem;
  // The hook gets the id as text, while the request sends it as it came in the route.
  const { answer, isLoading, retry } = useAnswerFor(String(AssistanceID), () =>
    loadRoadAssistance(AssistanceID),
  );
  // A failure may come as a normal response, without a provider.
  const item = answer && providerName(answer, 'roadHelp', isArabic) ? answer : detailItem;
  // Read from the chosen item, not from the answer: with { Message: '...' } as the answer, this is
  // still the name from the list, such as "Rescue".
  const name = providerName(item, 'roadHelp', isArabic);
  // The two records aren't merged. Once the answer is chosen, a field it lacks counts as missing,
  // even if the list's entry had it.
  const { RoadAssistanceServices: services, WorkingHours: days } = item;
  return (
    <Screen
      isArrow
      isNarrow
      title={strings.ROAD_ASSISTANT_DETAIL}
      screenID={STATIC_SCREEN_ID.WORKSHOP_DETAIL}
      style={styles.page}
      footer={(item.PhoneNumber || item.WhatsAppNumber) && <ContactButtons contact={item} isShort />}
    >
      {isLoading && !name ? (
        <LoadingIndicator style={styles.waiting} />
      ) : (
        <>
          <ProviderHead
            cover={item.CoverImage}
            picture={item.ProfileImage}
            name={name}
            place={item.ServiceArea && localName(isArabic, item.ServiceAreaAr, item.ServiceArea)}
          />
          <ProviderChips
            title={strings.ROAD_ASSISTANT_SERVICES}
            entries={named(services, isArabic)}
            baseURL={API.API_URL}
          />
          {!!days?.length && (
            <AboutSection title={strings.WORKING_HOURS}>
              <OpeningDays days={days} />
            </AboutSection>
          )}
          {!!(item.LocationName || item.LocationEmbededLink) && (
            <AboutSection title={strings.LOCATION}>
              <ProviderPlace {...item} />
            </AboutSection>
          )}
          {!isLoading && !answer && <FailedNotice onRetry={retry} />}
        </>
      )}
    </Screen>
  );
}

/**
 * The indicator is the page's only content while it shows, so it may grow into the free height.
 */
const useStyles = createStyles(() => ({
  page: { padding: grw(16), gap: grw(24) },
  waiting: { flexGrow: 1 },
}));
