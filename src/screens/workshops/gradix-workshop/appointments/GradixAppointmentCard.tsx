/*
 * Fills the shared appointment card with the details of one inspection. Names are picked by the
 * app's language, while `statusLook` turns the status id into the colour and the permitted
 * actions. Presses hand the whole appointment back to the parent, which does the editing or
 * cancelling.
 */
import { AppointmentCard } from '@/components/appointments/AppointmentCard';
import { Detail } from '@/components/appointments/Detail';
import { useLocalName, useStrings } from '@/components/base';
import { shownDay } from '@/components/pickers/calendar';
import { API } from '@/data/constants';
import type { InspectionAppointment } from '@/data/types';

import { statusLook } from './status';

type Props = {
  appointment: InspectionAppointment;
  onEdit: (appointment: InspectionAppointment) => void;
  onCancel: (appointment: InspectionAppointment) => void;
};

/** An inspection: the car, where and when. */
export function GradixAppointmentCard({ appointment, onEdit, onCancel }: Props) {
  const strings = useStrings();
  const localName = useLocalName();
  const { MakeName, ModelName, ProductionYear, MakeImageURL } = appointment;
  // Empty parts are filtered out before joining, so a missing model gives "Make (2020)" without a
  // double space, and a missing year leaves no empty brackets.
  const title = [
    localName(appointment.MakeArabicName, MakeName),
    localName(appointment.ModelArabicName, ModelName),
    ProductionYear && `(${ProductionYear})`,
  ];
  // Trimming removes the space that is left over when there is no time.
  const when = `${shownDay(appointment.AppointmentDate)} ${appointment.AppointmentTime ?? ''}`.trim();

  // The base address is added only to an existing image path; otherwise the logo stays empty
  // instead of pointing at the bare address.
  return (
    <AppointmentCard
      logo={MakeImageURL && API.GRADIX_BASE_URL + MakeImageURL}
      title={title.filter(Boolean).join(' ')}
      note={appointment.Comment}
      status={localName(appointment.StatusArabicName, appointment.StatusName)}
      look={statusLook(appointment.StatusID)}
      onEdit={() => onEdit(appointment)}
      onCancel={() => onCancel(appointment)}
    >
      <Detail
        label={strings.INSPECTION_TYPE}
        value={localName(appointment.PackageArabicName, appointment.PackageName)}
      />
      <Detail label={strings.PHONE_NUMBER} value={appointment.CustomerPhone} isNumber />
      <Detail
        label={strings.BRANCH}
        value={localName(appointment.BranchArabicName, appointment.BranchName)}
      />
      <Detail label={strings.APPOINTMENT_TIME} value={when} isNumber />
    </AppointmentCard>
  );
}
