/*
 * Joins a paged search of inspection appointments to the cards that show them. The parent owns the
 * search and both actions; nothing is stored or changed here.
 */
import { LoadingCards } from '@/components/appointments/LoadingCards';
import { useStrings } from '@/components/base';
import type { FoldingList } from '@/components/layout/FoldingPage';
import { ListNotice } from '@/components/lists/ListNotice';
import { PagedList } from '@/components/lists/PagedList';
import type { usePagedItems } from '@/components/lists/usePagedSearch';
import type { InspectionAppointment } from '@/data/types';

import { GradixAppointmentCard } from './GradixAppointmentCard';

type Props = {
  list: FoldingList;
  /**
   * The type follows the hook's result, while the parent makes the call and passes on what it
   * returns.
   */
  search: ReturnType<typeof usePagedItems<InspectionAppointment>>;
  /** To change it, or to book it again. */
  onEdit: (appointment: InspectionAppointment) => void;
  /**
   * Handed to the card as it is; the card calls it with its own item.
   */
  onCancel: (appointment: InspectionAppointment) => void;
};

export function GradixAppointmentsList({ list, search, onEdit, onCancel }: Props) {
  const strings = useStrings();
  // `AppointmentID` is the key of a row, so it has to be unique across all loaded pages. Props
  // after the spread of `list` override its own.
  return (
    <PagedList
      {...list}
      search={search}
      items={search.items}
      keyOf={({ AppointmentID }) => AppointmentID}
      renderCard={(appointment) => (
        <GradixAppointmentCard item={appointment} onEdit={onEdit} onCancel={onCancel} />
      )}
      outline={<LoadingCards />}
      empty={<ListNotice icon="calendar" text={strings.RECORD_NOT_FOUND} />}
    />
  );
}
