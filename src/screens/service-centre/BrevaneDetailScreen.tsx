/*
 * Runs the service centre page: a folding banner, a tab bar, one tab's content and a footer that
 * depends on the tab. Route and store decide which centre and tab open. The centre's profile is
 * loaded here and shared by the tabs, while cars and appointments are paged lists that live as
 * long as the screen, so switching tabs keeps them. Tabs report presses upwards, where they open a
 * dialog through the single `open` state; a finished booking or cancellation then updates both
 * lists.
 */
import { useState } from 'react';
import { ScrollView } from 'react-native';

import { useVisits } from '@/components/appointments/useVisits';
import { WorkshopBanners } from '@/components/appointments/WorkshopBanners';
import { createStyles, useIsArabic, useLocalName, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { ConfirmationDialog } from '@/components/dialogs/ConfirmationDialog';
import { FoldingPage } from '@/components/layout/FoldingPage';
import { keyboardScroll } from '@/components/layout/keyboardScroll';
import { Screen } from '@/components/layout/Screen';
import { usePagedItems } from '@/components/lists/usePagedSearch';
import { ContactButtons } from '@/components/profile/ContactButtons';
import { ProfileTabBar } from '@/components/profile/ProfileTabBar';
import { useShownTab } from '@/components/profile/useShownTab';
import { useAnswerFor } from '@/data/api/useAnswerFor';
import { SERVICE_CENTRE_TAB, SHARE_ICON_URL, STATIC_SCREEN_ID } from '@/data/constants';
import type { ScreenProps } from '@/data/navigation';
import { useIsScreenLeft } from '@/data/navigation/screenFocus';
import { askToSignIn, isSignedIn } from '@/data/navigation/signInGate';
import { useAppSelector } from '@/data/store/hooks';
import { showToast } from '@/data/toast';

import { AboutTab } from './about/AboutTab';
import { AppointmentsTab } from './appointments/AppointmentsTab';
import { BrevaneCarSelectPopup, type Booking } from './booking/BrevaneCarSelectPopup';
import { CarsTab } from './cars/CarsTab';
import { VehicleServiceHistoryPopup } from './cars/VehicleServiceHistoryPopup';
import { createAppointments, createCars, TABS, targetOf } from './centre';
import type { BrevaneAppointment, BrevaneService, BrevaneVehicle } from './records';
import { cancelAppointment, loadCentre } from './requests';
import { BrevaneServiceInfoModal } from './services/BrevaneServiceInfoModal';
import { ServicesTab } from './services/ServicesTab';
import { WarrantyCheck } from './warranty/WarrantyCheck';

/** The one dialog that is open over the page. */
type Window = {
  /**
   * An empty object starts a plain booking, isNewCar one for a car not yet listed, `car` one for a
   * listed car, and `appointment` edits an existing booking.
   */
  booking?: Booking;
  /**
   * The appointment the question is about; nothing is sent until the user confirms.
   */
  cancelling?: BrevaneAppointment;
  history?: BrevaneVehicle;
  service?: BrevaneService;
};

/** The service centre: its services, the user's cars and appointments there, warranties, and where it is. */
export function BrevaneDetailScreen({ route }: ScreenProps<'BrevaneDetail'>) {
  const styles = useStyles();
  const strings = useStrings();
  const isArabic = useIsArabic();
  const localName = useLocalName();
  const knownSlug = useAppSelector((state) => state.meta.BrevaneProfileSlug);
  // The store's slug is only a default: it applies when targetOf yields undefined, and it may
  // itself be absent.
  const { slug = knownSlug, tabID: wantedTab } = targetOf(route.params);
  const user = useAppSelector((state) => state.login.loginUser);
  const [tabID, showTab] = useShownTab(route.params, wantedTab, SERVICE_CENTRE_TAB.services);

  // Each setOpen replaces the whole object with at most one key, which is what keeps two dialogs
  // from being open together. Because close() sets a new object every time, the key count checked
  // below is essential: without it, closing during render would cause another render without end.
  const [open, setOpen] = useState<Window>({});
  const close = () => setOpen({});
  const visits = useVisits();
  // Close the dialog on leaving, so that the user comes back to the page.
  if (useIsScreenLeft() && Object.keys(open).length) close();

  // The slug may be null, which `??` turns into undefined for the first argument; loadCentre still
  // receives it as it is.
  const centre = useAnswerFor(slug ?? undefined, () => loadCentre(slug, user?.UserID), user?.UserID);
  // The initializer runs once, so both lists keep their identity and loaded pages across renders.
  // Creating them in the body would start with fresh lists on every render.
  const [lists] = useState(() => ({ cars: createCars(), appointments: createAppointments() }));
  const cars = usePagedItems(lists.cars, { renewOn: [visits] });
  const appointments = usePagedItems(lists.appointments, { renewOn: [visits] });

  // Passes on the slug and the tab as this screen's own parameters, so that the way back can lead
  // to the same centre and tab.
  const signIn = (TabID: number) =>
    askToSignIn({
      name: 'BrevaneDetail',
      params: { obj: { ProfileSlug: slug, TabID } },
      screenID: STATIC_SCREEN_ID.BREVANE_DETAIL,
    });
  // Asks a guest to sign in and tells the caller whether to continue. The state is read again
  // after asking, so a guest who is still signed out gets false and the pending action, such as
  // opening the booking dialog, does not happen.
  const mayGoOn = () => {
    if (!isSignedIn()) signIn(tabID);
    return isSignedIn();
  };

  function onChangeTab(next: number) {
    showTab(next);
    // Uses `next` because `tabID` still holds the previous tab during this call. Of all the tabs,
    // only the cars ask for a sign-in on being opened.
    if (next === SERVICE_CENTRE_TAB.cars && !isSignedIn()) signIn(next);
  }

  // Called by the booking dialog after saving. Appointments are reloaded in either case. A listed
  // car is only marked in place, which keeps the loaded pages: with cars 5, 7 and 9 and a booking
  // for 7, just the entry for 7 is copied with IsAppointmentBooked set, and the others stay the
  // same objects.
  function finishBooking(car?: BrevaneVehicle) {
    appointments.refresh();
    if (car)
      lists.cars.setItems(
        lists.cars
          .getItems()
          .map((one) => (one.VehicleID === car.VehicleID ? { ...one, IsAppointmentBooked: true } : one)),
      );
    // What was typed in may be a known car too.
    else cars.refresh();
  }

  // The dialog stays open until the response is in, because close() comes last. The toast reports
  // the outcome, but the refreshes do not depend on it.
  async function cancel(appointment: BrevaneAppointment) {
    const isCancelled = await cancelAppointment(appointment, user ?? {}, isArabic);
    showToast(isCancelled ? strings.CANCELLED_SUCCESSFULLY : strings.SOMETHING_WENT_WRONG);
    // It may be cancelled even if no response came.
    appointments.refresh();
    // Cars carry IsAppointmentBooked, so they go out of date together with the appointments.
    cars.refresh();
    close();
  }

  // Empty until the profile has loaded. It is put into the share text through a function because
  // replace() reads `$` patterns in a plain string: a name like "A$&B" would otherwise come out as
  // "A{name}B".
  const name = localName(centre.answer?.CompanyName, centre.answer?.CompanyNameEn) ?? '';
  // Only the two list tabs have an entry, so the others give undefined. As undefined !== 0, they
  // count as scrolling; just an empty list of cars or appointments does not. The flag is part of
  // listKey, so the key changes when the first item arrives or the last one goes.
  const rows = {
    [SERVICE_CENTRE_TAB.cars]: cars.items.length,
    [SERVICE_CENTRE_TAB.appointments]: appointments.items.length,
  }[tabID];
  const isScrolling = rows !== 0;

  // The footer offers contact on the about tab once the profile is there, booking on services and
  // appointments, and nothing on cars and warranty. After saving, showSaved moves to the
  // appointments only for a new booking; an edited one leaves the tab as it is. The two list tabs
  // receive `list` directly, while the rest share one ScrollView, whose key by tab gives each a
  // fresh scroll position.
  return (
    <Screen
      title={strings.BREVANE_TEXT}
      isArrow
      hasShare
      description={strings.INVITE_TO_WORKSHOP.replace('{name}', () => name)}
      baseURL={`${SHARE_ICON_URL.WORKSHOP_PROFILE}${slug ?? ''}`}
      isScrolling={false}
      footer={
        tabID === SERVICE_CENTRE_TAB.about
          ? centre.answer && <ContactButtons isShort contact={centre.answer} mayOpen={mayGoOn} />
          : (tabID === SERVICE_CENTRE_TAB.services || tabID === SERVICE_CENTRE_TAB.appointments) && (
              <AppButton
                kind="danger"
                label={strings.BREVANE_BOOK_AN_APPOINTMENT}
                onPress={() => mayGoOn() && setOpen({ booking: {} })}
                style={styles.book}
              />
            )
      }
      overlay={
        <>
          {open.booking && (
            <BrevaneCarSelectPopup
              {...open.booking}
              cars={cars}
              centre={centre}
              onClose={close}
              onSaved={finishBooking}
              showSaved={() => !open.booking?.appointment && showTab(SERVICE_CENTRE_TAB.appointments)}
            />
          )}
          {open.history && <VehicleServiceHistoryPopup car={open.history} onClose={close} />}
          {open.service && <BrevaneServiceInfoModal service={open.service} onClose={close} />}
          {open.cancelling && (
            <ConfirmationDialog
              isVisible
              title={strings.CANCEL}
              question={strings.SURE_TO_CANCEL_APPOINTMENT}
              confirmLabel={strings.YES}
              onConfirm={() => cancel(open.cancelling!)}
              cancelLabel={strings.NO}
              onClose={close}
            />
          )}
        </>
      }
    >
      <FoldingPage
        listKey={`${tabID} ${isScrolling}`}
        fold={<WorkshopBanners isLoading={centre.isLoading} profile={centre.answer} />}
        bar={
          <ProfileTabBar
            tabs={TABS.map((tab) => ({ tabID: tab.tabID, name: strings[tab.text] }))}
            tabID={tabID}
            onChangeTab={onChangeTab}
          />
        }
        isScrolling={isScrolling}
      >
        {(list) =>
          tabID === SERVICE_CENTRE_TAB.cars ? (
            <CarsTab
              list={list}
              search={cars}
              onAdd={() => setOpen({ booking: { isNewCar: true } })}
              onBook={(car) => setOpen({ booking: { car } })}
              onHistory={(history) => setOpen({ history })}
            />
          ) : tabID === SERVICE_CENTRE_TAB.appointments ? (
            <AppointmentsTab
              list={list}
              search={appointments}
              onEdit={(appointment) => setOpen({ booking: { appointment } })}
              onCancel={(cancelling) => setOpen({ cancelling })}
            />
          ) : (
            <ScrollView
              key={tabID}
              onScroll={list.onScroll}
              onContentSizeChange={list.onContentSizeChange}
              scrollEventThrottle={16}
              bounces={false}
              {...keyboardScroll}
              automaticallyAdjustKeyboardInsets
              showsVerticalScrollIndicator={false}
              contentContainerStyle={{ paddingBottom: list.endRoom }}
            >
              {tabID === SERVICE_CENTRE_TAB.services ? (
                <ServicesTab centre={centre} onPress={(service) => setOpen({ service })} />
              ) : tabID === SERVICE_CENTRE_TAB.warranty ? (
                <WarrantyCheck warrantyTexts={centre.answer} />
              ) : (
                <AboutTab centre={centre} />
              )}
            </ScrollView>
          )
        }
      </FoldingPage>
    </Screen>
  );
}

const useStyles = createStyles(() => ({ book: { width: '100%' } }));
