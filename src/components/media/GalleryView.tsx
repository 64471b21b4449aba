import { useState } from 'react';
import { View, type TextStyle } from 'react-native';

import { AppText, createStyles, useFrame, useStrings } from '@/components/base';
import { AppButton, IconButton } from '@/components/buttons';
import { COLORS, FONTS, grh, grw, hp, wp } from '@/data/constants';

import { indexOf, PictureStage } from './PictureStage';
import { StoredPicture } from './StoredPicture';
import { ThumbnailStrip } from './ThumbnailStrip';
import type { GalleryImage } from './types';

type Props = {
  images: GalleryImage[];
  /** Each change makes that picture current. */
  index: number;
  onClose: () => void;
  onBannerPress?: (banner: GalleryImage) => void;
  titleSize?: number;
  isZoomable?: boolean;
  /** The thumbnails follow the current picture. */
  isFollowed?: boolean;
};

/** Pictures one at a time, with arrows, a counter and thumbnails, for a dark ground. */
export function GalleryView({
  images,
  index,
  onClose,
  onBannerPress,
  titleSize = 16,
  isZoomable,
  isFollowed,
}: Props) {
  const styles = useStyles();
  const strings = useStrings();
  useFrame();
  const [asked, setAsked] = useState(index);
  const [place, setPlace] = useState(index);
  if (asked !== index) {
    setAsked(index);
    setPlace(index);
  }

  const count = images.length;
  const current = count ? indexOf(place, count) : 0;
  const turn = (step: 1 | -1) => setPlace(place + step);
  const box = { width: wp(90), height: hp(35) };

  return (
    <View style={styles.page}>
      <IconButton
        icon="close"
        label={strings.CLOSE}
        color={COLORS.WHITE}
        onPress={onClose}
        style={styles.cross}
      />
      <AppText size={titleSize} weight="bold" color={COLORS.WHITE} style={styles.title}>
        {strings.PHOTO_GALLERY}
      </AppText>
      {count > 0 && (
        <>
          <PictureStage
            place={place}
            count={count}
            picture={box}
            isZoomable={isZoomable}
            onTurn={turn}
            onTap={() => images[current].MobileSliderImageEn && onBannerPress?.(images[current])}
            renderPicture={(position) => {
              const { uri, MobileSliderImageEn: isBanner } = images[position];
              return (
                <StoredPicture
                  address={uri}
                  fit={isBanner ? 'cover' : 'contain'}
                  priority="high"
                  label={`${position + 1}/${count}`}
                  style={[box, { borderRadius: wp(5) }, !!isBanner && { width: wp(100) }]}
                />
              );
            }}
          />
          <View style={styles.controls}>
            <Arrow icon="chevronLeft" label={strings.PREVIOUS} onPress={() => turn(-1)} hidden={count < 2} />
            <AppText size={16} weight="bold" color={COLORS.WHITE} align="center" style={styles.counter}>
              {`${current + 1}/${count}`}
            </AppText>
            <Arrow icon="chevronRight" label={strings.NEXT} onPress={() => turn(1)} hidden={count < 2} />
          </View>
          <ThumbnailStrip
            addresses={images.map((image) => image.uri)}
            current={current}
            onSelect={setPlace}
            isFollowed={isFollowed}
          />
        </>
      )}
      <CloseButton onPress={onClose} />
    </View>
  );
}

type ArrowProps = {
  icon: 'chevronLeft' | 'chevronRight';
  label: string;
  onPress: () => void;
  hidden: boolean;
};

export function Arrow({ hidden, ...button }: ArrowProps) {
  return (
    <IconButton
      {...button}
      size={28}
      color={COLORS.WHITE}
      disabled={hidden}
      style={{ padding: grw(8), ...(hidden && { opacity: 0 }) }}
    />
  );
}

export function CloseButton({ onPress }: { onPress: () => void }) {
  const styles = useStyles();
  const strings = useStrings();
  return (
    <AppButton
      placeHolder={strings.CLOSE}
      onPress={onPress}
      textColor={COLORS.BLACK}
      backgroundColor={COLORS.WHITE}
      borderColor={COLORS.WHITE}
      style={styles.close}
      textStyle={styles.closeText as TextStyle}
    />
  );
}

const useStyles = createStyles(() => ({
  page: { flex: 1 },
  cross: { position: 'absolute', top: grw(20), right: grw(20), zIndex: 1 },
  title: { marginTop: hp(8), marginHorizontal: wp(5) },
  controls: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: grw(10),
  },
  counter: { minWidth: wp(40) },
  close: { height: grh(48), width: wp(90), alignSelf: 'center', marginTop: hp(3), marginBottom: hp(3) },
  closeText: { fontFamily: FONTS.AlmaraiBold_700, fontSize: grw(16) },
}));
