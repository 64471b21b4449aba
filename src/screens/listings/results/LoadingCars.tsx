import { View } from 'react-native';

import { OutlineCar, OutlineName, OutlinePicture, Outlines } from '@/components/lists/Outlines';
import { grw } from '@/data/constants';

type Props = { isGrid?: boolean; hasBanner?: boolean };

export const LoadingCars = ({ isGrid = false, hasBanner = false }: Props) => (
  <Outlines count={isGrid ? 2 : 5} bannerHeight={hasBanner ? grw(122) : undefined}>
    {isGrid ? (
      <View style={{ height: grw(296) }}>
        <OutlinePicture height={grw(168)} />
        <OutlineName />
      </View>
    ) : (
      <OutlineCar height={grw(140)} />
    )}
  </Outlines>
);
