/*
 * Provides the common frame of the dialogs that show a figure for a car, and the way an amount is
 * written in them. The frame puts an icon above the title and spaces out its children; Amount is
 * meant to be placed among those, and shows either a sum with its currency or a notice that there
 * is none.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { AppText, createStyles, useStrings } from '@/components/base';
import { ModalFrame } from '@/components/dialogs/ModalFrame';
import type { ServiceName } from '@/components/icons/serviceDrawings';
import { ServiceIcon } from '@/components/icons/ServiceIcon';
import { COLORS, grw } from '@/data/constants';

type Props = {
  isVisible: boolean;
  onClose: () => void;
  icon: ServiceName;
  title: string;
  children: ReactNode;
};

/** A dialog that shows a figure for the selected car. */
export function FigureModal({ isVisible, onClose, icon, title, children }: Props) {
  const styles = useStyles();
  return (
    <ModalFrame
      isVisible={isVisible}
      onClose={onClose}
      closeOnBackdrop
      title={title}
      picture={
        <View style={styles.picture}>
          <ServiceIcon name={icon} size={44} />
        </View>
      }
    >
      <View style={styles.content}>{children}</View>
    </ModalFrame>
  );
}

/** An amount from the server; 0 means unknown. */
export function Amount({ children, color }: { children: string | number | null | undefined; color: string }) {
  const strings = useStrings();
  // Catches null, undefined and an empty string as well as the number 0. A string with anything in
  // it, such as a range of two prices, counts as an amount and is shown as it stands.
  if (!children)
    return (
      <AppText size={14} align="center" color={COLORS.RED}>
        {strings.PRICE_NOT_AVAILABLE}
      </AppText>
    );
  // The currency is nested in the same text so that it stays on the line of the amount in a
  // smaller size; the space after the amount keeps them apart.
  return (
    <AppText size={22} weight="extraBold" align="center" color={color}>
      {`${children} `}
      <AppText size={14} color={color}>
        {strings.JOD}
      </AppText>
    </AppText>
  );
}

const useStyles = createStyles(() => ({
  picture: { padding: grw(10), borderRadius: grw(16), backgroundColor: COLORS.BLUE_GRAY_LIGHT },
  content: { gap: grw(12), paddingHorizontal: grw(16), paddingBottom: grw(24) },
}));
