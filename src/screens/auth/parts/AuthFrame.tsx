import type { ReactNode } from 'react';
import { View } from 'react-native';

import { AppText, createStyles } from '@/components/base';
import { Artwork, IMAGES } from '@/components/icons';
import { Screen } from '@/components/layout/Screen';
import { useSafeArea } from '@/components/layout/useSafeArea';
import { narrowColumn } from '@/components/styles/narrowColumn';
import { COLORS, grw, hp, wp } from '@/data/constants';

import { AuthHeader } from './AuthHeader';

type Props = {
  title: string;
  subtitle?: string;
  hasLanguageSwitch?: boolean;
  /** Over the form: dialogs and toasts. */
  overlay?: ReactNode;
  children: ReactNode;
};

/** The picture, logo and title that all sign-in screens share, above a form that stays clear of the keyboard. */
export function AuthFrame({ title, subtitle, hasLanguageSwitch, overlay, children }: Props) {
  const s = useStyles();
  const { top } = useSafeArea();
  return (
    <Screen header={null} overlay={overlay}>
      <View style={[s.head, { height: top + s.head.height }]}>
        <View style={s.picture}>
          <Artwork name={IMAGES.TARV_BACKGROUND_IMAGE} width="100%" />
        </View>
        <AuthHeader hasAction={hasLanguageSwitch} />
      </View>
      <View style={s.form}>
        <AppText size={24} weight="extraBold" accessibilityRole="header">
          {title}
        </AppText>
        {!!subtitle && (
          <AppText size={14} color={COLORS.GRAY} style={s.subtitle}>
            {subtitle}
          </AppText>
        )}
        {children}
      </View>
    </Screen>
  );
}

const useStyles = createStyles((d) => ({
  head: {
    // The whole picture, or less so that the form fits above the keyboard; the car stays below the bar.
    height: Math.max(wp(20) + 56, Math.min(wp(58), hp(32))),
    paddingHorizontal: grw(16),
    backgroundColor: COLORS.PRIMARY_LIGHT,
    overflow: 'hidden',
  },
  // The car faces the reading direction; a wide screen crops the sky.
  picture: { position: 'absolute', left: 0, right: 0, bottom: -1, transform: d.flip },
  form: { ...narrowColumn, paddingTop: 8, paddingHorizontal: grw(16) },
  subtitle: { marginTop: 4 },
}));
