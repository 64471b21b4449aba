/*
 * Lets the user book inspections at a workshop, see reports and appointments and read about the
 * branches, one tab at a time. The profile and the booking data are loaded here and handed to the
 * tabs and to the booking dialog, which is open while `booking` is set. The booking buttons go
 * through `book`, which chooses between sign-in, the dialog and another screen. Saving and
 * cancelling both lead to `appointments.refresh`, so the dialogs themselves never touch the list.
 */
import { useState } from 'react';

import { useVisits } from '@/components/appointments/useVisits';
import { WorkshopBanners } from '@/components/appointments/WorkshopBanners';
import { createStyles, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { ConfirmationDialog } from '@/components/dialogs/ConfirmationDialog';
import { FoldingPage } from '@/components/layout/FoldingPage';
import { Screen } from '@/components/layout/Screen';
import { usePagedItems } from '@/components/lists/usePagedSearch';
import { ContactButtons } from '@/components/profile/ContactButtons';
import { ProfileTabBar } from '@/components/profile/ProfileTabBar';
import { useShownTab } from '@/components/profile/useShownTab';
import { getWorkshopProfile } from '@/data/api/services/workshops';
import { useAnswerFor } from '@/data/api/useAnswerFor';
import { INSPECTION_TAB, SHARE_ICON_URL, STATIC_SCREEN_ID } from '@/data/constants';
import { navigate, type ScreenProps } from '@/data/navigation';
import { askToSignIn, isSignedIn } from '@/data/navigation/signInGate';
import { useAppSelector } from '@/data/store/hooks';
import { showToast } from '@/data/toast';
import type { InspectionAppointment, WorkshopProfile } from '@/data/types';
import { isFlagSet } from '@/data/utils/values';

import { GradixAboutTab } from './about/GradixAboutTab';
import { cancelAppointment } from './appointments/cancelAppointment';
import { GradixAppointmentsList } from './appointments/GradixAppointmentsList';
import { GradixBookingModal } from './booking/GradixBookingModal';
import { InspectionPackagesTab } from './packages/InspectionPackagesTab';
import { InspectedReportsTab } from './reports/InspectedReportsTab';
import {
  createAppointments,
  createReports,
  isPersonal,
  isShowroom,
  loadMeta,
  TABS,
  targetOf,
} from './workshop';

/** What is booked: a package, or an appointment that is changed or repeated. */
type Booking = { packageID?: number; appointment?: InspectionAppointment };

/** The inspection workshop: its packages, the user's reports and appointments, and its branches. */
export function GradixWorkshopScreen({ route }: ScreenProps<'GradixWorkshop'>) {
  const styles = useStyles();
  const strings = useStrings();
  const knownSlug = useAppSelector((state) => state.meta.GradixProfileSlug);
  const { slug: wantedSlug, tabID: wantedTab } = targetOf(route.params);
  // A link can open the page before the app knows the workshop's name.
  const slug = wantedSlug || knownSlug;
  // Handed to both `useAnswerFor` calls below, since the answers are asked for on behalf of this
  // user; the profile request sends 0 when nobody is signed in.
  const userID = useAppSelector((state) => state.login.loginUser?.UserID);

  const [tabID, showTab] = useShownTab(route.params, wantedTab, INSPECTION_TAB.packages);
  // Undefined means that the dialog is closed. An object opens it even when its fields are
  // undefined, which is how the footer button starts a booking without a package.
  const [booking, setBooking] = useState<Booking>();
  const [cancelling, setCancelling] = useState<InspectionAppointment>();

  // A null slug becomes undefined here. While there is no slug, the booking dialog is told that
  // the profile is still loading, so that it does not take the missing answer for a final one.
  const profile = useAnswerFor(
    slug ?? undefined,
    () =>
      getWorkshopProfile<WorkshopProfile>(slug, userID ?? 0, {
        WorkshopSliders: [{}],
        WorkshopBranches: [{ WorkShopHours: [{}] }],
      }),
    userID,
  );
  const meta = useAnswerFor('meta', loadMeta, userID);
  // Created in a state initializer, so that both lists survive re-renders; building them in the
  // body would give `usePagedItems` new lists on each render.
  const [lists] = useState(() => ({ appointments: createAppointments(), reports: createReports() }));
  const appointments = usePagedItems(lists.appointments, { renewOn: [useVisits()] });
  const reports = usePagedItems(lists.reports);

  // Carries the slug and a tab in the route parameters, so that the user can come back to the tab
  // that was asked for and not to the first one.
  const signIn = (TabID: number) =>
    askToSignIn({
      name: 'GradixWorkshop',
      params: { obj: { ProfileSlug: slug, TabID } },
      screenID: STATIC_SCREEN_ID.GRADIX_WORKSHOP,
    });

  // The order of the checks matters: the sign-in comes first, then anyone but a showroom gets the
  // dialog, and only a showroom is held to `IsInspectionAllowed` before it goes on to its own
  // booking screen. The footer calls this as `() => book()`, because passing it directly would
  // hand over the press event as `packageID`.
  function book(packageID?: number) {
    if (!isSignedIn()) return signIn(tabID);
    if (!isShowroom()) return setBooking({ packageID });
    if (!isFlagSet(profile.answer?.IsInspectionAllowed)) return showToast(strings.PACKAGE_EXPIRE_ERROR);
    navigate('BookAnAppointment', { miniCarObj: {}, isFromPrivateProfile: true });
  }

  const hasItems = {
    [INSPECTION_TAB.reports]: reports.items.length,
    [INSPECTION_TAB.appointments]: appointments.items.length,
  };
  // A personal tab scrolls only once it has items: 0 reports give false, 2 give true. The other
  // tabs always scroll.
  const isScrolling = isPersonal(tabID) ? !!hasItems[tabID] : true;
  // Scrolls a new booking into view: lists keep their position when a card is added above.
  const newest = appointments.items[0]?.AppointmentID;

  // `newest` is part of `listKey` and is also the React key of the appointments list, so that list
  // is mounted afresh when another appointment comes first, including when the first one arrives
  // in an empty list.
  return (
    <Screen
      title={strings.GRADIX}
      isArrow
      hasShare
      description={strings.SHARE_GRADIX}
      baseURL={SHARE_ICON_URL.GRADIX_INSPECTION}
      isLanguageAdded={false}
      isScrolling={false}
      footer={
        tabID === INSPECTION_TAB.about ? (
          <ContactButtons isShort contact={profile.answer ?? {}} />
        ) : (
          tabID !== INSPECTION_TAB.reports && (
            <AppButton
              kind="main"
              label={strings.BREVANE_BOOK_AN_APPOINTMENT}
              onPress={() => book()}
              style={styles.book}
            />
          )
        )
      }
      overlay={
        <>
          {booking && (
            <GradixBookingModal
              {...booking}
              meta={meta}
              profile={{ ...profile, isLoading: profile.isLoading || !slug }}
              onClose={() => setBooking(undefined)}
              onSaved={appointments.refresh}
              showSaved={() => showTab(INSPECTION_TAB.appointments)}
            />
          )}
          {cancelling && (
            <ConfirmationDialog
              isVisible
              title={strings.CANCEL}
              question={strings.SURE_TO_CANCEL_APPOINTMENT}
              confirmLabel={strings.YES}
              onConfirm={async () => {
                // A refusal is shown as a toast and not thrown, so the steps below run after a
                // failed cancellation too.
                await cancelAppointment(cancelling);
                // It may be cancelled even if no response came.
                appointments.refresh();
                // Comes last, so that the dialog stays on screen until the request has been
                // answered.
                setCancelling(undefined);
              }}
              cancelLabel={strings.NO}
              onClose={() => setCancelling(undefined)}
            />
          )}
        </>
      }
    >
      <FoldingPage
        listKey={`${tabID} ${isScrolling} ${newest}`}
        fold={<WorkshopBanners isLoading={profile.isLoading} profile={profile.answer} />}
        bar={
          <ProfileTabBar
            tabs={TABS.map((tab) => ({ tabID: tab.tabID, name: strings[tab.text] }))}
            tabID={tabID}
            onChangeTab={(next) => (isPersonal(next) && !isSignedIn() ? signIn(next) : showTab(next))}
          />
        }
        isScrolling={isScrolling}
      >
        {(list) =>
          tabID === INSPECTION_TAB.packages ? (
            <InspectionPackagesTab list={list} onBook={book} />
          ) : tabID === INSPECTION_TAB.reports ? (
            <InspectedReportsTab list={list} search={reports} />
          ) : tabID === INSPECTION_TAB.appointments ? (
            <GradixAppointmentsList
              key={newest}
              list={list}
              search={appointments}
              onEdit={(appointment) => setBooking({ appointment })}
              onCancel={setCancelling}
            />
          ) : (
            <GradixAboutTab list={list} profile={profile} />
          )
        }
      </FoldingPage>
    </Screen>
  );
}

const useStyles = createStyles(() => ({ book: { width: '100%' } }));
