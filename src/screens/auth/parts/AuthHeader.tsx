/*
 * Draws the bar at the top of the sign-in screens, with an optional language switch at its far
 * end. The reading direction is read once and decides both which way the back arrow points and
 * which language a press on the switch asks for.
 */
import { Pressable, View } from 'react-native';

import { AppText, createStyles, Row, useDirection, useStrings } from '@/components/base';
import { IconButton } from '@/components/buttons/IconButton';
import { Artwork, Icon, IMAGES } from '@/components/icons';
import { useSafeArea } from '@/components/layout/useSafeArea';
import { COLORS, grh, grw } from '@/data/constants';
import { goBack } from '@/data/navigation';
import { chooseLanguage } from '@/data/utils/chooseLanguage';

type Props = { hasAction?: boolean };

/** Back, the logo, and with `hasAction` the language switch. */
export function AuthHeader({ hasAction }: Props) {
  const { isArabic } = useDirection();
  const strings = useStrings();
  // The larger of the inset and `grh(8)` becomes the margin, so with an inset of 0 the bar still
  // keeps a gap above it.
  const { top } = useSafeArea();
  return (
    <Row gap={12} style={{ marginTop: Math.max(top, grh(8)), minHeight: 44 }}>
      <IconButton
        icon={isArabic ? 'chevronRight' : 'chevronLeft'}
        label={strings.BACK}
        color={COLORS.BLACK}
        onPress={goBack}
      />
      <Artwork name={IMAGES.TARV_LOGO} width={grw(127)} height={grw(30)} label="Tarv" />
      <View style={{ flex: 1 }} />
      {hasAction && <LanguageSwitch isArabic={isArabic} />}
    </Row>
  );
}

/**
 * Passes the opposite of the current state: in Arabic `chooseLanguage` gets false, otherwise true.
 */
function LanguageSwitch({ isArabic }: { isArabic: boolean }) {
  const s = useStyles();
  return (
    <Pressable
      accessibilityRole="button"
      onPress={() => chooseLanguage(!isArabic)}
      style={({ pressed }) => [s.touch, pressed && { opacity: 0.6 }]}
    >
      <Row gap={6} style={s.pill}>
        <Icon name="globe" size={16} color={COLORS.PRIMARY_DARK} />
        <AppText size={13} weight="bold" color={COLORS.PRIMARY_DARK}>
          {useStrings().OTHER_LANGUAGE}
        </AppText>
      </Row>
    </Pressable>
  );
}

/**
 * The pill is at least 32 high inside a touch area of at least 44, so it can be pressed slightly
 * above and below its edge.
 */
const useStyles = createStyles(() => ({
  touch: { minHeight: 44, justifyContent: 'center' },
  pill: {
    paddingHorizontal: grw(12),
    minHeight: 32,
    borderRadius: 16,
    backgroundColor: COLORS.WHITE,
  },
}));
