/*
 * Joins the shared appointment list to the inspection card: paging and layout stay with
 * `AppointmentList`, while edit and cancel presses pass from each card straight to the parent.
 */
import { AppointmentList, type AppointmentListProps } from '@/components/appointments/AppointmentList';
import type { InspectionAppointment } from '@/data/types';

import { GradixAppointmentCard } from './GradixAppointmentCard';

export function GradixAppointmentsList({
  list,
  search,
  onEdit,
  onCancel,
}: AppointmentListProps<InspectionAppointment>) {
  return (
    <AppointmentList
      list={list}
      search={search}
      renderCard={(item) => <GradixAppointmentCard appointment={item} onEdit={onEdit} onCancel={onCancel} />}
    />
  );
}
