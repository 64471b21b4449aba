import { useStrings, useLocalName } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { API, grw, type ScreenID } from '@/data/constants';
import { isChecked, useFilterState } from '@/data/filters';

import { CheckList, type CheckRow } from './CheckList';
import { toggleAllServices, toggleService } from './serviceTypes';

export type ServiceTypeListProps = {
  /** Called after every change. */
  handleChildDataChange: () => void;
  /** Adds the Done button; on the workshop form a change also clears the city. */
  isFromPopUpModel?: boolean;
  resetCity?: () => void;
  /** The Done button. */
  onCross?: () => void;
  screenID?: ScreenID;
};

/** The check list of services; it writes into the filters itself. */
export function ServiceTypeList(props: ServiceTypeListProps) {
  const strings = useStrings();
  const localName = useLocalName();
  const services = useFilterState('Services');
  const isAll = useFilterState('isAllServiceType');
  const rows = services.map((service): CheckRow => ({
    key: String(service.ObjectTypeID),
    name: localName(service.TypeArabicName, service.TypeName),
    isChecked: isChecked(service),
    onPress: () => void toggleService(service.ObjectTypeID, props),
    picture: service.Icon ? API.API_URL + service.Icon : undefined,
  }));
  if (rows.length)
    rows.unshift({
      key: 'all',
      name: strings.ALL,
      isChecked: isAll,
      onPress: () => void toggleAllServices(props),
    });
  return (
    <>
      <CheckList rows={rows} isInSheet={props.isFromPopUpModel} />
      {props.isFromPopUpModel && services.some(isChecked) && (
        <AppButton
          kind="secondary"
          label={strings.DONE}
          onPress={props.onCross}
          style={{ margin: grw(16) }}
        />
      )}
    </>
  );
}
