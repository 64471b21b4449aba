/*
 * Draws the bar above a list of cars: a box that looks like a text field but is a button, a filter
 * button, and further buttons that the props switch on. A tap on the box sets isSearching, which
 * both requests the code of the search sheet and makes the sheet visible. The screen's onRefresh
 * goes along to the filters and also runs after a pick in the sheet, except on the home page. The
 * bell takes its count and the sign-in state from shared state, so the screen passes nothing but
 * hasBell.
 */
import { useState } from 'react';
import { Pressable, View } from 'react-native';

import { AppText, createStyles, Row, useDeferredCode, useDirection, useStrings } from '@/components/base';
import { openFilters } from '@/components/filters/openFilters';
import { BellIcon, FilterIcon } from '@/components/icons/barIcons';
import { Icon } from '@/components/icons/Icon';
import { COLORS, grw, STATIC_SCREEN_ID, type ScreenID } from '@/data/constants';
import { resetFilters } from '@/data/filters';
import { navigate } from '@/data/navigation';
import { askToSignIn, isSignedIn, useIsSignedIn } from '@/data/navigation/signInGate';
import { useAppSelector } from '@/data/store/hooks';

/**
 * The dynamic import keeps the sheet out of the code loaded with this bar. Defined outside the
 * component, the function stays the same one across renders.
 */
const loadSearch = () => import('./LiveSearchSheet');

type SearchHeaderBarProps = {
  screenID: ScreenID;
  /** Searches again; the Filters screen calls it too. */
  onRefresh?: () => void;
  /** A dot on the filter button. */
  isAlerted?: boolean;
  /** The switch between rows and cards. */
  hasViews?: boolean;
  /**
   * The view shown now, not the one that the button leads to: with true the button has the grid
   * icon and label.
   */
  isList?: boolean;
  onChangeView?: () => void;
  hasSortIcon?: boolean;
  hasBell?: boolean;
};

/** The way into the search, and the buttons that the screen asks for. */
export function SearchHeaderBar(props: SearchHeaderBarProps) {
  const { screenID, onRefresh, isList } = props;
  const styles = useStyles();
  const strings = useStrings();
  const { flip } = useDirection();
  const [isSearching, setSearching] = useState(false);
  // Empty until the code has arrived, so the sheet is rendered behind a check. Once there, it
  // stays mounted after closing and isVisible hides it.
  const search = useDeferredCode(loadSearch, isSearching);
  // The home page differs twice: its filters are reset before the filter screen opens, and a pick
  // in the search sheet does not call onRefresh.
  const isHome = screenID === STATIC_SCREEN_ID.HOMEPAGE;

  // The reset has to come before the opening, so that the filter screen does not start from an
  // earlier choice. Other screens keep what was chosen.
  function filter() {
    if (isHome) resetFilters(screenID);
    openFilters({ screenID, onRefresh });
  }

  // Opens the same filters at their sort part, and resets nothing, not even on the home page.
  const sort = () => openFilters({ screenID, onRefresh }, 'sort');

  return (
    <Row style={styles.bar}>
      <Pressable
        onPress={() => setSearching(true)}
        accessibilityRole="button"
        accessibilityLabel={strings.SEARCH}
        testID="search"
        style={({ pressed }) => [styles.box, pressed && styles.pressed]}
      >
        <Icon name="search" size={18} color={COLORS.GRAY} />
        <AppText size={props.hasViews ? 12 : 13} color={COLORS.GRAY} numberOfLines={1} style={styles.hint}>
          {strings.SEARCH_LIKE_RED_TOYOTA_CAMRY_2020}
        </AppText>
      </Pressable>
      <BarButton label={strings.FILTER} onPress={filter}>
        <View style={{ transform: flip }}>
          <FilterIcon isAlerted={props.isAlerted} />
        </View>
      </BarButton>
      {props.hasViews && (
        <BarButton label={isList ? strings.GRID_VIEW : strings.LIST_VIEW} onPress={props.onChangeView}>
          <Icon name={isList ? 'grid' : 'list'} size={22} color={COLORS.LIGHT_BLACK} />
        </BarButton>
      )}
      {props.hasSortIcon && (
        <BarButton label={strings.SORT_BY.trim()} onPress={sort}>
          <Icon name="sort" size={22} color={COLORS.LIGHT_BLACK} />
        </BarButton>
      )}
      {props.hasBell && <Bell />}
      {search && (
        <search.LiveSearchSheet
          isVisible={isSearching}
          onClose={() => setSearching(false)}
          screenID={screenID}
          onPicked={() => !isHome && onRefresh?.()}
        />
      )}
    </Row>
  );
}

/**
 * The bell button with the number of unread notifications. The badge needs a count above 0; an
 * undefined count becomes NaN in the comparison and shows no badge.
 */
function Bell() {
  const styles = useStyles();
  const strings = useStrings();
  const { flip } = useDirection();
  const isUser = useIsSignedIn();
  const unread = useAppSelector((state) => state.unreadCount.count);
  // Asks for the sign-in state at the moment of the tap instead of using the rendered value. A
  // guest is asked to sign in, and the request names the notifications page as the target.
  function open() {
    if (isSignedIn()) navigate('Notifications');
    else askToSignIn({ name: 'Notifications', screenID: STATIC_SCREEN_ID.NOTIFICATION });
  }
  return (
    <BarButton label={strings.NOTIFICATIONS} onPress={open}>
      <View style={{ transform: flip }}>
        <BellIcon isAlerted={isUser && unread !== 0} />
      </View>
      {Number(unread) > 0 && (
        <View style={styles.count}>
          <AppText size={12} weight="bold" color={COLORS.WHITE} align="center" numberOfLines={1}>
            {unread}
          </AppText>
        </View>
      )}
    </BarButton>
  );
}

/**
 * Without onPress the button is still drawn but does nothing, as happens when hasViews is set and
 * onChangeView is left out.
 */
type BarButtonProps = { label: string; onPress?: () => void; children: React.ReactNode };

const BarButton = ({ label, onPress, children }: BarButtonProps) => (
  <Pressable
    onPress={onPress}
    accessibilityRole="button"
    accessibilityLabel={label}
    style={({ pressed }) => [button, pressed && { opacity: 0.5 }]}
  >
    {children}
  </Pressable>
);
/**
 * The touch area is a fixed 44, not scaled by grw like the paddings. A 22 wide icon thus has (44 -
 * 22) / 2 = 11 free on each side, which is why the bar's padding at that end is smaller than at
 * the other. It does not depend on the direction and can live outside useStyles.
 */
const button = { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' } as const;

/**
 * Built per direction: the two side paddings of the bar swap in Arabic, and d.end picks the side
 * of the bell on which the count sits.
 */
const useStyles = createStyles((d) => ({
  bar: {
    paddingTop: grw(8),
    paddingBottom: grw(4),
    [d.isArabic ? 'paddingRight' : 'paddingLeft']: grw(16),
    // The last icon, not its touch area, ends where the cards end.
    [d.isArabic ? 'paddingLeft' : 'paddingRight']: grw(6),
    backgroundColor: COLORS.WHITE,
  },
  box: {
    flex: 1,
    flexDirection: d.row,
    alignItems: 'center',
    gap: grw(6),
    minHeight: 44,
    paddingHorizontal: grw(10),
    borderRadius: grw(12),
    backgroundColor: COLORS.FIELD,
  },
  pressed: { backgroundColor: COLORS.LINE_LIGHT },
  hint: { flex: 1 },
  count: {
    position: 'absolute',
    top: 3,
    [d.end]: 2,
    minWidth: grw(16),
    paddingHorizontal: grw(3),
    borderRadius: grw(8),
    backgroundColor: COLORS.RED,
  },
}));
