/*
 * Draws a package's icon in the middle of a rounded box in the package's colours, with every
 * measure derived from the width and height it is given.
 */
import { View } from 'react-native';

import { Icon } from '@/components/icons';
import { grw } from '@/data/constants';

import type { InspectionPackage } from './packages';

/**
 * Give both sizes unscaled, since grw is applied here. The rest follows from the height: 64 gives
 * a corner radius of grw(16) and an icon of 39.68.
 */
type Props = { inspection: InspectionPackage; width: number; height: number };

/** A package's icon on its colour. */
export const PackagePicture = ({ inspection, width, height }: Props) => (
  <View
    style={{
      width: grw(width),
      height: grw(height),
      alignSelf: 'center',
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: grw(height / 4),
      backgroundColor: inspection.ground,
    }}
  >
    <Icon name={inspection.icon} size={height * 0.62} color={inspection.color} />
  </View>
);
