/*
 * Keeps the ID of the open section and draws the bar, the links to the neighbouring sections, the
 * heading and the body from it. The ID changes through the dropdown, the two links or the `turnTo`
 * handed to the summary. The body follows a deferred copy of the ID, so it is blank for a moment
 * after a change while the controls already show the new section. The summary is rendered by the
 * caller, other sections by `ReportSection`.
 */
import { useDeferredValue, useState, type ReactNode } from 'react';
import { Pressable, View } from 'react-native';

import { AppText, createStyles, Row, useDirection, useStrings } from '@/components/base';
import { ArrowIcon, Icon, InspectionBadgeIcon } from '@/components/icons';
import { FailedNotice } from '@/components/layout/FailedNotice';
import { Pulse } from '@/components/layout/Pulse';
import { COLORS, grw, INSPECTION_REPORT_DROPDOWN_ID as SECTION } from '@/data/constants';

import { ReportSection, type ReportSectionProps } from './ReportSection';
import { ReportSectionDropdown } from './ReportSectionDropdown';
import { sectionItem, sectionItems, type ReportSectionItem } from './sections';

/**
 * `id` is left out because the reader owns it as state.
 */
type ReportReaderProps = Omit<ReportSectionProps, 'id'> & {
  /** The section shown first. */
  opensOn?: number;
  isLoading?: boolean;
  /** Given when the report failed to load. */
  retry?: () => void;
  /** Called when another section is opened, so that the page scrolls to the top. */
  onTurn: () => void;
  /** Renders the first section; `turnTo` opens another. */
  summary: (turnTo: (item: ReportSectionItem) => void) => ReactNode;
};

/** Shows a report one section at a time. */
export function ReportReader(props: ReportReaderProps) {
  const { opensOn = SECTION.SUMMARY, isLoading, retry, onTurn, summary, ...report } = props;
  const styles = useStyles();
  const strings = useStrings();
  // `opensOn` counts for the first render only; changing the prop later doesn't turn to another
  // section.
  const [id, setID] = useState<number>(opensOn);
  // The bar and the links update at once on a tap; long sections render afterwards.
  const drawnID = useDeferredValue(id, 0);
  // The links below index this list by ID, so it must be sorted by ID, starting at 1 and without
  // gaps. For ID 5, `sections[3]` is section 4 and `sections[5]` is section 6. At either end the
  // index falls outside the list, and `TurnLink` receives undefined.
  const sections = sectionItems(strings);
  const shown = sectionItem(id, strings);
  // For the links and the summary, which also need the page to scroll up. The dropdown sets the ID
  // directly, without calling `onTurn`.
  const turnTo = (item: ReportSectionItem) => {
    setID(item.id);
    onTurn();
  };

  // A failed load goes before the loading state, and both before the section itself; the summary
  // is drawn regardless of either. The `key` on `ReportSection` remounts it for a new ID, so an
  // open dialog or other state doesn't carry over from one section to the next.
  return (
    <View>
      <Row justify="space-between" gap={8} style={styles.bar}>
        <ReportSectionDropdown sections={sections} selected={shown} onSelect={(item) => setID(item.id)} />
        <InspectionBadgeIcon height={grw(52)} inRedHeader />
      </Row>
      <Row justify="space-between" gap={12} style={styles.links}>
        <TurnLink to={sections[id - 2]} onPress={turnTo} />
        <TurnLink to={sections[id]} isForward onPress={turnTo} />
      </Row>
      {id !== SECTION.SUMMARY && (
        <View style={styles.heading}>
          <View style={styles.sign}>
            <Icon name={shown.icon} size={26} color={COLORS.PRIMARY} />
          </View>
          <AppText size={16} weight="extraBold" align="center" accessibilityRole="header">
            {shown.name}
          </AppText>
        </View>
      )}
      {drawnID === id &&
        (id === SECTION.SUMMARY ? (
          summary(turnTo)
        ) : (
          <View style={styles.body}>
            {retry ? (
              <FailedNotice onRetry={retry} />
            ) : isLoading ? (
              <Outlines />
            ) : (
              <ReportSection key={id} id={id} {...report} />
            )}
          </View>
        ))}
    </View>
  );
}

function Outlines() {
  const styles = useStyles();
  return (
    <Pulse style={styles.outlines}>
      {[0, 1, 2, 3, 4].map((place) => (
        <View key={place} style={styles.outline} />
      ))}
    </Pulse>
  );
}

type TurnLinkProps = {
  to?: ReportSectionItem;
  isForward?: boolean;
  onPress: (item: ReportSectionItem) => void;
};

function TurnLink({ to, isForward = false, onPress }: TurnLinkProps) {
  const styles = useStyles();
  const { isArabic } = useDirection();
  // An empty view still takes its place in the row, so `space-between` keeps the remaining link on
  // its own side.
  if (!to) return <View />;
  // The arrow has to flip with the language as well as with the direction. The comparison is true
  // for back in English and forward in Arabic, and false for the other two, so each pair shares
  // one arrow.
  const arrow = <ArrowIcon isArabic={isArabic === isForward} color={COLORS.RED} />;
  return (
    <Pressable
      onPress={() => onPress(to)}
      accessibilityRole="button"
      testID={isForward ? 'next-section' : 'previous-section'}
      style={({ pressed }) => [styles.link, pressed && { opacity: 0.6 }]}
    >
      {!isForward && arrow}
      <AppText size={13} weight="bold" color={COLORS.RED} style={styles.linkText}>
        {to.name}
      </AppText>
      {isForward && arrow}
    </Pressable>
  );
}

const useStyles = createStyles((d) => ({
  bar: { paddingHorizontal: grw(16), paddingVertical: grw(4), backgroundColor: COLORS.RED },
  links: { paddingHorizontal: grw(16), minHeight: grw(44) },
  link: {
    flexDirection: d.row,
    alignItems: 'center',
    flexShrink: 1,
    gap: grw(8),
    minHeight: grw(44),
  },
  linkText: { flexShrink: 1 },
  heading: { alignItems: 'center', gap: grw(6), paddingVertical: grw(8) },
  sign: { padding: grw(8), borderRadius: grw(12), backgroundColor: COLORS.PRIMARY_LIGHT },
  outlines: { gap: grw(8) },
  outline: { height: grw(48), borderRadius: grw(12), backgroundColor: COLORS.FIELD },
  body: { padding: grw(16) },
}));
