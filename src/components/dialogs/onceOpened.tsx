import type { ReactNode } from 'react';

import { useWasEver } from '@/components/base';

/** A dialog that costs its screen nothing until it is opened for the first time. */
export function onceOpened<Props extends { isVisible?: boolean }>(Dialog: (props: Props) => ReactNode) {
  return function OnceOpened(props: Props) {
    return useWasEver(!!props.isVisible) ? <Dialog {...props} /> : null;
  };
}
