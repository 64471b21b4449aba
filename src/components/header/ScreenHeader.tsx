import { Pressable, View } from 'react-native';

import { AppText, createStyles, Row, useDirection, useStrings } from '@/components/base';
import { IconButton } from '@/components/buttons/IconButton';
import { CartIcon, ChevronLeftIcon, ChevronRightIcon, CloseIcon } from '@/components/icons';
import type { Refreshing } from '@/components/layout/RefreshButton';
import { useSafeArea } from '@/components/layout/useSafeArea';
import { API, COLORS, grh, grw, STATIC_SCREEN_ID, type ScreenID } from '@/data/constants';
import { goBack, navigate } from '@/data/navigation';
import { useAppSelector } from '@/data/store/hooks';
import { shareLink } from '@/data/utils/share';

export type ScreenHeaderProps = {
  title?: string;
  /** Draws the back control. */
  isArrow?: boolean;
  /** Selects what back does. */
  screenID?: ScreenID;
  /** Caption beside the back control. */
  backText?: string;
  /** A cross in place of the chevron. */
  isCross?: boolean | number;
  hasCart?: boolean;
  hasShare?: boolean;
  /** The page that the share icon shares, relative to the web site. */
  baseURL?: string;
  /** The sentence before the shared link. */
  description?: string;
  /** Whether the shared link says the language. */
  isLanguageAdded?: boolean;
  /** In browsers: reloads the page's content. */
  refresh?: Refreshing;
};

/** The top bar of a screen; `Screen` draws it and knows what back does. */
export function ScreenHeader(props: ScreenHeaderProps) {
  const { title, isArrow, screenID, hasShare, refresh } = props;
  const styles = useStyles();
  const { isArabic } = useDirection();
  const strings = useStrings();
  const { top } = useSafeArea();

  const icons = [refresh, props.hasCart, hasShare].filter(Boolean).length;
  // Both sides start from the same width and grow alike, which centres the title.
  const side = [styles.side, icons > 1 && styles.two];
  const share = () =>
    void shareLink(
      `${props.description ?? ''}\n${API.UI_URL}`,
      props.baseURL ?? '',
      props.isLanguageAdded ?? true,
    );
  return (
    <View
      style={[
        styles.bar,
        { marginTop: Math.max(top, grh(8)), flexDirection: isArabic ? 'row-reverse' : 'row' },
      ]}
    >
      <View style={[side, isArabic && styles.right]}>
        {isArrow && <BackControl {...props} isArabic={isArabic} />}
      </View>
      <AppText
        size={16}
        weight="extraBold"
        align="center"
        numberOfLines={1}
        accessibilityRole="header"
        style={styles.title}
      >
        {title}
      </AppText>
      <View style={[side, styles.end, { flexDirection: isArabic ? 'row-reverse' : 'row' }]}>
        {screenID === STATIC_SCREEN_ID.FINANCING && (
          <AppText
            size={12}
            weight="bold"
            color={COLORS.PRIMARY}
            accessibilityRole="link"
            onPress={() => navigate('FinanceCalculator')}
          >
            {strings.TARV_CALCULATOR}
          </AppText>
        )}
        {refresh && (
          <IconButton
            icon="refresh"
            size={20}
            label={strings.REFRESH}
            onPress={refresh.onRefresh}
            disabled={refresh.refreshing}
          />
        )}
        {props.hasCart && <Cart />}
        {hasShare && <IconButton icon="share" size={20} label={strings.SHARE} onPress={share} />}
      </View>
    </View>
  );
}

function BackControl(props: ScreenHeaderProps & { isArabic: boolean }) {
  const { isCross, backText, isArabic } = props;
  const styles = useStyles();
  const strings = useStrings();
  const Chevron = isArabic ? ChevronRightIcon : ChevronLeftIcon;
  return (
    <Pressable
      onPress={goBack}
      accessibilityRole="button"
      accessibilityLabel={backText ?? (Number(isCross) === 1 ? strings.CLOSE : strings.BACK)}
      testID="header-back"
      // In browsers the previous screen is rendered as soon as this is touched.
      {...{ dataSet: { leaves: 'screen' } }}
      style={({ pressed }) => [styles.back, pressed && { opacity: 0.6 }]}
    >
      <Row gap={6}>
        {Number(isCross) === 1 ? (
          <CloseIcon color={COLORS.BLACK} style={styles.backIcon} />
        ) : (
          <Chevron style={styles.backIcon} />
        )}
        {!!backText && (
          <AppText size={14} weight="bold">
            {backText}
          </AppText>
        )}
      </Row>
    </Pressable>
  );
}

function Cart() {
  const styles = useStyles();
  const strings = useStrings();
  const rows = useAppSelector((state) => state.cart.cartItems?.length ?? 0);
  if (!rows) return null;
  return (
    <Pressable
      onPress={() => navigate('CartListing')}
      accessibilityRole="button"
      accessibilityLabel={`${strings.VIEW_CART}, ${rows}`}
      style={styles.cart}
    >
      <CartIcon width={grw(18)} height={grh(20)} />
      <View style={styles.badge}>
        <AppText size={12} weight="bold" color={COLORS.WHITE} align="center" style={styles.count}>
          {rows}
        </AppText>
      </View>
    </Pressable>
  );
}

/** Pads an icon to a full touch area. A `hitSlop` would take taps from the controls below the bar. */
const roomAround = (icon: number, wanted: number) => Math.max(grw(wanted), 22 - grw(icon / 2));

const useStyles = createStyles(() => ({
  bar: {
    // The touch areas overlap the page below.
    zIndex: 1,
    minHeight: grh(36),
    gap: grw(12),
    paddingHorizontal: grw(16),
    alignItems: 'center',
  },
  side: { flexGrow: 1, flexBasis: 0, minWidth: grw(20), alignItems: 'flex-start' },
  right: { alignItems: 'flex-end' },
  end: { alignItems: 'center', justifyContent: 'flex-end', gap: grw(16) },
  two: { minWidth: grw(56) },
  title: { flexShrink: 1 },
  back: { padding: roomAround(15, 15), margin: -roomAround(15, 15) },
  backIcon: { width: grw(15), height: grw(15) },
  cart: { padding: roomAround(18, 12), margin: -roomAround(18, 12) },
  count: { lineHeight: 17 },
  badge: {
    position: 'absolute',
    top: grw(4),
    right: grw(2),
    minWidth: 18,
    height: 18,
    borderRadius: 9,
    justifyContent: 'center',
    backgroundColor: COLORS.PRIMARY,
  },
}));
