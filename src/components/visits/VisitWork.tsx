/*
 * Asks for the work of one visit and shows it under two tabs, parts and tasks, each with its
 * count. An indicator stands in while the request runs; a failure raises a toast, and without an
 * answer both counts are 0.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';

import { AppText, createStyles, Row, useLocalName, useStrings } from '@/components/base';
import { LoadingIndicator } from '@/components/dialogs/LoadingIndicator';
import { Segments } from '@/components/inputs/Segments';
import { loadVisit } from '@/data/api/services/serviceCentre';
import { useAnswerFor } from '@/data/api/useAnswerFor';
import { COLORS, grw } from '@/data/constants';
import { showToast } from '@/data/toast';
import type { BrevaneVehicle, VehicleHistoryVisit } from '@/data/types/serviceCentre';

/** The parts fitted and the tasks done at a visit; remounted for each visit. */
export function VisitWork({ car, visit }: { car: BrevaneVehicle; visit: VehicleHistoryVisit }) {
  const styles = useStyles();
  const strings = useStrings();
  const localName = useLocalName();
  const [tab, setTab] = useState<'parts' | 'tasks'>('parts');
  // The key is the same word for each visit, so a new `visit` prop alone does not change it.
  // Opening a row in the list mounts this component anew.
  const { answer, isLoading, hasFailed } = useAnswerFor('visit', () => loadVisit(car, visit));
  const { PartHistory: parts = [], RepairsHistory: tasks = [] } = answer ?? {};

  // As an effect event this reads the current `hasFailed` and text without making the text a
  // dependency, so a change of language does not repeat the toast.
  const tell = useEffectEvent(() => {
    if (hasFailed) showToast(strings.SOMETHING_WENT_WRONG);
  });
  useEffect(() => tell(), [hasFailed]);

  // Stands below the hooks, which must run in the same order at each render.
  if (isLoading) return <LoadingIndicator size="large" />;
  // Positions serve as keys in both lists. The task at index 0 is numbered `1.`, or `.1` between
  // direction isolates in the Arabic form, so that the text around it does not reorder the dot.
  return (
    <View style={styles.work}>
      <Segments
        label={strings.SERVICES}
        isWide
        value={tab}
        onChange={setTab}
        options={[
          { value: 'parts', text: `${strings.PARTS} (${parts.length})` },
          { value: 'tasks', text: `${strings.TASKS} (${tasks.length})` },
        ]}
      />
      {tab === 'parts' ? (
        <Row wrap gap={6}>
          {parts.map(({ PartNameArabic, PartNameEnglish }, index) => (
            <AppText key={index} size={12} style={styles.part}>
              {localName(PartNameArabic, PartNameEnglish)}
            </AppText>
          ))}
        </Row>
      ) : (
        tasks.map(({ LaborDescriptionEng }, index) => (
          <Row key={index} gap={6} align="flex-start">
            <AppText size={12} weight="bold">
              {localName(`\u2066.${index + 1}\u2069`, `${index + 1}.`)}
            </AppText>
            <AppText size={12} style={styles.task}>
              {LaborDescriptionEng}
            </AppText>
          </Row>
        ))
      )}
    </View>
  );
}

/**
 * `flex: 1` gives a task's description the width left beside its number, so a long one wraps
 * there.
 */
const useStyles = createStyles(() => ({
  work: { gap: grw(6), paddingHorizontal: grw(12), paddingBottom: grw(12) },
  part: {
    paddingHorizontal: grw(10),
    paddingVertical: grw(4),
    borderRadius: grw(12),
    backgroundColor: COLORS.PRIMARY_LIGHT,
  },
  task: { flex: 1 },
}));
