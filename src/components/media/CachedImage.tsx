import { StyleSheet, View, type ImageStyle, type StyleProp, type ViewStyle } from 'react-native';

import { grh, grw } from '@/data/constants';
import { plainOf } from '@/data/utils/values';
import type { PictureProps } from '@/platform/picture';

import { Placeholder, StoredPicture } from './StoredPicture';

type CachedImageProps = {
  /** A stored picture's name or path, appended to `baseURL`. */
  uri?: string | null;
  baseURL?: string;
  isCover?: boolean;
  /** Overrides the default size of 124 by 98. */
  style?: StyleProp<ImageStyle>;
  /** `normal` waits until the picture is nearly in view. */
  priority?: PictureProps['priority'];
  /** Without it the picture is decoration. */
  accessibilityLabel?: string;
};

/** The app's general network picture. */
export function CachedImage({
  uri,
  baseURL = '',
  isCover,
  style: given,
  priority = 'high',
  accessibilityLabel,
}: CachedImageProps) {
  const style = [{ width: grw(124), height: grh(98) }, given];
  if (plainOf(uri))
    return (
      <StoredPicture
        address={baseURL + uri}
        fit={isCover ? 'cover' : 'contain'}
        priority={priority}
        label={accessibilityLabel}
        style={style}
      />
    );
  return (
    <View style={[styles.missing, style as StyleProp<ViewStyle>]}>
      <Placeholder />
    </View>
  );
}

const styles = StyleSheet.create({
  missing: { overflow: 'hidden', alignItems: 'center', justifyContent: 'center' },
});
