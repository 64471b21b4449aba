/*
 * Shows a car's past visits as a numbered, paged table in which one row at a time opens to the
 * work done. `createHistory` wraps the server's pages as paged items, `usePagedItems` hands the
 * visits loaded so far to the component, and each visit is numbered by its position. That number
 * is at once the row's key, its first cell and the value by which the open row is known. Opening a
 * row mounts `VisitWork` for its visit.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { AppText, createStyles, Row, useStrings } from '@/components/base';
import { IconButton } from '@/components/buttons/IconButton';
import { OutlinePicture, Outlines } from '@/components/lists/Outlines';
import { createPagedItems } from '@/components/lists/pagedItems';
import { PagedList } from '@/components/lists/PagedList';
import { usePagedItems } from '@/components/lists/usePagedSearch';
import { loadHistory } from '@/data/api/services/serviceCentre';
import { COLORS, grw } from '@/data/constants';
import type { BrevaneVehicle, VehicleHistoryVisit } from '@/data/types/serviceCentre';
import { textOf } from '@/data/utils/values';

import { VisitWork } from './VisitWork';

/**
 * Only the paged items are told this size; `loadHistory` is called with the car and the page
 * alone.
 */
const PAGE_SIZE = 10;

const createHistory = (car: BrevaneVehicle) =>
  createPagedItems<VehicleHistoryVisit>({
    pageSize: PAGE_SIZE,
    // A failed request becomes undefined, which stays apart from an empty history: an answer
    // without a list or a count becomes no items and a total of 0.
    load: async (page) => {
      const answer = await loadHistory(car, page).catch(() => undefined);
      return answer && { items: answer.gethistoryData ?? [], total: answer.TotalCount ?? 0 };
    },
  });

type Props = {
  car: BrevaneVehicle;
  caption?: string;
  /** Writes a visit's day and mileage; they stand as the server writes them unless given. */
  write?: (visit: VehicleHistoryVisit) => [day: string, mileage: string];
};

/** The visits of a car to the service centre; one at a time shows what was done. */
export function VisitList({ car, caption, write }: Props) {
  const styles = useStyles();
  const strings = useStrings();
  // The initialiser runs once per mount, so the same history survives re-renders. It belongs to
  // the first `car`; showing another one takes a remount, for instance by a new key.
  const [search] = useState(() => createHistory(car));
  const history = usePagedItems(search);
  // The number of the open row, undefined when none is open. As there is a single value, opening
  // row 3 while row 1 is open closes row 1.
  const [expanded, expand] = useState<number>();
  const headings = [strings.SERVICE_DATE, strings.MILEAGE, strings.SERVICES];

  return (
    <PagedList
      isNarrow
      search={history}
      items={history.items.map((visit, index) => ({ visit, number: index + 1 }))}
      // Visits may share an id, or have none.
      keyOf={({ number }) => number}
      caption={caption}
      header={
        <Row style={styles.head}>
          <AppText size={12} weight="bold" align="center" style={styles.number}>
            #
          </AppText>
          {headings.map((heading) => (
            <AppText key={heading} size={12} weight="bold" align="center" style={styles.cell}>
              {heading}
            </AppText>
          ))}
        </Row>
      }
      renderCard={({ visit, number }) => {
        const isExpanded = number === expanded;
        // `write`, when given, supplies both texts. Without it the date keeps its first ten
        // characters, so `2024-03-05T00:00:00` shows as `2024-03-05`.
        const [day, mileage] = write?.(visit) ?? [textOf(visit.ServiceDate).slice(0, 10), visit.Mileage];
        return (
          <View style={[styles.visit, isExpanded && styles.expanded]}>
            <Row style={styles.row}>
              <AppText size={13} align="center" style={styles.number}>
                {number}
              </AppText>
              <AppText size={13} align="center" style={styles.cell}>
                {day}
              </AppText>
              <AppText size={13} align="center" style={styles.cell}>
                {mileage}
              </AppText>
              <View style={[styles.cell, styles.button]}>
                <IconButton
                  icon="wrench"
                  size={20}
                  color={isExpanded ? COLORS.GRAY : COLORS.RED}
                  label={`${strings.SERVICES} ${number}`}
                  aria-expanded={isExpanded}
                  onPress={() => expand(isExpanded ? undefined : number)}
                />
              </View>
            </Row>
            {isExpanded && <VisitWork car={car} visit={visit} />}
          </View>
        );
      }}
      outline={
        <Outlines count={8}>
          <OutlinePicture height={grw(48)} />
        </Outlines>
      }
    />
  );
}

/**
 * Header and rows share `number` and `cell`, which keeps the columns aligned: 10% and three times
 * 30% fill the width.
 */
const useStyles = createStyles(() => ({
  head: {
    marginHorizontal: grw(16),
    marginBottom: grw(8),
    minHeight: grw(40),
    borderRadius: grw(8),
    backgroundColor: COLORS.PRIMARY_LIGHT,
  },
  number: { width: '10%' },
  cell: { width: '30%' },
  visit: { borderWidth: 1, borderColor: COLORS.LINE, borderRadius: grw(8) },
  expanded: { backgroundColor: COLORS.SMOKE_WHITE },
  row: { minHeight: 48 },
  button: { alignItems: 'center' },
}));
