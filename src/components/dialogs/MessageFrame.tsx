/*
 * Puts a centred text and the caller's content, such as buttons, into a narrow `ModalFrame`.
 * Everything but the text and the content passes through unchanged, so closing, loading and the
 * title are handled by the frame.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { AppText, createStyles } from '@/components/base';
import { COLORS, grh, grw } from '@/data/constants';

import { ModalFrame } from './ModalFrame';

type Props = {
  isVisible: boolean;
  isLoading?: boolean;
  onClose: () => void;
  /** Above the title. */
  picture?: ReactNode;
  title: string;
  text: string;
  /** Under the text. */
  children: ReactNode;
};

/** The narrow card that confirmations and notices share. */
export function MessageFrame({ text, children, ...frame }: Props) {
  // `cardStyle` is applied last in the frame, so the width here replaces its full width.
  // `maxWidth` keeps the card within a frame narrower than that.
  const styles = useStyles();
  return (
    <ModalFrame {...frame} style={styles.around} cardStyle={styles.card}>
      <View style={styles.content}>
        <MessageText size={14}>{text}</MessageText>
        {children}
      </View>
    </ModalFrame>
  );
}

/**
 * The line height stays the same whatever `size` is given, so a much larger size would crowd the
 * lines.
 */
export function MessageText({ size, children }: { size: number; children: string }) {
  const styles = useStyles();
  return (
    <AppText size={size} align="center" color={COLORS.LIGHT_BLACK} style={styles.text}>
      {children}
    </AppText>
  );
}

const useStyles = createStyles(() => ({
  around: { alignItems: 'center', paddingHorizontal: grw(30) },
  card: { width: grw(285), maxWidth: '100%' },
  content: { paddingHorizontal: grw(16), paddingBottom: grh(16) },
  text: { lineHeight: grw(21), marginBottom: grh(8) },
}));
