import { Suspense, type ReactNode } from 'react';

import { ModalLayer } from '@/components/dialogs/ModalLayer';
import { useSafeArea } from '@/components/layout/useSafeArea';
import { COLORS } from '@/data/constants';

type Props = { isVisible: boolean; onClose: () => void; label: string; testID: string; children: ReactNode };

/** A dark overlay for pictures and videos, whose code is loaded when it opens. */
export function GalleryLayer({ children, ...layer }: Props) {
  const { top, bottom } = useSafeArea();
  return (
    <ModalLayer
      {...layer}
      position="full"
      backdropColor={COLORS.BLACK_1C1C}
      style={{ paddingTop: top, paddingBottom: bottom }}
    >
      <Suspense>{children}</Suspense>
    </ModalLayer>
  );
}
