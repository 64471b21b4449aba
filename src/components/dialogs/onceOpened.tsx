import type { ReactNode } from 'react';

import { useWasEver } from '@/components/base';

/** Mounts a dialog only when it is first opened, so closed dialogs don't slow their screen down. */
export function onceOpened<Props extends { isVisible?: boolean }>(Dialog: (props: Props) => ReactNode) {
  return function OnceOpened(props: Props) {
    return useWasEver(!!props.isVisible) ? <Dialog {...props} /> : null;
  };
}
