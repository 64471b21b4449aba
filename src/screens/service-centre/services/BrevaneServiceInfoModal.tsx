import { View } from 'react-native';

import { AppText, createStyles, useLocalName } from '@/components/base';
import { ModalFrame } from '@/components/dialogs/ModalFrame';
import { COLORS, grw } from '@/data/constants';

import type { BrevaneService } from '../records';
import { ServicePicture } from './ServicePicture';

type Props = { data: BrevaneService; onClose: () => void };

/** A service's description. */
export function BrevaneServiceInfoModal({ data, onClose }: Props) {
  const styles = useStyles();
  const localName = useLocalName();
  return (
    <ModalFrame
      isVisible
      closeOnBackdrop
      onClose={onClose}
      title={localName(data.ServiceNameAr, data.ServiceName) ?? ''}
      picture={<ServicePicture id={data.ServiceID} size={56} />}
    >
      <View style={styles.content}>
        <AppText size={14} align="center" color={COLORS.GRAY} style={styles.text}>
          {localName(data.DescriptionAr, data.DescriptionEn)}
        </AppText>
      </View>
    </ModalFrame>
  );
}

const useStyles = createStyles(() => ({
  content: { padding: grw(16), paddingTop: 0, paddingBottom: grw(24) },
  text: { lineHeight: grw(24) },
}));
