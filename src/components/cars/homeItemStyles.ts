import { StyleSheet } from 'react-native';

import { styleTable } from '@/components/styles/styleTable';
import { COLORS, FONTS, grw, hp, pxh, pxw, wp } from '@/data/constants';

/** Frames and headings that the home tab, the cards and the sell tab share. */
export const HomeItemStyles = styleTable(() =>
  StyleSheet.create({
    parentView: {
      alignSelf: 'center',
      margin: pxw(6),
      borderWidth: pxw(1.2),
      borderColor: COLORS.LINE,
      borderRadius: pxw(12),
      backgroundColor: COLORS.WHITE,
    },
    flatListTitle: {
      marginHorizontal: wp(2),
      marginVertical: hp(0.5),
      fontFamily: FONTS.AlmaraiBold_700,
      fontSize: pxw(16),
      color: COLORS.BLACK,
    },
    seeAllText: { fontFamily: FONTS.AlmaraiRegular_400, fontSize: pxw(14), color: COLORS.PRIMARY },
    listCardView: { marginVertical: hp(1) },
    mainIconContainer: {
      paddingTop: pxh(16),
      paddingBottom: hp(1),
      borderBottomLeftRadius: pxw(32),
      borderBottomRightRadius: pxw(32),
      backgroundColor: COLORS.SKY_BLUE,
    },
    homeIconsSquareContainer: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: pxw(16),
    },
    homeIconsHeading: { fontFamily: FONTS.AlmaraiBold_700, fontSize: pxw(18), color: COLORS.WHITE },
    homeIconsSubHeading: {
      fontFamily: FONTS.AlmaraiRegular_400,
      fontSize: pxw(10),
      color: COLORS.PRIMARY,
    },
    homeMiniQuickIconsContainer: {
      width: '23%',
      alignItems: 'center',
      justifyContent: 'center',
      padding: pxw(6),
      borderRadius: pxw(16),
    },
    commonMarginVertical: { marginTop: pxh(32), marginBottom: pxh(16) },
    subHeadingText: { fontFamily: FONTS.AlmaraiBold_700, fontSize: grw(14), color: COLORS.GRAY },
  }),
);
