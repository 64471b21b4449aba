/*
 * Shows a logo, a heading and a row of round buttons that open the social network pages. The
 * buttons come from a fixed list, while their addresses come from the store's `meta.SocialLinks`,
 * looked up at the moment of a press.
 */
import { Pressable, View } from 'react-native';

import { AppText, createStyles, Row, useStrings } from '@/components/base';
import { Artwork } from '@/components/icons/Artwork';
import { COLORS, grw } from '@/data/constants';
import { useAppSelector } from '@/data/store/hooks';
import { openUrl } from '@/platform/openUrl';
import { Path, Svg } from '@/platform/svg';

/**
 * `link` is both the React key and the property read from `SocialLinks`; `as const` keeps it a
 * literal type, so that this lookup is type-checked. The drawings are outlines in a 24 by 24 box,
 * drawn with a stroke and no fill.
 */
const networks = [
  {
    label: 'Facebook',
    link: 'FacebookLink',
    drawing:
      'M14 21v-7.5h2.7l.5-3.3H14V8.3c0-1 .5-1.7 1.9-1.7h1.5V3.7C17 3.6 16 3.5 15 3.5c-2.6 0-4.3 1.6-4.3 4.4v2.3H7.8v3.3h2.9V21',
  },
  {
    label: 'Instagram',
    link: 'InstagramLink',
    drawing:
      'M8 3.5h8A4.5 4.5 0 0120.5 8v8a4.5 4.5 0 01-4.5 4.5H8A4.5 4.5 0 013.5 16V8A4.5 4.5 0 018 3.5zM12 16a4 4 0 100-8 4 4 0 000 8zM17 7h.1',
  },
  { label: 'X', link: 'TwitterLink', drawing: 'M4 4l12.5 16H20L7.5 4zM19.5 4l-6.7 7.2M4.5 20l6.7-7.2' },
] as const;

export function FollowUs() {
  const styles = useStyles();
  const strings = useStrings();
  const links = useAppSelector((state) => state.meta.SocialLinks);
  return (
    <View style={styles.block}>
      <Artwork name="TARV_LOGO" height={grw(32)} />
      <AppText size={14} weight="bold" color={COLORS.GRAY} align="center">
        {strings.FOLLOW_US}
      </AppText>
      <Row gap={12}>
        {networks.map(({ label, link, drawing }) => (
          <Pressable
            key={link}
            role="link"
            aria-label={label}
            style={({ pressed }) => [styles.network, pressed && { opacity: 0.6 }]}
            onPress={() => {
              // The links may not be in the store yet, or may lack this network. The button is
              // shown all the same, and a press then does nothing. A failure to open the address
              // is also silent.
              const address = links?.[link];
              if (address) void openUrl(address).catch(() => {});
            }}
          >
            <Svg width={grw(20)} height={grw(20)} viewBox="0 0 24 24" aria-hidden>
              <Path
                d={drawing}
                fill="none"
                stroke={COLORS.PRIMARY_DARK}
                strokeWidth={1.75}
                strokeLinecap="round"
                strokeLinejoin="round"
              />
            </Svg>
          </Pressable>
        ))}
      </Row>
    </View>
  );
}

/**
 * A button is never narrower than 44: if `grw(44)` gave 40, the width would still be 44.
 * `aspectRatio` makes the height follow, so only the width needs the limit.
 */
const useStyles = createStyles(() => ({
  block: { alignItems: 'center', gap: grw(12), paddingTop: grw(12) },
  network: {
    width: Math.max(44, grw(44)),
    aspectRatio: 1,
    borderRadius: grw(26),
    borderWidth: 1,
    borderColor: COLORS.LINE,
    alignItems: 'center',
    justifyContent: 'center',
  },
}));
