import { Suspense, type ReactNode } from 'react';

import { ModalLayer } from '@/components/dialogs/ModalLayer';
import { COLORS } from '@/data/constants';

type Props = { isVisible: boolean; onClose: () => void; label: string; testID: string; children: ReactNode };

/** A dark page over the calling screen, for pictures and videos whose code comes when it opens. */
export const GalleryLayer = ({ children, ...layer }: Props) => (
  <ModalLayer {...layer} position="full" backdropColor={COLORS.BLACK_1C1C}>
    <Suspense>{children}</Suspense>
  </ModalLayer>
);
