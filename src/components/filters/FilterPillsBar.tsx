/*
 * Draws a strip that scrolls sideways: buttons for search and filters, switches that two kinds of
 * screen have, and a pill for each filter in force. The pills come from the filters' store by
 * screenID, and removing one writes to that store. The switches' state belongs to the screen,
 * which gets each tap through a callback. After pills have been removed the screen is asked to
 * refresh.
 */
import { ActivityIndicator, Pressable, View } from 'react-native';

import { AppText, createStyles, Row, useStrings } from '@/components/base';
import { CloseIcon } from '@/components/icons';
import { CheckBox } from '@/components/inputs/CheckBox';
import { SideStrip } from '@/components/layout/SideStrip';
import { COLORS, grw, STATIC_SCREEN_ID } from '@/data/constants';
import { removePill, resetFilters, usePills, type Pill } from '@/data/filters';

import { openFilters, type FiltersCaller } from './openFilters';
import { FilterPillIcon, SearchPillIcon } from './PillIcons';

/**
 * screenID and onRefresh come from FiltersCaller; the whole set of props is handed to openFilters
 * as the caller.
 */
export type FilterPillsBarProps = FiltersCaller & {
  onSearch?: () => void;
  /** One text button in place of the search and filter icons. */
  hidesIcons?: boolean;

  // Charging stations and road assistance.
  isOpenNow?: boolean;
  onOpenNow?: (isOpenNow: boolean) => void;
  /**
   * Used for charging stations only; road assistance has just the switch for what is open now.
   */
  isNearMe?: boolean;
  /** The position is being looked for; a tap on the switch gives up. */
  isLocating?: boolean;
  onNearMe?: (isNearMe: boolean) => void;

  /** Clears what the screen itself searches by, with all pills. */
  onClearAll?: () => void;
};

/** The strip above a list: search, filters, and the filters in force as pills that can be removed. */
export function FilterPillsBar(props: FilterPillsBarProps) {
  const { screenID, hidesIcons = false, isOpenNow, isNearMe } = props;
  const s = useStyles();
  const strings = useStrings();
  const pills = usePills(screenID);
  const isChargingList = screenID === STATIC_SCREEN_ID.CHARGING_STATIONS;

  // Dealerships and showrooms open the filters at their sort section; the other screens name no
  // section.
  const isDirectory =
    screenID === STATIC_SCREEN_ID.DEALERSHIP_SCREEN || screenID === STATIC_SCREEN_ID.SHOWROOM_SCREEN;
  const onFilterPress = () => openFilters(props, isDirectory ? 'sort' : undefined);

  // The order matters: the store and then the screen's own terms are cleared before the refresh,
  // which would otherwise load with the old ones. The button for this is drawn only while there is
  // at least one pill.
  function clearAll() {
    resetFilters(screenID);
    props.onClearAll?.();
    props.onRefresh?.();
  }
  // Refreshes only after the pill has left the store, for the same reason as in clearAll.
  function remove(pill: Pill) {
    removePill(pill);
    props.onRefresh?.();
  }

  return (
    <View style={s.bar}>
      <SideStrip contentContainerStyle={s.content}>
        {hidesIcons ? (
          <Pressable accessibilityRole="button" onPress={onFilterPress} style={s.touch}>
            <View style={s.pill}>
              <AppText size={12} weight="bold">
                {strings.FILTER}
              </AppText>
            </View>
          </Pressable>
        ) : (
          <>
            <Pressable
              accessibilityRole="button"
              accessibilityLabel={strings.SEARCH}
              onPress={props.onSearch}
              style={s.touch}
            >
              <SearchPillIcon />
            </Pressable>
            <Pressable
              accessibilityRole="button"
              accessibilityLabel={strings.FILTER}
              onPress={onFilterPress}
              style={s.touch}
            >
              <FilterPillIcon />
            </Pressable>
          </>
        )}
        {(isChargingList || screenID === STATIC_SCREEN_ID.ROAD_ASSISTANCE) && (
          <Switch text={strings.OPEN_NOW} isOn={isOpenNow} onChange={props.onOpenNow} />
        )}
        {isChargingList && (
          <Switch
            text={strings.NEAR_BY_ME}
            isOn={isNearMe}
            isBusy={props.isLocating}
            onChange={props.onNearMe}
          />
        )}
        {pills.length > 0 && (
          <Pressable accessibilityRole="button" onPress={clearAll} style={s.touch}>
            <View style={s.pill}>
              <AppText size={12} weight="bold" color={COLORS.RED} style={s.clearAll}>
                {strings.CLEAR_ALL}
              </AppText>
            </View>
          </Pressable>
        )}
        {pills.map((pill) => (
          <PillView key={pill.key} pill={pill} onRemove={() => remove(pill)} />
        ))}
      </SideStrip>
    </View>
  );
}

type SwitchProps = {
  text: string;
  isOn?: boolean;
  isBusy?: boolean;
  onChange?: (isOn: boolean) => void;
};

/**
 * Keeps no state: a tap reports the opposite of isOn, and the look changes once the parent passes
 * the new value. Without a value it is drawn as off. It still takes taps while busy, so what such
 * a tap means is up to the parent.
 */
function Switch({ text, isOn = false, isBusy = false, onChange }: SwitchProps) {
  const s = useStyles();
  return (
    <Pressable
      accessibilityRole="checkbox"
      accessibilityLabel={text}
      aria-checked={isOn}
      aria-busy={isBusy}
      onPress={() => onChange?.(!isOn)}
      style={s.touch}
    >
      <Row gap={6} style={s.pill}>
        {isBusy ? (
          <ActivityIndicator size={grw(16)} color={COLORS.PRIMARY} />
        ) : (
          <CheckBox isChecked={isOn} size={grw(16)} fillColor={COLORS.PRIMARY} />
        )}
        <AppText size={12} weight="bold">
          {text}
        </AppText>
      </Row>
    </Pressable>
  );
}

/**
 * The name isn't part of the button; the count and the cross are. Boolean(count) matters for a
 * count of 0: the bare number would be drawn outside a text, which React Native doesn't allow.
 */
function PillView({ pill: { name, count }, onRemove }: { pill: Pill; onRemove: () => void }) {
  const s = useStyles();
  const strings = useStrings();
  return (
    <View style={s.touch}>
      <Row style={[s.pill, s.removable]}>
        <AppText size={12} weight="bold" numberOfLines={1}>
          {name}
        </AppText>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={`${strings.REMOVE} ${name}`}
          onPress={onRemove}
          style={({ pressed }) => [s.remove, pressed && { opacity: 0.5 }]}
        >
          {Boolean(count) && (
            <AppText size={12} weight="bold">
              (
              <AppText size={12} weight="bold" color={COLORS.RED}>
                {count}
              </AppText>
              )
            </AppText>
          )}
          <CloseIcon style={s.cross} />
        </Pressable>
      </Row>
    </View>
  );
}

/**
 * Touch areas are larger than what is seen: a pill is at least 32 high inside a touch area of 48.
 * The remove button is 46 high, but its margins of -8 take 16 off, which leaves 30 and, with the
 * pill's two borders of 1, exactly those 32. So it doesn't stretch the pill. The pill's padding at
 * its end is 0 to let the button reach the edge, on the left in Arabic.
 */
const useStyles = createStyles((d) => ({
  bar: { backgroundColor: COLORS.BLUE_GRAY_LIGHT },
  content: { alignItems: 'center', paddingHorizontal: grw(12), gap: grw(4) },
  touch: { minWidth: 44, minHeight: 48, alignItems: 'center', justifyContent: 'center' },
  pill: {
    minHeight: 32,
    justifyContent: 'center',
    paddingHorizontal: grw(12),
    borderRadius: 16,
    borderWidth: 1,
    borderColor: COLORS.LINE,
    backgroundColor: COLORS.WHITE,
  },
  removable: { [d.isArabic ? 'paddingLeft' : 'paddingRight']: 0 },
  // As high as the bar and over the end of the name, to be hit with a thumb.
  remove: {
    flexDirection: d.row,
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: grw(8),
    height: 46,
    marginVertical: -8,
    minWidth: 44,
    paddingHorizontal: 12,
    [d.isArabic ? 'marginRight' : 'marginLeft']: -8,
  },
  cross: { width: grw(10), height: grw(10) },
  clearAll: { textDecorationLine: 'underline' },
}));
