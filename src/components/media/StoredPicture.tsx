import { useState } from 'react';
import { StyleSheet, View, type ImageStyle, type StyleProp, type ViewStyle } from 'react-native';

import { Drawn, type Picture as Drawing } from '@/components/icons/Drawn';
import { Placeholder as MissingPicture } from '@/components/icons/pictures/grounds';
import { API, COLORS, STORAGE_AUTHORIZATION } from '@/data/constants';
import { textOf } from '@/data/utils/values';
import { Picture, type PictureProps } from '@/platform/picture';

type Props = Pick<PictureProps, 'address' | 'fit' | 'side' | 'priority' | 'label' | 'blur'> & {
  /** A stored thumbnail of the same picture, shown while this one loads. */
  preview?: string | null;
  /** The box, which keeps its size whether the picture is there or not. */
  style?: StyleProp<ImageStyle>;
};

/** Only the picture storage needs the access header; it must not be sent to any other server. */
export const pictureHeaders = (address: string) =>
  STORAGE_AUTHORIZATION && address.startsWith(API.BASE_STORAGE_URL)
    ? { Authorization: STORAGE_AUTHORIZATION }
    : undefined;

/** A network picture with a placeholder while it loads and when it fails. */
export function StoredPicture({ address: given, preview, style, ...picture }: Props) {
  const address = textOf(given);
  // Stored with its address, because lists recycle a cell for other pictures.
  const [settled, setSettled] = useState<{ address: string; failed: boolean }>();
  const state = settled?.address === address ? (settled.failed ? 'failed' : 'loaded') : 'loading';
  return (
    <View style={[styles.box, style as StyleProp<ViewStyle>]}>
      {state !== 'loaded' && <Placeholder />}
      {state !== 'loaded' && preview && (
        <Picture
          {...picture}
          address={API.BASE_STORAGE_URL + preview}
          headers={pictureHeaders(API.BASE_STORAGE_URL)}
          label={undefined}
          onLoad={() => {}}
          onError={() => {}}
        />
      )}
      {state !== 'failed' && (
        <Picture
          {...picture}
          address={address}
          headers={pictureHeaders(address)}
          onLoad={() => setSettled({ address, failed: false })}
          onError={() => setSettled({ address, failed: true })}
        />
      )}
    </View>
  );
}

const missing: Drawing = { box: [320, 200], Drawing: MissingPicture };

export function Placeholder() {
  return (
    <View style={styles.placeholder}>
      <Drawn picture={missing} width="100%" height="100%" fit="cover" />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden' },
  placeholder: { position: 'absolute', inset: 0, backgroundColor: COLORS.FIELD },
});
