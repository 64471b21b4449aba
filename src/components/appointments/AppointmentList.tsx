/*
 * Fills a paged list with appointments of whatever type the caller has, as long as each carries an
 * `AppointmentID`. The search supplies the items, the caller draws each card, and this component
 * adds the skeleton and the notice for an empty result.
 */
import type { ReactElement } from 'react';

import { useStrings } from '@/components/base';
import type { FoldingList } from '@/components/layout/FoldingPage';
import { ListNotice } from '@/components/lists/ListNotice';
import { PagedList } from '@/components/lists/PagedList';
import type { usePagedItems } from '@/components/lists/usePagedSearch';

import { LoadingCards } from './LoadingCards';

type Props<Appointment> = {
  list: FoldingList;
  search: ReturnType<typeof usePagedItems<Appointment>>;
  renderCard: (appointment: Appointment) => ReactElement;
};

/**
 * The same props with `renderCard` replaced by the two callbacks that a card's buttons need.
 */
export type AppointmentListProps<Appointment> = Omit<Props<Appointment>, 'renderCard'> & {
  /** To change it, or to book it again. */
  onEdit: (appointment: Appointment) => void;
  onCancel: (appointment: Appointment) => void;
};

/** The user's appointments on the page of a workshop. */
export function AppointmentList<Appointment extends { AppointmentID: number }>({
  list,
  search,
  renderCard,
}: Props<Appointment>) {
  const strings = useStrings();
  // `list` is spread first, so the props named after it win over equal names in it.
  return (
    <PagedList
      {...list}
      search={search}
      items={search.items}
      keyOf={({ AppointmentID }) => AppointmentID}
      renderCard={renderCard}
      outline={<LoadingCards />}
      empty={<ListNotice icon="calendar" text={strings.RECORD_NOT_FOUND} />}
    />
  );
}
