import { Pressable, View } from 'react-native';

import { AppText, createStyles, Row, useDirection, useStrings } from '@/components/base';
import { Artwork, IMAGES, type ArtworkName } from '@/components/icons';
import { COLORS, grw } from '@/data/constants';
import { navigate } from '@/data/navigation';

export type CarStatus = 1 | 2 | 3;

export type CarStatusOptionsProps = { selectedOption?: CarStatus; onSelect?: (option: CarStatus) => void };

type Option = { id: CarStatus; picture: ArtworkName; outline: string; open: () => void };

const OPTIONS: Option[] = [
  { id: 1, picture: IMAGES.GRADIX_4, outline: COLORS.TARV_RED, open: () => navigate('GradixReport') },
  { id: 2, picture: IMAGES.AI_4, outline: COLORS.AI_COLOR_DARK, open: () => navigate('EcoDescription') },
  {
    id: 3,
    picture: IMAGES.NEW_CAR,
    outline: COLORS.GRAY,
    open: () => navigate('GradixReport', { IsUsed: false }),
  },
];

/** The three ways in which a showroom lists a car, each leading to its form. */
export function CarStatusOptions({ selectedOption, onSelect }: CarStatusOptionsProps) {
  const styles = useStyles();
  return (
    <Row gap={8} align="stretch">
      {OPTIONS.map(({ id, picture, outline, open }) => (
        <Pressable
          key={id}
          accessibilityRole="radio"
          aria-checked={id === selectedOption}
          testID={`car-status-${id}`}
          onPress={() => {
            onSelect?.(id);
            open();
          }}
          style={({ pressed }) => [
            styles.option,
            id === selectedOption && { borderColor: outline },
            pressed && styles.pressed,
          ]}
        >
          <View style={styles.picture}>
            <Artwork name={picture} width="100%" />
          </View>
          <Label id={id} />
        </Pressable>
      ))}
    </Row>
  );
}

const Red = ({ children }: { children: string }) => (
  <AppText size={12} weight="bold" color={COLORS.TARV_RED}>
    {children}
  </AppText>
);

function Label({ id }: { id: CarStatus }) {
  const strings = useStrings();
  const { isArabic } = useDirection();
  const service = isArabic ? ['غراد', 'يكس'] : ['Grad', 'ix'];
  return (
    <AppText size={12} weight="bold" align="center" color={COLORS.LIGHT_BLACK}>
      {id === 3 ? (
        strings.BRAND_NEW_CAR
      ) : (
        <>
          {isArabic || 'I '}
          {id === 2 && <Red>{isArabic ? 'لا ' : 'don’t '}</Red>}
          {isArabic ? 'يوجد فحص ' : 'have '}
          {service[0]}
          <Red>{service[1]}</Red>
          {isArabic || ' Report'}
        </>
      )}
    </AppText>
  );
}

const useStyles = createStyles(() => ({
  option: {
    flex: 1,
    gap: grw(8),
    paddingHorizontal: grw(6),
    paddingVertical: grw(10),
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: grw(12),
    backgroundColor: COLORS.SMOKE_WHITE,
  },
  pressed: { opacity: 0.7 },
  picture: { width: '100%', aspectRatio: 160 / 110 },
}));
