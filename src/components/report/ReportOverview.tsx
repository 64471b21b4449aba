/*
 * Renders one pressable bar per entry of `bars`, with its icon, title and verdict. A tap either
 * hands the section to the surrounding report or opens the report at that section. The verdict
 * comes from `hasIssue`, except on the photo bar, which shows a count. No state is kept here: the
 * props pass through to the bars unchanged.
 */
import { Pressable, View } from 'react-native';

import { AppText, createStyles, Row, useIsArabic, useStrings } from '@/components/base';
import { Icon } from '@/components/icons';
import { DividerLine } from '@/components/layout/DividerLine';
import { COLORS, grw } from '@/data/constants';
import { arabicUnit } from '@/data/strings/arabicUnits';
import type { InspectionReport, PublicAd, ReportScore, SellerProfile } from '@/data/types';

import { bars, hasIssue, PHOTO_BAR, type Bar } from './bars';
import { openReport } from './openReport';
import { SectionPassedIcon } from './SectionPassedIcon';
import { sectionItem, type ReportSectionItem } from './sections';

type ReportOverviewProps = {
  gradixReport?: InspectionReport | null;
  reportScores: ReportScore[];
  ad?: PublicAd;
  seller?: SellerProfile;
  isTooNew?: boolean;
  /** The report is loading: there are no verdicts yet. */
  isLoading?: boolean;
  /** Inside a report that shows the section itself, through `onSelect`. */
  isInReport?: boolean;
  /**
   * Used just when `isInReport` is set; without it, a tap there does nothing.
   */
  onSelect?: (item: ReportSectionItem) => void;
};

/** The report's sections with a verdict on each. */
export function ReportOverview(props: ReportOverviewProps) {
  const styles = useStyles();
  const strings = useStrings();
  return (
    <View style={styles.overview}>
      <AppText size={16} weight="bold" color={COLORS.GRAY} accessibilityRole="header">
        {strings.OVERVIEW}
      </AppText>
      <DividerLine />
      {bars.map((bar) => (
        <ReportSectionBar key={bar.barID} {...props} bar={bar} />
      ))}
    </View>
  );
}

/**
 * What remains in `report` after the named props are taken out goes on to `openReport` as a whole,
 * so a new prop of the overview reaches that call too.
 */
function ReportSectionBar({ bar, onSelect, isLoading, ...report }: ReportOverviewProps & { bar: Bar }) {
  const styles = useStyles();
  const strings = useStrings();
  const item = sectionItem(bar.section, strings);
  // Inside a report the section is switched in place; elsewhere `openReport` gets the same item as
  // `selectedItem`, so both ways lead to the same section.
  const open = () =>
    report.isInReport ? onSelect?.(item) : openReport(report, { onNewReport: false, selectedItem: item });
  // The verdict is left out while the report is loading or too new. Without that check, the photo
  // bar would show a count of 0 for a report that hasn't arrived yet.
  return (
    <Pressable
      onPress={open}
      accessibilityRole="button"
      style={({ pressed }) => [styles.bar, pressed && styles.pressed]}
    >
      <View style={styles.sign}>
        <Icon name={item.icon} size={20} color={COLORS.PRIMARY} />
      </View>
      <AppText size={14} weight="bold" color={COLORS.PRIMARY_DARK} style={styles.title}>
        {strings[bar.title]}
      </AppText>
      {!report.isTooNew && !isLoading && <Verdict report={report.gradixReport} barID={bar.barID} />}
    </Pressable>
  );
}

function Verdict({ report, barID }: { report: ReportOverviewProps['gradixReport']; barID: number }) {
  const styles = useStyles();
  const strings = useStrings();
  const isArabic = useIsArabic();
  // Has to come before `hasIssue`, which returns undefined for the photo bar's ID of 0 and would
  // leave the bar without its count.
  if (barID === PHOTO_BAR) {
    const count = report?.ReportGallery?.length ?? 0;
    return (
      <AppText size={13} weight="bold" color={COLORS.GRAY}>
        {`${count} ${isArabic ? arabicUnit(count, 'photo') : strings.PHOTOS}`}
      </AppText>
    );
  }
  // Three outcomes: true shows the red warning, false the passed icon, and undefined nothing. The
  // history bar (8) and the records bar (9) lie outside the judged range of 1 to 7, so they end up
  // with the title alone.
  const isIssue = hasIssue(report, barID);
  if (isIssue === undefined) return null;
  if (!isIssue) return <SectionPassedIcon />;
  return (
    <Row gap={6}>
      <AppText size={13} weight="bold" color={COLORS.RED} style={styles.issue}>
        {strings.CHECK_REPORT}
      </AppText>
      <Icon name="warning" size={18} color={COLORS.RED} />
    </Row>
  );
}

const useStyles = createStyles((d) => ({
  overview: { gap: grw(8), padding: grw(16) },
  bar: {
    flexDirection: d.row,
    alignItems: 'center',
    gap: grw(12),
    minHeight: grw(56),
    paddingHorizontal: grw(12),
    borderWidth: 1,
    borderColor: COLORS.LINE,
    borderRadius: grw(12),
    backgroundColor: COLORS.WHITE,
  },
  pressed: { backgroundColor: COLORS.FIELD },
  sign: {
    alignItems: 'center',
    justifyContent: 'center',
    width: grw(36),
    height: grw(36),
    borderRadius: grw(10),
    backgroundColor: COLORS.PRIMARY_LIGHT,
  },
  title: { flex: 1 },
  issue: { textDecorationLine: 'underline' },
}));
