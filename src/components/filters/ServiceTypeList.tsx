/*
 * Shows the services as check rows through useChoices, with a row for all of them on top. Each tap
 * changes the filters first and then calls onChange, so the caller's handler runs after the new
 * choice is made.
 */
import { useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { API, grw, type ScreenID } from '@/data/constants';
import { useChoices } from '@/data/filters';

import { CheckList, type CheckRow } from './CheckList';

export type ServiceTypeListProps = {
  screenID?: ScreenID;
  /** Called after every change. */
  onChange?: () => void;
  /** In a sheet: the Done button. */
  onDone?: () => void;
};

/** The check list of services; it writes into the filters itself. */
export function ServiceTypeList({ screenID, onChange, onDone }: ServiceTypeListProps) {
  const strings = useStrings();
  const { choices, isAll, choose, chooseAll } = useChoices('service', screenID);
  const rows = choices.map(({ id, name, isChosen, option }): CheckRow => ({
    key: id,
    name,
    isChecked: isChosen,
    onPress() {
      choose(id);
      onChange?.();
    },
    picture: option?.Icon ? API.API_URL + option.Icon : undefined,
  }));
  // Without any service there is no row for all either, and the list stays empty.
  if (rows.length)
    rows.unshift({
      key: 'all',
      name: strings.ALL,
      isChecked: isAll,
      onPress() {
        chooseAll?.();
        onChange?.();
      },
    });
  // Passing onDone also marks the list as being in a sheet. Its button appears only while some
  // service is chosen.
  return (
    <>
      <CheckList rows={rows} isInSheet={!!onDone} />
      {onDone && choices.some(({ isChosen }) => isChosen) && (
        <AppButton kind="secondary" label={strings.DONE} onPress={onDone} style={{ margin: grw(16) }} />
      )}
    </>
  );
}
