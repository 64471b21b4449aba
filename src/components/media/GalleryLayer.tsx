import { Suspense, type ReactNode } from 'react';

import { ModalLayer } from '@/components/dialogs/ModalLayer';
import { useSafeArea } from '@/components/layout/useSafeArea';
import { COLORS } from '@/data/constants';
import { useIsScreenInFront } from '@/data/navigation/screenFocus';

type Props = { isVisible: boolean; onClose: () => void; label: string; testID: string; children: ReactNode };

/** A dark overlay for pictures and videos, whose code is loaded when it opens. */
export function GalleryLayer({ isVisible, children, ...layer }: Props) {
  const { top, bottom } = useSafeArea();
  // Kept under another screen, a video would play on.
  const isInFront = useIsScreenInFront();
  return (
    <ModalLayer
      {...layer}
      isVisible={isVisible && isInFront}
      position="full"
      backdropColor={COLORS.BLACK_1C1C}
      style={{ paddingTop: top, paddingBottom: bottom }}
    >
      <Suspense>{children}</Suspense>
    </ModalLayer>
  );
}
