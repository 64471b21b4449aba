import { useState } from 'react';
import { StyleSheet, View, type ImageStyle, type StyleProp, type ViewStyle } from 'react-native';

import { Drawn, type Picture as Drawing } from '@/components/icons/Drawn';
import { Placeholder as MissingPicture } from '@/components/icons/pictures/grounds';
import { API, COLORS, STORAGE_AUTHORIZATION } from '@/data/constants';
import { textOf } from '@/data/utils/values';
import { Picture, type PictureProps } from '@/platform/picture';

type Props = Pick<PictureProps, 'address' | 'fit' | 'side' | 'priority' | 'label' | 'blur'> & {
  /** A small one of the same picture in the storage, shown until this one is there. */
  preview?: string | null;
  /** The box, which keeps its size whether the picture is there or not. */
  style?: StyleProp<ImageStyle>;
};

/** Only the storage asks for the access value; no other server may learn it. */
export const pictureHeaders = (address: string) =>
  STORAGE_AUTHORIZATION && address.startsWith(API.BASE_STORAGE_URL)
    ? { Authorization: STORAGE_AUTHORIZATION }
    : undefined;

/** A network picture with the drawn stand-in while it loads and when it can't be had. */
export function StoredPicture({ address: given, preview, style, ...picture }: Props) {
  const address = textOf(given);
  // Kept with the address it belongs to: lists give the same cell another picture.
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
