/*
 * Draws flat check lists for any filter that useChoices can serve. useRows turns the choices into
 * rows and puts "All" on top where it applies; ListSection shows them as they are, and
 * ScoreSection first adds names and drawings to the grades.
 */
import { useDirection, useStrings } from '@/components/base';
import { CheckList, type CheckRow } from '@/components/filters/CheckList';
import { AiInspectionIcon, Artwork, IMAGES } from '@/components/icons';
import { grw } from '@/data/constants';
import { useChoices } from '@/data/filters';

import type { SectionProps } from './types';

/** Any choices that can be ticked, under an "All" where the filter has one. */
export function ListSection({ name, screenID }: SectionProps) {
  return <CheckList rows={useRows({ name, screenID })} />;
}

function useRows({ name, screenID }: SectionProps): CheckRow[] {
  const strings = useStrings();
  const { choices, isAll, choose, chooseAll } = useChoices(name, screenID);
  const rows = choices.map((choice): CheckRow => ({
    key: choice.id,
    name: choice.name,
    isChecked: choice.isChosen,
    onPress: () => choose(choice.id),
  }));
  const all = { key: 'all', name: strings.ALL, isChecked: isAll, onPress: chooseAll! };
  // A single choice gets no "All", while two choices make three rows. Without chooseAll the
  // prepared row is dropped, so its missing onPress is never called.
  return chooseAll && rows.length > 1 ? [all, ...rows] : rows;
}

const GRADES = {
  '8': { name: 'EXCELLENT', english: 'EXCELLENT_EN', arabic: 'EXCELLENT_AR' },
  '9': { name: 'VERY_GOOD_CAR', english: 'VERY_GOOD_EN', arabic: 'VERY_GOOD_AR' },
  '10': { name: 'AVERAGE', english: 'AVERAGE_EN', arabic: 'AVERAGE_AR' },
} as const;

/** The grades of the inspection, each with its drawing. */
export function ScoreSection(props: SectionProps) {
  const strings = useStrings();
  const { isArabic } = useDirection();
  const rows = useRows(props).map((row) => {
    // The inspection is no grade, so it keeps its name and gets its own icon.
    if (row.key === 'ai') return { ...row, drawing: <AiInspectionIcon width={grw(30)} height={grw(30)} /> };
    // The "All" row and unknown grades find no entry here and pass through unchanged.
    const look = GRADES[row.key as keyof typeof GRADES];
    return look
      ? {
          ...row,
          name: strings[look.name],
          drawing: <Artwork name={IMAGES[isArabic ? look.arabic : look.english]} height={grw(30)} />,
        }
      : row;
  });
  return <CheckList rows={rows} />;
}
