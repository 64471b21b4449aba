/*
 * Collects the car's details, the first step of a free ad. PriceFields, UsageFields, SpecFields
 * and VinField share one form, but a change of vehicle goes through useSeries, which also loads
 * the series and fills in the specs. Leaving the step submits the form; send then writes the draft
 * to the store and picks the next screen.
 */
import { useRef, useState } from 'react';

import { useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { useForm, type Form } from '@/components/forms/useForm';
import { VehicleFields } from '@/components/vehicle/VehicleFields';
import { useVehicleLists } from '@/components/vehicle/useVehicleLists';
import { ROLL_IDS } from '@/data/constants';
import { getSeriesOf } from '@/data/api/services/workshops';
import { navigate } from '@/data/navigation';
import { store } from '@/data/store';
import { updateEcoPackageData } from '@/data/store/EcoPackageReducer';
import { useAppSelector } from '@/data/store/hooks';
import { CustomToast, missingFieldsToast } from '@/data/toast';
import type { AdMeta } from '@/data/types';
import type { VehicleIdentity } from '@/data/vehicle/identity';
import { openSpecs } from '@/data/vehicle/series';

import { EcoStep } from '../EcoStep';
import { hasRequiredPhotos } from '../gallery/imageList';
import { carOfSeries, checkCar, draftOf, emptyCar, followCar, toggleFeature, type CarForm } from './carForm';
import { FeatureList } from './FeatureList';
import { PriceFields } from './PriceFields';
import { SectionTitle } from '../SectionTitle';
import { SpecFields } from './SpecFields';
import { UsageFields } from './UsageFields';
import { VinField } from './VinField';

export type CarFormHandle = Form<CarForm>;

export function CarDetailsForm({ meta }: { meta: AdMeta }) {
  const strings = useStrings();
  const years = useAppSelector((state) => state.mobileMetaReducer.years) ?? [];
  const role = useAppSelector((state) => state.loginReducer.loginUser?.RoleID);
  const isIndividual = Number(role) === ROLL_IDS.INDIVIDUAL;
  // A ref, because send has to see the target that goOn set just before submitting, without
  // waiting for a render.
  const next = useRef<2 | 3>(2);
  const form = useForm<CarForm>({
    initial: () => emptyCar(meta),
    follow: (change) => followCar(change, meta),
    check: (car) => checkCar(car, isIndividual),
    eager: ['price', 'dutyFreePrice', 'vin'],
    onErrors: missingFieldsToast,
    send(car) {
      // The draft is stored before navigating, so the next screen finds it there.
      store.dispatch(updateEcoPackageData(draftOf(car)));
      // Step 3 opens only if the required photos are already in the store. A press on 3 without
      // them leads to the gallery, as does a press on 2.
      const { All_Images_Array } = store.getState().EcoPackageReducer.ecoObject;
      navigate(
        next.current === 3 && hasRequiredPhotos(All_Images_Array) ? 'EcoOptionsForm' : 'EcoGalleryForm',
      );
    },
  });
  const lists = useVehicleLists(form.values);
  const { isLoading, chooseVehicle } = useSeries(form, meta);

  function goOn(step: 2 | 3) {
    // This must come before the submit, since send reads it to choose the screen.
    next.current = step;
    form.submit();
  }

  return (
    <EcoStep
      step={1}
      changeStep={(step) => goOn(step === 3 ? 3 : 2)}
      footer={
        <AppButton kind="main" placeHolder={strings.NEXT} onPress={() => goOn(2)} isBusy={form.isBusy} />
      }
    >
      <SectionTitle icon="car" text={strings.DETAILS} />
      <PriceFields form={form} isIndividual={isIndividual} hiddenFrom={meta.HiddenPrice} />
      <VehicleFields
        value={form.values}
        onChange={chooseVehicle}
        makes={meta.makes}
        years={years}
        lists={lists}
        mark={form.mark}
      />
      <UsageFields form={form} meta={meta} />
      <SpecFields form={form} meta={meta} isLoading={isLoading} />
      <VinField form={form} />
      <SectionTitle icon="settings" text={strings.OPTIONS} />
      <FeatureList
        features={form.values.features}
        categories={form.values.featureCategories}
        onPress={(id) => form.set({ features: toggleFeature(form.values.features, id) })}
      />
    </EcoStep>
  );
}

/** Asks for the series of each chosen model; the answer for an earlier choice is dropped. */
function useSeries(form: CarFormHandle, meta: AdMeta) {
  const strings = useStrings();
  const [isLoading, setLoading] = useState(false);
  const newest = useRef(0);

  async function chooseVehicle(change: Partial<VehicleIdentity>) {
    // Every change takes a new number, even one without a model. If model A takes 1 and model B
    // takes 2, the answer for A finds 2 in newest and is dropped, while B's is used.
    const asked = ++newest.current;
    // form.values still holds the values of the last render here, so the change is merged by hand
    // for the request.
    const car = { ...form.values, ...change };
    form.set({ ...change, ...openSpecs(meta) });
    setLoading(!!change.model);
    if (!change.model) return;
    const series = await getSeriesOf(car).catch(() => undefined);
    // A late answer leaves before it can touch the specs or switch off the loading state of the
    // newer request.
    if (asked !== newest.current) return;
    // A failed request ends up here as undefined, like a missing series. The user is told, and
    // carOfSeries still sets the form's fields from meta.
    if (!series) CustomToast(strings.NO_SERIES_FOUND);
    form.set(carOfSeries(series, meta));
    setLoading(false);
  }
  return { isLoading, chooseVehicle };
}
