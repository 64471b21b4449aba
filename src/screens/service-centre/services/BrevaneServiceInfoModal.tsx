/*
 * Shows one service's picture, name and description in a dialog that a tap on the backdrop closes
 * too. It is visible while mounted, so the parent holds the chosen service and removes the dialog
 * in `onClose`. A service without a drawing simply has no picture.
 */
import { View } from 'react-native';

import { AppText, createStyles, useLocalName } from '@/components/base';
import { ModalFrame } from '@/components/dialogs/ModalFrame';
import { COLORS, grw } from '@/data/constants';

import type { BrevaneService } from '../records';
import { ServicePicture } from './ServicePicture';

type Props = { service: BrevaneService; onClose: () => void };

/** A service's description. */
export function BrevaneServiceInfoModal({ service, onClose }: Props) {
  const styles = useStyles();
  const localName = useLocalName();
  return (
    <ModalFrame
      isVisible
      closeOnBackdrop
      onClose={onClose}
      title={localName(service.ServiceNameAr, service.ServiceName) ?? ''}
      picture={<ServicePicture id={service.ServiceID} size={56} />}
    >
      <View style={styles.content}>
        <AppText size={14} align="center" color={COLORS.GRAY} style={styles.text}>
          {localName(service.DescriptionAr, service.DescriptionEn)}
        </AppText>
      </View>
    </ModalFrame>
  );
}

/**
 * The later paddings override the general one: 16 at the sides, 0 above and 24 below.
 */
const useStyles = createStyles(() => ({
  content: { padding: grw(16), paddingTop: 0, paddingBottom: grw(24) },
  text: { lineHeight: grw(24) },
}));
