import { AppointmentCard } from '@/components/appointments/AppointmentCard';
import { Detail } from '@/components/appointments/Detail';
import { useLocalName, useStrings } from '@/components/base';
import { shownDay } from '@/components/pickers/calendar';
import { API } from '@/data/constants';
import type { InspectionAppointment } from '@/data/types';

import { statusLook } from './status';

type Props = {
  item: InspectionAppointment;
  onEdit: (item: InspectionAppointment) => void;
  onCancel: (item: InspectionAppointment) => void;
};

/** An inspection: the car, where and when. */
export function GradixAppointmentCard({ item, onEdit, onCancel }: Props) {
  const strings = useStrings();
  const localName = useLocalName();
  const { MakeName, ModelName, ProductionYear, MakeImageURL } = item;
  const title = [
    localName(item.MakeArabicName, MakeName),
    localName(item.ModelArabicName, ModelName),
    ProductionYear && `(${ProductionYear})`,
  ];
  const when = `${shownDay(item.AppointmentDate)} ${item.AppointmentTime ?? ''}`.trim();

  return (
    <AppointmentCard
      logo={MakeImageURL && API.GRADIX_BASE_URL + MakeImageURL}
      title={title.filter(Boolean).join(' ')}
      note={item.Comment}
      status={localName(item.StatusArabicName, item.StatusName)}
      look={statusLook(item.StatusID)}
      onEdit={() => onEdit(item)}
      onCancel={() => onCancel(item)}
    >
      <Detail label={strings.INSPECTION_TYPE} value={localName(item.PackageArabicName, item.PackageName)} />
      <Detail label={strings.PHONE_NUMBER} value={item.CustomerPhone} isNumber />
      <Detail label={strings.BRANCH} value={localName(item.BranchArabicName, item.BranchName)} />
      <Detail label={strings.APPOINTMENT_TIME} value={when} isNumber />
    </AppointmentCard>
  );
}
