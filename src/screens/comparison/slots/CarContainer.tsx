/*
 * Draws the frame in one of three states, tried in this order: the compared car's picture, the
 * logo of the chosen make, or an invitation to add a car. The picture fills the frame, while the
 * logo keeps its own size inside a dashed border. The component holds no state and handles no
 * taps; the parent passes the car in and reacts to presses.
 */
import { View } from 'react-native';

import { AppText, createStyles, Row, useStrings } from '@/components/base';
import { EditPencilIcon, Icon } from '@/components/icons';
import { Car } from '@/components/icons/cars';
import { CachedImage } from '@/components/media/CachedImage';
import { API, COLORS, grw } from '@/data/constants';
import type { CarPick } from '@/data/store/comparison';
import { Svg } from '@/platform/svg';

type Props = {
  car: CarPick | null;
  /** Of the compared car, in place of its make's logo. */
  picture?: string | null;
  /**
   * Has an effect only while a picture or logo is shown, since the empty frame already asks for a
   * car.
   */
  hasPencil?: boolean;
  /**
   * Given by the parent, so that two frames side by side can match.
   */
  height: number;
};

/** The frame of one compared car. */
export function CarContainer({ car, picture, hasPencil, height }: Props) {
  const styles = useStyles();
  const strings = useStrings();
  // A chosen make without an image leaves this empty, and the frame then looks as if no car were
  // chosen.
  const logo = car?.selectedMake?.ImgURL;
  return (
    <View style={[styles.frame, { height }, !picture && styles.dashed, !picture && !logo && styles.empty]}>
      {picture || logo ? (
        <CachedImage
          uri={picture || logo}
          baseURL={API.GRADIX_BASE_URL}
          isCover={!!picture}
          style={picture ? styles.picture : styles.logo}
        />
      ) : (
        <>
          <Svg width={grw(112)} height={grw(44)} viewBox="84 108 476 188" aria-hidden>
            <Car name="crossover" paint={COLORS.WHITE} ink={COLORS.PRIMARY} width={10} />
          </Svg>
          <Row gap={4}>
            <Icon name="plus" size={16} color={COLORS.PRIMARY} />
            <AppText size={14} weight="bold" color={COLORS.PRIMARY}>
              {strings.ADD_CAR}
            </AppText>
          </Row>
        </>
      )}
      {hasPencil && !!(picture || logo) && (
        <View style={styles.pencil}>
          <EditPencilIcon fill={COLORS.PRIMARY} width={grw(20)} height={grw(22)} />
        </View>
      )}
    </View>
  );
}

/**
 * `empty` is applied after `dashed`, so its border colour wins; in the other order the invitation
 * would have the grey border.
 */
const useStyles = createStyles(() => ({
  frame: {
    borderRadius: grw(12),
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  dashed: { borderWidth: 1, borderStyle: 'dashed', borderColor: COLORS.DISABLED },
  empty: { gap: grw(12), borderColor: COLORS.PRIMARY, backgroundColor: COLORS.PRIMARY_LIGHT },
  picture: { width: '100%', height: '100%', borderRadius: grw(12) },
  logo: { width: grw(88), height: grw(88) },
  // In the same corner in both languages.
  pencil: { position: 'absolute', right: grw(6), bottom: grw(6) },
}));
