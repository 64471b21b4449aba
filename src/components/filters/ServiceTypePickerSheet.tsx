import { ServiceTypeList, type ServiceTypeListProps } from './ServiceTypeList';

export type ServiceTypePickerSheetProps = ServiceTypeListProps & { onCross: () => void };

/** The service types in a sheet that is open while it is mounted. */
export function ServiceTypePickerSheet(props: ServiceTypePickerSheetProps) {
  return <ServiceTypeList {...props} />;
}
