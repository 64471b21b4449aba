/*
 * Shows the home page's dialog that `open` names, and apart from that the forced update, which
 * depends on the settings alone and can appear with no dialog open. The dialogs' code is imported
 * once one of them is needed, and nothing is drawn until it has arrived. The parent owns `open`,
 * so each dialog hides by calling `close`.
 */
import { useState } from 'react';

import { useDeferredCode, useStrings } from '@/components/base';
import type { CarStatus } from '@/components/selling/CarStatusOptions';
import { resetCarFinder } from '@/data/carFinder';
import { resetFilters } from '@/data/filters';
import { leaveApp } from '@/platform/hardwareBack';

import type { UserSettings } from './start/settings';

export type OpenDialog = 'exit' | 'carStatus' | 'electric';

const loadDialogs = () => import('./dialogs');

type Props = { open?: OpenDialog; close: () => void; settings?: UserSettings };

export function HomeDialogs({ open, close, settings }: Props) {
  const strings = useStrings();
  const mustUpdate = !!settings?.IsForceUpdated;
  const dialogs = useDeferredCode(loadDialogs, !!open || mustUpdate);
  // Held here and not in the modal, so a status just selected is still marked at the next opening;
  // closing with `isLeft` puts it back to 1.
  const [carStatus, setCarStatus] = useState<CarStatus>(1);
  if (!dialogs) return null;

  function leave() {
    close();
    resetCarFinder();
    leaveApp();
  }
  return (
    <>
      <dialogs.ElectricCarsModal
        isVisible={open === 'electric'}
        onClose={() => {
          close();
          // Runs on each close, also when the finder goes on to the Buy list, which is why
          // `browseElectric` closes first and sets its search afterwards.
          resetFilters();
        }}
      />
      <dialogs.CarStatusModal
        isVisible={open === 'carStatus'}
        selected={carStatus}
        onClose={(isLeft) => {
          close();
          if (isLeft) setCarStatus(1);
        }}
        onSelect={(option) => {
          setCarStatus(option);
          close();
        }}
      />
      <dialogs.ConfirmationDialog
        isVisible={open === 'exit'}
        title={strings.TARV}
        question={strings.DO_YOU_WANT_TO_EXIT}
        confirmLabel={strings.YES}
        onConfirm={leave}
        onClose={close}
      />
      {mustUpdate && <dialogs.ForceUpdateModal settings={settings} />}
    </>
  );
}
