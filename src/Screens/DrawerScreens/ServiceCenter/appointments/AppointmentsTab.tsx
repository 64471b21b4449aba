/*
 * Joins a paged search of service centre appointments to the cards that show them. It keeps no
 * state of its own: the parent owns the search, and presses on a card go back to it with the whole
 * appointment.
 */
import { LoadingCards } from '@/components/appointments/LoadingCards';
import { useStrings } from '@/components/base';
import type { FoldingList } from '@/components/layout/FoldingPage';
import { ListNotice } from '@/components/lists/ListNotice';
import { PagedList } from '@/components/lists/PagedList';
import type { usePagedItems } from '@/components/lists/usePagedSearch';

import type { BrevaneAppointment } from '../records';
import { BrevaneAppointmentCard } from './BrevaneAppointmentCard';

type Props = {
  list: FoldingList;
  /**
   * The type follows the hook's result, but the hook itself is called by the parent.
   */
  search: ReturnType<typeof usePagedItems<BrevaneAppointment>>;
  /** To change it, or to book it again. */
  onEdit: (appointment: BrevaneAppointment) => void;
  /**
   * Only reports the press; the list changes once `search.items` does.
   */
  onCancel: (appointment: BrevaneAppointment) => void;
};

export function AppointmentsTab({ list, search, onEdit, onCancel }: Props) {
  const strings = useStrings();
  // `list` is spread first, so the props named after it win over any of the same name.
  return (
    <PagedList
      {...list}
      search={search}
      items={search.items}
      keyOf={({ AppointmentID }) => AppointmentID}
      renderCard={(item) => (
        <BrevaneAppointmentCard
          item={item}
          onEditPress={() => onEdit(item)}
          onDeletePress={() => onCancel(item)}
        />
      )}
      outline={<LoadingCards />}
      empty={<ListNotice icon="calendar" text={strings.RECORD_NOT_FOUND} />}
    />
  );
}
