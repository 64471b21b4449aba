/*
 * Draws the rows of a comparison, either as a pair of values or as two lists of options. Both
 * kinds hand their two halves to `Band`, which sets the attribute's name and unit above them and a
 * thin line between them. The texts and the matching of options come from the helpers in `rows`,
 * so the components decide only on layout and emphasis. Nothing here keeps state; the row passed
 * in decides what is drawn.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { AppText, createStyles, Row, useDirection, useLocalName } from '@/components/base';
import { API, COLORS, grw } from '@/data/constants';
import type { ComparisonFeature, ComparisonRow } from '@/data/types';
import { Picture } from '@/platform/picture';

import type { Side } from '../slots/carTexts';
import { isShared, unitOf, valueText } from './rows';

/** One attribute: values that differ stand out. */
export function AttributeRow({ row }: { row: ComparisonRow }) {
  const { isArabic } = useDirection();
  const first = valueText(row, 'First', isArabic);
  const second = valueText(row, 'Second', isArabic);
  // The finished texts are compared, unit and dash included. Two missing values are both '-' and
  // stay gray, while '400 Km' against '-' turns both sides bold.
  const look =
    first === second
      ? ({ weight: 'regular', color: COLORS.GRAY } as const)
      : ({ weight: 'bold', color: COLORS.BLACK } as const);
  return (
    <Band row={row}>
      <AppText size={14} {...look}>
        {first}
      </AppText>
      <AppText size={14} align="end" {...look}>
        {second}
      </AppText>
    </Band>
  );
}

/**
 * The two lists may differ in length, and centred halves would then begin at different heights,
 * hence `isTop`.
 */
export function OptionsRow({ row }: { row: ComparisonRow }) {
  return (
    <Band row={row} isTop>
      <Options side="First" row={row} />
      <Options side="Second" row={row} />
    </Band>
  );
}

type BandProps = {
  row: ComparisonRow;
  /** Both halves begin at the same height. */
  isTop?: boolean;
  /**
   * The tuple type demands exactly two children, because `Band` takes them apart by position: the
   * first car, then the second.
   */
  children: [ReactNode, ReactNode];
};

/** The attribute's name over both cars' halves. */
function Band({ row, isTop, children: [first, second] }: BandProps) {
  const styles = useStyles();
  // `top` has to come after `half`, as the later style wins and replaces its `justifyContent`.
  const half = [styles.half, isTop && styles.top];
  const { isArabic } = useDirection();
  const localName = useLocalName();
  // Undefined for an empty unit; the blank before the unit belongs to the nested text, so a name
  // without a unit gets no trailing space.
  const unit = unitOf(row, isArabic);
  return (
    <View>
      <View style={styles.heading}>
        <AppText size={13} weight="bold" color={COLORS.PRIMARY_DARK} align="center">
          {localName(row.AttributeAr, row.AttributeEn)}
          {unit && (
            <AppText size={12} color={COLORS.GRAY}>
              {` ${unit}`}
            </AppText>
          )}
        </AppText>
      </View>
      <Row align="stretch" style={styles.band}>
        <View style={half}>{first}</View>
        <View style={styles.line} />
        <View style={half}>{second}</View>
      </Row>
    </View>
  );
}

/** Those that the other car lacks stand out. */
function Options({ row, side }: { row: ComparisonRow; side: Side }) {
  // A missing list of this car draws nothing, while a missing list of the other car makes each
  // option here stand out. With A and B on one side and B on the other, A is highlighted and B is
  // plain on both sides.
  const own = row[`${side}CarOptions`] ?? [];
  const others = row[side === 'First' ? 'SecondCarOptions' : 'FirstCarOptions'];
  return (
    <Row wrap gap={6} justify={side === 'First' ? 'flex-start' : 'flex-end'}>
      {own.map((option, index) => (
        <Option key={index} option={option} isOwn={!isShared(option, others)} />
      ))}
    </Row>
  );
}

/**
 * The icon is a path that is appended to the API address; an option without one shows its name
 * alone.
 */
function Option({ option, isOwn }: { option: ComparisonFeature; isOwn: boolean }) {
  const styles = useStyles();
  const localName = useLocalName();
  return (
    <Row gap={4} style={[styles.option, isOwn && styles.own]}>
      {option.FeatureIcon && (
        <View style={styles.icon}>
          <Picture
            address={API.API_URL + option.FeatureIcon}
            fit="contain"
            priority="low"
            onLoad={ignore}
            onError={ignore}
          />
        </View>
      )}
      <AppText size={12} weight={isOwn ? 'bold' : 'regular'} style={styles.optionName}>
        {localName(option.FeatureArabicName, option.FeatureName)}
      </AppText>
    </Row>
  );
}

/**
 * An icon that loads or fails changes nothing in the row. One shared function also keeps the same
 * identity between renders.
 */
const ignore = () => {};

/**
 * `flex: 1` gives both halves equal width whatever they hold. An option can't grow wider than its
 * half, and its name shrinks within that limit so that a long one wraps beside the icon.
 */
const useStyles = createStyles(() => ({
  heading: {
    paddingVertical: grw(6),
    paddingHorizontal: grw(16),
    backgroundColor: COLORS.SMOKE_WHITE,
  },
  band: { paddingHorizontal: grw(16), minHeight: grw(44) },
  half: { flex: 1, justifyContent: 'center', paddingVertical: grw(10) },
  top: { justifyContent: 'flex-start' },
  line: { width: 1, marginHorizontal: grw(10), backgroundColor: COLORS.LINE },
  option: {
    maxWidth: '100%',
    minHeight: grw(28),
    paddingHorizontal: grw(8),
    borderRadius: grw(14),
    borderWidth: 1,
    borderColor: COLORS.LINE,
  },
  own: { borderColor: COLORS.PRIMARY_LIGHT, backgroundColor: COLORS.PRIMARY_LIGHT },
  optionName: { flexShrink: 1 },
  icon: { width: grw(20), height: grw(20) },
}));
