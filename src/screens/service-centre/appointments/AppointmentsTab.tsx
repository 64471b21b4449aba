/*
 * Fills the shared appointment list with this centre's cards, tying each card's edit and cancel
 * buttons to its own appointment before passing them to the parent.
 */
import { AppointmentList, type AppointmentListProps } from '@/components/appointments/AppointmentList';

import type { BrevaneAppointment } from '../records';
import { BrevaneAppointmentCard } from './BrevaneAppointmentCard';

export function AppointmentsTab({
  list,
  search,
  onEdit,
  onCancel,
}: AppointmentListProps<BrevaneAppointment>) {
  return (
    <AppointmentList
      list={list}
      search={search}
      renderCard={(item) => (
        <BrevaneAppointmentCard
          appointment={item}
          onEdit={() => onEdit(item)}
          onCancel={() => onCancel(item)}
        />
      )}
    />
  );
}
