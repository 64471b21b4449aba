/*
 * Builds two home sections of the same layout, one for dealers and one for showrooms. Each reads
 * its own list from the home data and passes it to the shared strip with a matching `screenID`.
 * `useHomeSections` adds each one only when its list has entries, so neither checks for an empty
 * list.
 */
import { View } from 'react-native';

import { useStrings } from '@/components/base';
import { StripHeading } from '@/components/layout/StripHeading';
import { STATIC_SCREEN_ID } from '@/data/constants';
import { useAppSelector } from '@/data/store/hooks';

import { openHomeTarget } from '../targets';
import { DealerShowroomStrip } from './DealerShowroomStrip';
import { SectionDivider } from './SectionDivider';

const openDealerships = () => openHomeTarget('Dealership');
const openShowrooms = () => openHomeTarget('ShowRoom');

export function Dealers() {
  const strings = useStrings();
  // Undefined while there is no home data; the strip then falls back to an empty list.
  const dealers = useAppSelector((state) => state.home.homeData?.dealers);
  return (
    <View>
      <SectionDivider />
      <StripHeading title={strings.DEALERSHIPS} onPress={openDealerships} />
      <DealerShowroomStrip companies={dealers} screenID={STATIC_SCREEN_ID.DEALERSHIP_SCREEN} />
    </View>
  );
}

export function Showrooms() {
  const strings = useStrings();
  const showrooms = useAppSelector((state) => state.home.homeData?.showrooms);
  return (
    <View>
      <SectionDivider />
      <StripHeading title={strings.SHOW_ROOMS} onPress={openShowrooms} />
      <DealerShowroomStrip companies={showrooms} screenID={STATIC_SCREEN_ID.SHOWROOM_SCREEN} />
    </View>
  );
}
