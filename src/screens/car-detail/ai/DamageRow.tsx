/*
 * Draws one entry of an AI damage report: four labelled lines beside a ring that fills with the
 * severity. The score is turned into a number once in DamageRow, and that number goes to both the
 * percentage text and the ring, so the two can't disagree. Their colours come from the same
 * thresholds, with separate shades for text and stroke.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { AppText, createStyles, Row, useStrings, useLocalName } from '@/components/base';
import { Icon } from '@/components/icons';
import { cardFrame } from '@/components/styles/cardFrame';
import { COLORS, grw } from '@/data/constants';
import type { DamagedPart } from '@/data/types';
import { Circle, Svg } from '@/platform/svg';

import { severityColor, severityTextColor } from './severity';

/** One damaged part: the damage, its severity and the repair. */
export function DamageRow({ part }: { part: DamagedPart }) {
  const styles = useStyles();
  const strings = useStrings();
  const localName = useLocalName();
  // The value is nested inside the label's text, so both wrap together as one paragraph. It may be
  // a node, which lets the severity line pass its own coloured text.
  const line = (label: string, value: ReactNode) => (
    <AppText size={13} color={COLORS.GRAY}>
      {label}:{' '}
      <AppText size={13} weight="bold">
        {value}
      </AppText>
    </AppText>
  );
  // A missing or non-numeric score becomes 0, which keeps NaN out of the text and the dash length.
  const severity = Number(part.DamageSeverityScore) || 0;
  return (
    <Row gap={12} style={styles.row} testID="damage-row">
      <View style={styles.lines}>
        {line(strings.PART, localName(part.PartNameArabic, part.PartName))}
        {line(strings.AI_DAMAGE_TYPE, localName(part.ListOfDamagesArabic, part.ListOfDamages))}
        {line(strings.SEVERITY, <SeverityPercentText severityScore={severity} />)}
        {line(strings.SOLUTION, localName(part.LaborOperationAR, part.LaborOperation))}
      </View>
      <SeverityRing severity={severity} />
    </Row>
  );
}

/**
 * The stroke reaches 25 + 2.5 = 27.5 from the centre, just inside the 56 wide view box. Changing r
 * or strokeWidth means checking that sum again.
 */
const RING = { cx: 28, cy: 28, r: 25, fill: 'none', strokeWidth: 5 };
const RING_LENGTH = 2 * Math.PI * RING.r;

/**
 * The coloured arc is one dash of the circle's circumference, about 157: a severity of 40 draws
 * 62.8 and leaves the rest as a gap. Dashes start at three o'clock, so the drawing is turned back
 * by 90 degrees to start at the top.
 */
function SeverityRing({ severity }: { severity: number }) {
  const styles = useStyles();
  return (
    <View style={styles.ring} aria-hidden>
      <Svg width={grw(56)} height={grw(56)} viewBox="0 0 56 56" style={styles.fromTop}>
        <Circle {...RING} stroke={COLORS.LINE} />
        <Circle
          {...RING}
          stroke={severityColor(severity)}
          strokeLinecap="round"
          strokeDasharray={`${(RING_LENGTH * severity) / 100} ${RING_LENGTH}`}
        />
      </Svg>
      <Icon name="wrench" size={20} color={COLORS.GRAY} />
    </View>
  );
}

function SeverityPercentText({ severityScore }: { severityScore: number }) {
  return (
    <AppText size={13} weight="bold" color={severityTextColor(severityScore)}>
      {` ${severityScore} % `}
    </AppText>
  );
}

const useStyles = createStyles(() => ({
  row: { ...cardFrame(), padding: grw(12) },
  lines: { flex: 1, gap: grw(4) },
  ring: { width: grw(56), height: grw(56), alignItems: 'center', justifyContent: 'center' },
  fromTop: { position: 'absolute', transform: [{ rotate: '-90deg' }] },
}));
