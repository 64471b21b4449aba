import type { ReactNode } from 'react';
import { View } from 'react-native';

import { AppText, createStyles } from '@/components/base';
import { Artwork, IMAGES } from '@/components/icons';
import { Screen } from '@/components/layout/Screen';
import { COLORS, grh, grw, wp } from '@/data/constants';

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
  return (
    <Screen header={null} overlay={overlay}>
      <View style={s.head}>
        <View style={s.picture}>
          <Artwork name={IMAGES.TARV_BACKGROUND_IMAGE} width="100%" />
        </View>
        <AuthHeader isShowActionButton={hasLanguageSwitch} />
        <View style={s.logo}>
          <Artwork name={IMAGES.TARV_LOGO} width={grw(140)} height={grw(33)} label="Tarv" />
        </View>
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
    height: Math.max(grh(236), Math.min(wp(40), 330)),
    paddingHorizontal: grw(16),
    backgroundColor: COLORS.PRIMARY_LIGHT,
    overflow: 'hidden',
  },
  // The car drives where reading leads; a wide screen cuts the sky.
  picture: { position: 'absolute', left: 0, right: 0, bottom: -1, transform: d.flip },
  logo: { alignSelf: d.alignStart, marginTop: grh(8) },
  form: { width: '100%', maxWidth: 480, alignSelf: 'center', paddingTop: 8, paddingHorizontal: grw(16) },
  subtitle: { marginTop: 4 },
}));
