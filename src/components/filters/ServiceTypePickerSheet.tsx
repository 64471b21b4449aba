import { useStrings } from '@/components/base';
import { OptionSheet } from '@/components/pickers/OptionSheet';

import { ServiceTypeList, type ServiceTypeListProps } from './ServiceTypeList';

/** The service types in a sheet that is open while it is mounted. */
export const ServiceTypePickerSheet = (props: ServiceTypeListProps & { onDone: () => void }) => (
  <OptionSheet isVisible onClose={props.onDone} title={useStrings().SERVICE_TYPE}>
    <ServiceTypeList {...props} />
  </OptionSheet>
);
