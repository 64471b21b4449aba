import { View } from 'react-native';

import { OutlineCar, OutlineName, OutlinePicture, Outlines } from '@/components/lists/Outlines';
import { BannerRoom } from '@/components/media/BannerRoom';
import { grw, IMAGE_SLIDER_ID } from '@/data/constants';

type Props = { isGrid?: boolean; hasBanner?: boolean };

export const LoadingCars = ({ isGrid = false, hasBanner = false }: Props) => (
  <Outlines
    count={isGrid ? 2 : 5}
    banner={hasBanner && <BannerRoom imageSliderID={IMAGE_SLIDER_ID.BUY_IMAGE_SLIDER} />}
  >
    {isGrid ? (
      <View style={{ height: grw(296) }}>
        <OutlinePicture height={grw(168)} />
        <OutlineName />
      </View>
    ) : (
      <OutlineCar height={grw(130)} />
    )}
  </Outlines>
);
