/*
 * Turns an appointment record into the shared card, with names in the user's language. The status
 * id alone decides colour and allowed actions through appointmentLook: 2 can be changed, 5 booked
 * again, and an id without an entry, such as 1, is locked.
 */
import { AppointmentCard } from '@/components/appointments/AppointmentCard';
import { Detail } from '@/components/appointments/Detail';
import { useLocalName, useStrings } from '@/components/base';

import type { BrevaneAppointment } from '../records';
import { appointmentLook } from './status';

type Props = { appointment: BrevaneAppointment; onEdit: () => void; onCancel: () => void };

export function BrevaneAppointmentCard({ appointment, onEdit, onCancel }: Props) {
  const strings = useStrings();
  const localName = useLocalName();
  // Missing parts are dropped before joining, so no stray spaces or empty brackets appear: without
  // a make, model "C 200" and year 2020 give "C 200 (2020)".
  const title = [
    localName(appointment.ArabicMakeName, appointment.EnglishMakeName),
    localName(appointment.ArabicModelName, appointment.EnglishModelName),
    appointment.ProductionYear && `(${appointment.ProductionYear})`,
  ];
  // Each half falls back to an empty string; otherwise the template would print the word
  // "undefined".
  const phone = `${appointment.CustomerCountryCode ?? ''}${appointment.CustomerMobile ?? ''}`;
  return (
    <AppointmentCard
      logo={appointment.MakeImgUrl}
      title={title.filter(Boolean).join(' ')}
      note={appointment.Note}
      status={localName(appointment.AppointmentArabicStatus, appointment.AppointmentEnglishStatus)}
      look={appointmentLook(appointment.AppointmentStatusID)}
      onEdit={onEdit}
      onCancel={onCancel}
    >
      <Detail label={strings.PLATE_NUMBER} value={appointment.PlateNumber} isNumber />
      <Detail label={strings.PHONE_NUMBER} value={phone} isNumber />
      <Detail
        label={strings.SERVICE_TYPE}
        value={localName(appointment.ServiceTypeNameArabic, appointment.ServiceTypeName)}
      />
      <Detail label={strings.APPOINTMENT_TIME} value={appointment.AppointmentTime} isNumber />
    </AppointmentCard>
  );
}
