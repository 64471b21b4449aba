/*
 * Collects the car's details in step 1 and stores them in the draft before moving on. One form
 * holds the values; the vehicle lists, the series hook and the VIN check all work from it. The
 * Next button and the step bar both note the wanted step in a ref and submit. After the VIN check,
 * the send handler writes the draft and uses that ref and the saved photos to choose the next
 * screen.
 */
import { useRef } from 'react';

import { useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { useForm } from '@/components/forms/useForm';
import { checkCar, followCar, toggleFeature } from '@/components/selling/car/carRules';
import { FeatureList } from '@/components/selling/car/FeatureList';
import { PriceFields } from '@/components/selling/car/PriceFields';
import { SpecFields } from '@/components/selling/car/SpecFields';
import { UsageFields } from '@/components/selling/car/UsageFields';
import { useCarSeries } from '@/components/selling/car/useCarSeries';
import { VinField } from '@/components/selling/car/VinField';
import { useVinCheck } from '@/components/selling/car/useVinCheck';
import { SectionTitle } from '@/components/selling/SectionTitle';
import { VehicleFields } from '@/components/vehicle/VehicleFields';
import { useVehicleLists } from '@/components/vehicle/useVehicleLists';
import { ROLE_IDS } from '@/data/constants';
import { navigate } from '@/data/navigation';
import { store } from '@/data/store';
import { updateEcoDraft } from '@/data/store/ecoListing';
import { useAppSelector } from '@/data/store/hooks';
import { missingFieldsToast } from '@/data/toast';
import type { AdMeta } from '@/data/types';
import { emptyCar, type CarForm } from '@/data/vehicle/carForm';

import { EcoStep } from '../EcoStep';
import { isListWhole } from '../gallery/adPhotos';
import { hasRequiredPhotos } from '../gallery/imageList';

/** The condition under which the server compares VINs. */
const USED = 10;

export function CarDetailsForm({ meta }: { meta: AdMeta }) {
  const strings = useStrings();
  const years = useAppSelector((state) => state.meta.years) ?? [];
  const role = useAppSelector((state) => state.login.loginUser?.RoleID);
  // `Number` also accepts an id that comes as a string. Without a signed-in user it gives NaN, so
  // the seller doesn't count as an individual and gets the duty and price-hiding choices.
  const isIndividual = Number(role) === ROLE_IDS.INDIVIDUAL;
  // A ref, so that the callback that runs after the request reads the latest target and setting it
  // causes no render.
  const next = useRef<2 | 3>(2);
  const form = useForm<CarForm>({
    initial: () => emptyCar(meta),
    follow: (change) => followCar(change, meta),
    check: (car) => checkCar(car, isIndividual),
    eager: ['price', 'dutyFreePrice', 'vin'],
    onErrors: missingFieldsToast,
    // The arrow puts off reading `series`, which is declared below from this very form. A plain
    // array would read it before it has a value.
    needs: () => [series],
    async send(car) {
      // A refused VIN ends the sending without a follow-up: the draft and the screen stay as they
      // are.
      if (await isRefused(car.vin)) return;
      // The comparison is by identity, so an equal copy of the values would count as an edit too.
      return (now) => {
        // Don't advance if the form was edited during the request.
        if (now !== car) return;
        const { WhatsAppNumber } = meta;
        store.dispatch(updateEcoDraft({ car, account: { WhatsAppNumber } }));
        const { photos } = store.getState().ecoListing.draft;
        // The saved list can lag behind the uploads. With 5 saved pictures and 6 upload rows it
        // isn't whole, so even a tap on step 3 leads to the gallery, which saves the list anew
        // when it is left.
        const hasPhotos = photos && hasRequiredPhotos(photos) && isListWhole(photos);
        navigate(next.current === 3 && hasPhotos ? 'EcoOptionsForm' : 'EcoGalleryForm');
      };
    },
  });
  const lists = useVehicleLists(form.values);
  const series = useCarSeries(form, meta);
  const isRefused = useVinCheck(form, { ConditionTypeID: USED });

  // The target must be set before submitting. It is read only after the VIN check, so a call with
  // another step during that wait changes where the form leads.
  function goOn(step: 2 | 3) {
    next.current = step;
    form.submit();
  }

  return (
    <EcoStep
      step={1}
      onChangeStep={(step) => goOn(step === 3 ? 3 : 2)}
      footer={<AppButton kind="main" label={strings.NEXT} onPress={() => goOn(2)} isBusy={form.isBusy} />}
    >
      <SectionTitle icon="car" text={strings.DETAILS} />
      <PriceFields
        form={form}
        hasDutyChoice={!isIndividual}
        mayHide={!isIndividual}
        hiddenFrom={meta.HiddenPrice}
      />
      <VehicleFields
        value={form.values}
        onChange={series.chooseVehicle}
        makes={meta.makes}
        years={years}
        lists={lists}
        mark={form.mark}
      />
      <UsageFields form={form} meta={meta} />
      <SectionTitle icon="engine" text={strings.CAR_TECHNICAL_SPECS} />
      <SpecFields form={form} meta={meta} isLoading={series.isLoading} />
      <VinField form={form} isRefused={isRefused} />
      <SectionTitle icon="settings" text={strings.OPTIONS} />
      <FeatureList
        features={form.values.features}
        categories={meta.featureCategories}
        onPress={(id) => form.set({ features: toggleFeature(form.values.features, id) })}
      />
    </EcoStep>
  );
}
