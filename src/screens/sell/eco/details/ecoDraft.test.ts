/*
 * Checks the values that `draftOf` alters on the way: the blanked capacity, the filtered options,
 * null for an empty VIN and the id taken out of the city.
 */
import { emptyCar } from '@/components/selling/car/carForm';

import { draftOf } from './ecoDraft';

test('the draft has no capacity of an electric car and only the ticked options', () => {
  const features = [{ FeatureID: 1, IsSelected: true }, { FeatureID: 2 }];
  const draft = draftOf({
    ...emptyCar({}),
    features,
    city: { CityID: 3 },
    fuelType: { ObjectTypeID: 3 },
    engineCapacity: '1600',
  });
  expect(draft).toMatchObject({ engineCapacity: '', selectedFeatures: [features[0]], VIN: null, cityID: 3 });
});
