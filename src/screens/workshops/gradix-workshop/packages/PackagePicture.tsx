import { View } from 'react-native';

import { Icon } from '@/components/icons';
import { grw } from '@/data/constants';

import type { InspectionPackage } from './packages';

type Props = { data: InspectionPackage; width: number; height: number };

/** A package's icon on its colour. */
export const PackagePicture = ({ data, width, height }: Props) => (
  <View
    style={{
      width: grw(width),
      height: grw(height),
      alignSelf: 'center',
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: grw(height / 4),
      backgroundColor: data.ground,
    }}
  >
    <Icon name={data.icon} size={height * 0.62} color={data.color} />
  </View>
);
