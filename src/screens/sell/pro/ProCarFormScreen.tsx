/*
 * Shows the form with which a signed-in owner asks for a car to be sold, and sends it. The form
 * state, the photo slots and the vehicle lists each come from their own hook, and `ProCarForm`
 * joins them: the photos are checked and sent together with the form's values but are stored apart
 * from them. After a successful save both are reset and a success screen opens.
 */
import { useState } from 'react';
import { createStyles, Row, useIsArabic, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { useFollowed } from '@/components/forms/useFollowed';
import { useForm } from '@/components/forms/useForm';
import { FailedNotice } from '@/components/layout/FailedNotice';
import { Screen } from '@/components/layout/Screen';
import { StoredPicture } from '@/components/media/StoredPicture';
import { PhotoSlotGrid } from '@/components/photos/PhotoSlotGrid';
import { SectionTitle } from '@/components/selling/SectionTitle';
import { useVehicleLists } from '@/components/vehicle/useVehicleLists';
import { TermsAgreementRow } from '@/components/terms/TermsAgreementRow';
import { API, grw } from '@/data/constants';
import { countryOfNumber } from '@/data/utils/phoneCountry';
import { usePhotoSlots } from '@/data/media/usePhotoSlots';
import { navigate } from '@/data/navigation';
import { useAppSelector } from '@/data/store/hooks';
import { missingFieldsToast, showToast, toastOnTop } from '@/data/toast';
import type { LoginUser } from '@/data/types';
import { textOf } from '@/data/utils/values';

import { CarFields } from './CarFields';
import {
  checkRequest,
  emptyRequest,
  PHOTO_TILES,
  requestAfter,
  requestBody,
  type ProRequest,
} from './proRequest';
import { ProTermsModal } from './ProTermsModal';
import { saveSellRequest } from './requests';
import { useFormMeta } from './useFormMeta';

/**
 * The country is derived from the same number that is returned, so the two always agree. Both the
 * initial values and the followed ones are made here.
 */
const phoneOf = (user: LoginUser) => {
  const phoneNumber = textOf(user.PhoneNumber);
  return { phoneNumber, country: countryOfNumber(phoneNumber) };
};

type Owner = LoginUser & { UserID: number };

/** An owner asks the marketplace to sell the car. */
export function ProCarFormScreen() {
  const owner = useAppSelector((state) => state.login.loginUser);
  // Without a user ID nothing is rendered, and because the form is a separate component, its hooks
  // don't run either. `UserID` is set again after the spread because the check narrows that
  // property, not the type of the whole object.
  return owner?.UserID ? <ProCarForm user={{ ...owner, UserID: owner.UserID }} /> : null;
}

function ProCarForm({ user }: { user: Owner }) {
  const styles = useStyles();
  const strings = useStrings();
  const isArabic = useIsArabic();
  const [isShowingTerms, setShowingTerms] = useState(false);
  // `meta` is passed on even when loading it has failed; the form then stays on screen below a
  // notice that offers a retry.
  const { meta, hasFailed: hasNoLists, retry } = useFormMeta(user.UserID);
  // The photos live outside the form's values, so whatever handles the whole request has to
  // include them explicitly: the check, the body and the reset.
  const photos = usePhotoSlots({ tiles: PHOTO_TILES });
  const form = useForm<ProRequest>({
    initial: () => ({ ...emptyRequest, ...phoneOf(user) }),
    check: (request) => checkRequest(request, photos),
    eager: ['vin'],
    // A photo error has its own text and takes precedence; other errors share the general toast
    // about missing fields.
    onErrors: (errors) => (errors.photos ? toastOnTop(strings[errors.photos]) : missingFieldsToast()),
    // Returns a function when the form should be cleared and left, and no such function after a
    // failure, so that the entered values stay for another try.
    async send(request, signal) {
      const { UserID } = user;
      const { error } = await saveSellRequest(
        requestBody(request, { UserID, isArabic, photos: photos.stored }),
      );
      // An expired sign-in is reported elsewhere.
      if (error?.response?.status === 401) return;
      // The server's own message is preferred; the general text covers answers without one, such
      // as a lost connection.
      if (error) return showToast(error.response?.data?.Message ?? strings.SOMETHING_WENT_WRONG);
      const message = strings.PRO_CAR_REQUEST_SUBMIT_SUCCESSFULLY;
      // By now the request has been saved, so success is still reported after an abort, but the
      // form isn't reset and no other screen is opened.
      if (signal.aborted) return showToast(message);
      // Handed back to `useForm` instead of being run here, which keeps the reset and the
      // navigation apart from the sending.
      return () => {
        form.reset(requestAfter(request));
        // Resetting the form doesn't reach the photos, so without this the next request would
        // start with the pictures of the last one.
        photos.restore([]);
        navigate('SuccessMessageScreen', { title: strings.PRO_TEXT, message });
      };
    },
  });

  // The phone fields are worked out from the current user on each render, so a number that changes
  // in the store is passed on here, unlike the one captured in the initial values.
  useFollowed<ProRequest>(form, phoneOf(user), { user });
  // `group` comes after the spread so that `modelsOf` replaces the form's own group when the lists
  // are looked up.
  const lists = useVehicleLists({ ...form.values, group: form.values.modelsOf });

  // Submitting stays disabled until the terms are agreed to. The terms dialog is mounted only
  // while it is shown, so any state of its own starts afresh at each opening.
  return (
    <Screen
      title={strings.PRO_TEXT}
      isArrow
      isNarrow
      backText={strings.SELL_TEXT}
      style={styles.content}
      footer={
        <Row gap={12}>
          <AppButton
            kind="quiet"
            label={strings.EXIT}
            onPress={() => navigate('ProDescription')}
            style={styles.button}
          />
          <AppButton
            kind="main"
            label={strings.SUBMIT}
            disabled={!form.values.isTermsAgreed}
            isBusy={form.isBusy}
            onPress={form.submit}
            style={styles.button}
          />
        </Row>
      }
      overlay={isShowingTerms && <ProTermsModal isVisible onClose={() => setShowingTerms(false)} />}
    >
      <Banner />
      <SectionTitle icon="car" text={strings.TELL_US_ABOUT_YOUR_CAR} isAi={false} />
      {hasNoLists && <FailedNotice onRetry={retry} />}
      <CarFields form={form} meta={meta} lists={lists} user={user} />
      <SectionTitle icon="camera" text={strings.CAR_PHOTOS} isAi={false} />
      <PhotoSlotGrid photos={photos} columns={2} {...form.mark('photos')} />
      <TermsAgreementRow {...form.tick('isTermsAgreed')} onTerms={() => setShowingTerms(true)} />
    </Screen>
  );
}

/** The form's own picture of the banner that the intro has loaded. */
function Banner() {
  const styles = useStyles();
  const isArabic = useIsArabic();
  const { SliderImageMblAr, SliderImageMblEn } = useAppSelector((state) => state.proPackage.description);
  const picture = isArabic ? SliderImageMblAr : SliderImageMblEn;
  // The stored value is a path, so the storage base is put before it. Until the description has a
  // picture for the current language, the banner takes up no room.
  return picture ? (
    <StoredPicture address={API.BASE_STORAGE_URL + picture} fit="contain" style={styles.banner} />
  ) : null;
}

/**
 * The aspect ratio fixes the banner's height from its width, 144 for a width of 343, so the layout
 * doesn't depend on the picture's own size. `flex: 1` makes the two footer buttons equally wide.
 */
const useStyles = createStyles(() => ({
  content: { paddingTop: grw(8), paddingHorizontal: grw(16) },
  banner: { width: '100%', aspectRatio: 343 / 144, borderRadius: grw(12) },
  button: { flex: 1 },
}));
