/*
 * Gathers the layout, text, button and input styles that screens share, together with a few
 * helpers that depend on the language. `make` builds the measured styles, and `styleTable` calls
 * it on the first read and again on the first read after the window has changed. What is in
 * `fixed` is looked up first and never causes a rebuild. A style that is read once and kept, for
 * example in a module constant, therefore stays at its old measures. Styles have to be read by
 * name: spreading or listing `CommonStyle` yields only the fixed entries.
 */
import { Platform, StyleSheet, type ViewStyle } from 'react-native';

import { COLORS, FONTS, grh, grw, hp, pxh, pxw, wp } from '@/data/constants';

import { styleTable } from './styleTable';

/**
 * The same shadow as the `boxShadow` below, in the properties that iOS reads: 1 down, blurred by
 * 5, black at a tenth. Change both together.
 */
const iosShadow: ViewStyle = {
  shadowColor: '#000000',
  shadowOffset: { width: 0, height: 1 },
  shadowOpacity: 0.1,
  shadowRadius: 5,
};

/**
 * Picked once when the module loads, which is enough because no value in it follows the window.
 * Android derives its shadow from `elevation` and draws it for a view with a background, which
 * `btnContainer` sets itself. `default` serves the web. The object is used twice in `make`, as a
 * style of its own and spread at the top of `btnContainer`, where a later key of the same name
 * would win.
 */
const shadow: ViewStyle = Platform.select({
  ios: iosShadow,
  android: { elevation: 5 },
  default: { boxShadow: '0 1px 5px rgba(0,0,0,0.1)' },
});

/** The boxes and texts that screens merge their own styles over. */
const make = () =>
  StyleSheet.create({
    commonFlexRow: { flexDirection: 'row' },
    commonRowAndCenter: { flexDirection: 'row', alignItems: 'center' },
    commonRowSpaceBtw: { flexDirection: 'row', justifyContent: 'space-between' },
    commonRowSpaceBtwCenter: {
      flexDirection: 'row',
      justifyContent: 'space-between',
      alignItems: 'center',
    },
    commonSpaceBtwAndCenterAlign: { justifyContent: 'space-between', alignItems: 'center' },
    commonAlignCenter: { alignItems: 'center' },
    alignAndJustifyCenter: { alignItems: 'center', justifyContent: 'center' },
    RowAlignAndJustifyCenter: { flexDirection: 'row', justifyContent: 'center' },
    loaderStyle: { flex: 1, alignItems: 'center', justifyContent: 'center', alignSelf: 'center' },
    loaderStyleOne: { flex: 1, alignSelf: 'center' },
    commonParentView: {},
    commonMarginVertical: { marginVertical: hp(1) },
    safeAreaStyle: { flex: 1, backgroundColor: COLORS.WHITE, paddingVertical: hp(1) },
    commonFooterContainer: {
      flex: 1,
      justifyContent: 'flex-end',
      marginTop: hp(3),
      marginBottom: hp(2),
    },
    commonHomeSeparatorLine: {
      width: '100%',
      borderBottomWidth: pxw(1),
      borderColor: COLORS.LINE,
      marginTop: pxh(24),
      marginBottom: pxh(13),
    },
    shadow,
    btnContainer: {
      ...shadow,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: COLORS.WHITE,
      width: '100%',
    },
    buttonPlaceHolder: {
      fontFamily: FONTS.AlmaraiBold_700,
      fontSize: pxw(16),
      lineHeight: pxh(24),
    },
    customButtonStyle: {
      height: pxh(44),
      width: pxw(350),
      marginBottom: pxh(12),
      borderRadius: pxh(10),
    },
    loginButtonStyle: {
      height: pxh(44),
      width: pxw(350),
      marginBottom: pxh(12),
      borderRadius: pxh(10),
      alignItems: 'center',
      justifyContent: 'flex-start',
      alignSelf: 'center',
    },
    appointmentButtonText: {
      color: COLORS.WHITE,
      textAlign: 'center',
      fontSize: grw(14),
      fontFamily: FONTS.AlmaraiBold_700,
    },
    inputStyle: {
      height: pxh(44),
      width: '100%',
      marginBottom: pxh(24),
      borderColor: COLORS.BLACK,
      color: COLORS.WHITE,
      borderRadius: pxh(10),
      fontSize: grw(16),
      fontFamily: FONTS.AlmaraiRegular_400,
    },
    customTextInputStyle: {
      height: hp(5),
      borderColor: COLORS.BLACK,
      color: COLORS.WHITE,
      marginTop: hp(2),
      borderRadius: wp(1.5),
      paddingHorizontal: wp(3),
      fontSize: grw(16),
    },
    commonText: { fontFamily: FONTS.AlmaraiRegular_400, color: COLORS.GRAY, fontSize: grw(12) },
    commonErrorText: {
      fontFamily: FONTS.AlmaraiRegular_400,
      color: COLORS.RED,
      fontSize: grw(12),
    },
    screenTopMainText: { fontFamily: FONTS.AlmaraiBold_700, color: COLORS.GRAY, fontSize: grw(12) },
    screenTopMainSubText: {
      fontFamily: FONTS.AlmaraiRegular_400,
      color: COLORS.DISABLED,
      lineHeight: grh(20),
      fontSize: grw(12),
    },
    dutyText: {
      fontFamily: FONTS.AlmaraiRegular_400,
      color: COLORS.AI_COLOR_DARK,
      fontSize: pxw(10),
    },
    tarvLogoImg: { width: pxw(150), height: pxh(40.77), marginBottom: pxh(40) },
    SellPackagesTriangle: {
      position: 'absolute',
      width: 0,
      height: 0,
      borderTopWidth: pxw(122),
      borderTopColor: COLORS.AI_COLOR_LIGHT,
      borderRightWidth: pxw(173),
      borderRightColor: 'transparent',
    },
  });

/**
 * Only what needs no measure belongs here. A name that is also in `make` would hide the one there,
 * since this object is asked first.
 */
const fixed = {
  // The language comes as an argument because a change of language does not rebuild the table.
  // `true` gives 'row-reverse', which puts the first child on the right in a left-to-right layout;
  // `false`, `null` and a missing value all give 'row'.
  flexDirection: (isArabic?: boolean | null) =>
    ({ flexDirection: isArabic ? 'row-reverse' : 'row' }) as const,
  // Sets the edge explicitly for both languages instead of leaving it to the platform's default.
  // As above, a language that is not known yet counts as not Arabic.
  textAlignment: (isArabic?: boolean | null) => ({ textAlign: isArabic ? 'right' : 'left' }) as const,
  /** Touch area beyond small controls (`hitSlop`). */
  hitSlopStyle: { top: 20, right: 20, bottom: 20, left: 20 },
};

/** The measures follow the window: read it inside `createStyles` or while drawing. */
export const CommonStyle = styleTable(make, fixed);
