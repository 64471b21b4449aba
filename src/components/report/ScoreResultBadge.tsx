/*
 * Shows a row's result in one of two forms. A scored row of the records sheet becomes a coloured
 * pill with the name of the chosen option; other rows get the grade that `gradeOf` derives from
 * their value, or 'N/A' when there is none.
 */
import { View } from 'react-native';

import { AppText, createStyles, useDirection } from '@/components/base';
import { COLORS, grw } from '@/data/constants';

import { GradeMark } from './GradeMark';
import { gradeOf, SHEET, type SheetRow } from './sheets';

/**
 * Keyed by the exact English name; any other spelling gets the colours of `otherTitle`.
 */
const titleColors: Record<string, { ground: string; text: string } | undefined> = {
  Salvage: { ground: COLORS.YELLOW, text: COLORS.BLACK },
  Rebuilt: { ground: COLORS.RED, text: COLORS.WHITE },
};
const otherTitle = { ground: COLORS.PARROT, text: COLORS.WHITE };

/** The result of one line of a sheet; the server sends it as text. */
export function ScoreResultBadge({ row }: { row: SheetRow }) {
  const styles = useStyles();
  const { isArabic } = useDirection();
  if (row.SheetID === SHEET.records && 'ScoreID' in row) {
    const { ScoreOptionNameEng, ScoreOptionNameAr } = row;
    // Uses `||` so that an empty name is skipped like a missing one: an Arabic reader gets the
    // English name if there is no Arabic one, then 'N/A'.
    const name = (isArabic ? ScoreOptionNameAr : ScoreOptionNameEng) || ScoreOptionNameEng || 'N/A';
    // Looks up the English name in both languages, so the colour doesn't depend on the reader's
    // language.
    const { ground, text } = titleColors[ScoreOptionNameEng ?? ''] ?? otherTitle;
    return (
      <View style={[styles.title, { backgroundColor: ground }]}>
        <AppText size={12} weight="bold" align="center" color={text}>
          {name}
        </AppText>
      </View>
    );
  }
  const grade = gradeOf(row.Value);
  if (grade) return <GradeMark grade={grade} />;
  return (
    <AppText size={12} weight="bold" color={COLORS.GRAY}>
      {'N/A'}
    </AppText>
  );
}

const useStyles = createStyles(() => ({
  title: { paddingVertical: grw(3), paddingHorizontal: grw(14), borderRadius: grw(14) },
}));
