import type { ReactNode } from 'react';
import { View } from 'react-native';

import { AppText, createStyles, useStrings, useLocalName } from '@/components/base';
import { COLORS, grw } from '@/data/constants';
import type { DamagedPart } from '@/data/types';

import { severityColor } from './severity';

/** What happened to one part, how badly, and what mends it. */
export function DamageRow({ part }: { part: DamagedPart }) {
  const styles = useStyles();
  const strings = useStrings();
  const localName = useLocalName();
  const line = (label: string, value: ReactNode) => (
    <AppText size={13} color={COLORS.GRAY}>
      {label}:{' '}
      <AppText size={13} weight="bold">
        {value}
      </AppText>
    </AppText>
  );
  return (
    <View style={styles.row} testID="damage-row">
      {line(strings.PART, localName(part.PartNameArabic, part.PartName))}
      {line(strings.AI_DAMAGE_TYPE, localName(part.ListOfDamagesArabic, part.ListOfDamages))}
      {line(strings.SEVERITY, <SeverityPercentText severityScore={part.DamageSeverityScore ?? 0} />)}
      {line(strings.SOLUTION, localName(part.LaborOperationAR, part.LaborOperation))}
    </View>
  );
}

function SeverityPercentText({ severityScore }: { severityScore: number }) {
  return (
    <AppText size={13} weight="bold" color={severityColor(severityScore)}>
      {` ${severityScore} % `}
    </AppText>
  );
}

const useStyles = createStyles((d) => ({
  row: {
    alignItems: d.alignStart,
    gap: grw(4),
    padding: 8,
    borderBottomWidth: 1,
    borderColor: '#bfbfbf',
  },
}));
