/*
 * Shows the car details of a listing, new or edited, and sends them on to the next step. useForm
 * owns the values: they start from the draft, each change passes through followListing, and
 * checkListing finds the errors. The hooks around it load the car's series, the model it is known
 * to have and its earlier ad, which the form is told about through needs. shownFields decides
 * which sections appear. A submit asks about the VIN where necessary, stores the car in the draft
 * and then opens the photos or the notes.
 */
import { useRef } from 'react';

import { useLocalName, useStrings } from '@/components/base';
import { useForm } from '@/components/forms/useForm';
import { TickRow } from '@/components/inputs/TickRow';
import { toggleFeature } from '@/components/selling/car/carRules';
import { FeatureList } from '@/components/selling/car/FeatureList';
import { PriceFields } from '@/components/selling/car/PriceFields';
import { SpecFields } from '@/components/selling/car/SpecFields';
import { UsageFields } from '@/components/selling/car/UsageFields';
import { useCarSeries } from '@/components/selling/car/useCarSeries';
import { VinField } from '@/components/selling/car/VinField';
import { useVinCheck } from '@/components/selling/car/useVinCheck';
import { SectionTitle } from '@/components/selling/SectionTitle';
import { useVehicleLists } from '@/components/vehicle/useVehicleLists';
import { VehicleFields } from '@/components/vehicle/VehicleFields';
import { navigate } from '@/data/navigation';
import { store } from '@/data/store';
import { updateGradixDraft } from '@/data/store/gradixListing';
import { useAppSelector } from '@/data/store/hooks';
import { missingFieldsToast } from '@/data/toast';
import type { AdMeta } from '@/data/types';
import type { CarForm, ListingForm } from '@/data/vehicle/carForm';

import { listingOf, useListing } from '../listing';
import { ListingStep } from '../ListingStep';
import { hasTypedPhotos } from '../photoSlots';
import { InspectedCarSection } from '../report/InspectedCarSection';
import { renewedCar, startListing } from './knownCar';
import { checkListing, followListing, shownFields } from './listingForm';
import { OfferedColors } from './OfferedColors';
import { PlaceFields } from './PlaceFields';
import { useKnownModel } from './useKnownModel';
import { useStart } from './useStart';

type Props = {
  meta: AdMeta;
  /** The screen was opened to renew the report of an ad. */
  isForUpdate: boolean;
};

/** A shorter one is still being typed. */
const SHORTEST_VIN = 16;

export function DetailsForm({ meta, isForUpdate }: Props) {
  const strings = useStrings();
  const localName = useLocalName();
  const listing = useListing();
  const user = useAppSelector((state) => state.login.loginUser);
  // A ref and not state, because goOn sets it and submits at once; a new state would only be there
  // at the next render.
  const next = useRef<'photos' | 'notes'>('photos');
  const form = useForm<ListingForm>({
    // Reads the store when called, so this line does not subscribe the form to the draft.
    initial: () => startListing(store.getState().gradixListing, listing, meta),
    follow: (change, before) => followListing(change, meta, before),
    check: (car) => checkListing(car, listing),
    eager: ['price', 'dutyFreePrice', 'vin'],
    onErrors: missingFieldsToast,
    // A function, since series, isSeeking and earlierAd are declared further down; calling it
    // before those lines have run would throw. While the model is sought, group and model are
    // pending besides the fields of the series.
    needs: () => [
      series,
      { isLoading: isSeeking, fills: [...series.fills, 'group', 'model'], retry: series.retry },
      earlierAd,
    ],
    async send(car) {
      // The order spares requests: a VIN that is hidden or already known is not asked about. A
      // refused one ends the submit here, with nothing stored.
      if (shown.vin && !car.isVinKnown && (await isRefused(car.vin))) return;
      // Gets the values as they are after the request. The comparison is by identity, so it relies
      // on the form making a new object for each change.
      return (now) => {
        // Don't advance if the form was edited during the request.
        if (now !== car) return;
        // Stored before navigating, so that the next screen finds the car in the draft. An AI ad
        // may go to the notes only when hasTypedPhotos accepts its photos; otherwise a press on
        // the notes leads to the photos.
        store.dispatch(updateGradixDraft({ carDetails: car }));
        const { carPhotos } = store.getState().gradixListing;
        const mayPublish = !listing.isAi || hasTypedPhotos(carPhotos);
        navigate(next.current === 'notes' && mayPublish ? 'GradixCarNotes' : 'GradixPhotos');
      };
    },
  });
  const car = form.values;
  const lists = useVehicleLists(car, { ofAnyApp: true });
  const series = useCarSeries(form, meta);
  // Needs the lists and loadSeries, so it has to stay below the two hooks that give them.
  const isSeeking = useKnownModel(form, listing, meta, lists, series.loadSeries);
  const earlierAd = useStart();
  // Used twice: send awaits it before going on, and VinField gets it for the field itself.
  const isRefused = useVinCheck(form, {
    ConditionTypeID: listing.source?.ConditionTypeID,
    shortest: SHORTEST_VIN,
  });
  // Worked out again from the current values at each render. The user's ID is there for buyBack,
  // which depends on the account.
  const shown = shownFields(listing, car, user?.UserID);
  // Locked fields hold what is already known about the car, for example from its report.
  const isLocked = (field: keyof CarForm) => car.locked.includes(field);
  const { isAi } = listing;

  // Takes over a newer report without starting the form again: renewedCar returns only some
  // fields, and the others stay as typed. Draft and listing are read afresh, since those of this
  // render may still describe the old report.
  function followReport() {
    const draft = store.getState().gradixListing;
    form.set(renewedCar(car, draft, listingOf(draft, user?.RoleID), meta));
  }

  // The step bar and the Next button both end here, so the form is submitted whichever of them was
  // pressed. The target must be set first, because send reads it.
  function goOn(step: 'photos' | 'notes') {
    next.current = step;
    form.submit();
  }

  // ListingStep handles the report itself, so onChangeStep gets only other steps. The years are
  // copied before reverse(), which works in place and would otherwise turn round the list held in
  // the store.
  return (
    <ListingStep
      step="details"
      onChangeStep={(step) => goOn(step === 'notes' ? 'notes' : 'photos')}
      next={{
        text: strings.NEXT,
        // Names its step again, because an earlier press on the notes that failed the check has
        // left 'notes' in the ref.
        onPress: () => goOn('photos'),
        isBusy: form.isBusy,
      }}
    >
      <SectionTitle icon="car" text={strings.GRADIX_CAR_DETAILS} isAi={isAi} />
      {listing.isUsed && (
        <InspectedCarSection
          listing={listing}
          car={{
            make: localName(car.make?.MakeArabicName, car.make?.MakeName),
            model: localName(car.model?.ModelArabicCode, car.model?.ModelCode),
            mileage: car.leastMileage,
            engineCapacity: car.engineCapacity,
            fuelType: localName(car.fuelType?.TypeArabicName, car.fuelType?.TypeName),
          }}
          isForUpdate={isForUpdate}
          onNewReport={followReport}
        />
      )}
      {shown.preOwned && <TickRow {...form.tick('isPreOwned')} text={strings.CERTIFIED_PRE_OWNED} />}
      {shown.buyBack && <TickRow {...form.tick('isBuyBack')} text={strings.BUY_BACK} />}
      <PriceFields
        form={form}
        hasDutyChoice={shown.dutyChoice}
        mayHide={shown.hiding}
        hiddenFrom={meta.HiddenPrice}
        isHinted
      />
      <VehicleFields
        value={car}
        onChange={series.chooseVehicle}
        makes={meta.makes}
        years={[...(meta.years ?? [])].reverse()}
        lists={lists}
        hasEnglishGroup
        isLocked={isLocked}
        mark={form.mark}
      />
      <UsageFields
        form={form}
        meta={meta}
        mileageError={
          form.errors.mileage === 'LESS_MILEAGE_ERROR'
            ? `${strings.LESS_MILEAGE_ERROR} ${car.leastMileage}`
            : undefined
        }
      />
      <SectionTitle icon="engine" text={strings.CAR_TECHNICAL_SPECS} isAi={isAi} />
      <SpecFields
        form={form}
        meta={meta}
        isLoading={series.isLoading}
        isLocked={isLocked}
        hasColors={shown.colors}
      />
      {shown.vin && <VinField form={form} isLocked={car.isVinKnown} isRefused={isRefused} />}
      {shown.offeredColors && (
        <>
          <SectionTitle icon="palette" text={strings.AVAILABLE_COLOR} isAi={isAi} />
          <OfferedColors form={form} colors={meta.colors} />
        </>
      )}
      <SectionTitle icon="settings" text={strings.OPTIONS} isAi={isAi} />
      <FeatureList
        features={car.features}
        categories={meta.featureCategories}
        onPress={(id) => form.set({ features: toggleFeature(car.features, id) })}
        isAi={isAi}
      />
      {shown.place && <PlaceFields form={form} saved={meta.UserLocation ?? []} />}
    </ListingStep>
  );
}
