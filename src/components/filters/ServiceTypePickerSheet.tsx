import { useStrings } from '@/components/base';
import { OptionSheet } from '@/components/pickers/OptionSheet';

import { ServiceTypeList, type ServiceTypeListProps } from './ServiceTypeList';

type ServiceTypePickerSheetProps = ServiceTypeListProps & { onCross: () => void };

/** The service types in a sheet that is open while it is mounted. */
export function ServiceTypePickerSheet(props: ServiceTypePickerSheetProps) {
  return (
    <OptionSheet isVisible onClose={props.onCross} title={useStrings().SERVICE_TYPE}>
      <ServiceTypeList {...props} />
    </OptionSheet>
  );
}
