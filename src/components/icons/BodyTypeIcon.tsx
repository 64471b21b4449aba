import { View } from 'react-native';

export type BodyTypeIconProps = { ObjectTypeID?: number; width?: number; height?: number };

export function BodyTypeIcon({ ObjectTypeID }: BodyTypeIconProps) {
  return <View testID={`bodyType-${ObjectTypeID}`} />;
}
