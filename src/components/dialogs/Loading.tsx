import { ActivityIndicator, View, type ColorValue, type StyleProp, type ViewStyle } from 'react-native';

import { COLORS } from '@/data/constants';

export type LoadingIndicatorProps = {
  size?: 'small' | 'large';
  color?: ColorValue;
  style?: StyleProp<ViewStyle>;
};

export function LoadingIndicator({
  size = 'large',
  color = COLORS.PRIMARY_NEW,
  style,
}: LoadingIndicatorProps) {
  return (
    <View style={[{ alignItems: 'center', justifyContent: 'center' }, style]}>
      <ActivityIndicator size={size} color={color} />
    </View>
  );
}

export type LoadingModalProps = {
  showLoadingModal?: boolean;
  /** Draws a layer over the screen instead of a modal; shown for as long as it is drawn. */
  IsPhotos?: boolean | number;
  /** With `IsPhotos`: lighter and wider, for use inside a card. */
  forWorkShop?: boolean;
};

export function LoadingModal(_: LoadingModalProps): React.ReactNode {
  return null;
}
