import { AppointmentCard } from '@/components/appointments/AppointmentCard';
import { Detail } from '@/components/appointments/Detail';
import { useLocalName, useStrings } from '@/components/base';

import type { BrevaneAppointment } from '../records';
import { appointmentLook } from './status';

type Props = { item: BrevaneAppointment; onEditPress: () => void; onDeletePress: () => void };

export function BrevaneAppointmentCard({ item, onEditPress, onDeletePress }: Props) {
  const strings = useStrings();
  const localName = useLocalName();
  const title = [
    localName(item.ArabicMakeName, item.EnglishMakeName),
    localName(item.ArabicModelName, item.EnglishModelName),
    item.ProductionYear && `(${item.ProductionYear})`,
  ];
  const phone = `${item.CustomerCountryCode ?? ''}${item.CustomerMobile ?? ''}`;
  return (
    <AppointmentCard
      logo={item.MakeImgUrl}
      title={title.filter(Boolean).join(' ')}
      note={item.Note}
      status={localName(item.AppointmentArabicStatus, item.AppointmentEnglishStatus)}
      look={appointmentLook(item.AppointmentStatusID)}
      onEdit={onEditPress}
      onCancel={onDeletePress}
    >
      <Detail label={strings.PLATE_NUMBER} value={item.PlateNumber} isNumber />
      <Detail label={strings.PHONE_NUMBER} value={phone} isNumber />
      <Detail
        label={strings.SERVICE_TYPE}
        value={localName(item.ServiceTypeNameArabic, item.ServiceTypeName)}
      />
      <Detail label={strings.APPOINTMENT_TIME} value={item.AppointmentTime} isNumber />
    </AppointmentCard>
  );
}
