/*
 * Provides the dialog for terms and the numbered rows that go into it. The dialog scrolls its
 * children between the title and a close button, while each row decides its own indent, text size
 * and reading side. The language of a row is passed in and not taken from the app, so Arabic terms
 * read correctly in an English app.
 */
import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';

import { AppText, createStyles, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { ModalFrame } from '@/components/dialogs/ModalFrame';
import { grh, grw } from '@/data/constants';

export type TermsModalProps = { isVisible: boolean; onClose: () => void };

type Props = TermsModalProps & {
  title: string;
  children: ReactNode;
};

/** Terms and conditions on a card, with a button that closes it. */
export function TermsModal({ isVisible, onClose, title, children }: Props) {
  const styles = useStyles();
  const strings = useStrings();
  // The frame's own scrolling is off because the list scrolls by itself, which keeps the button
  // out of the scrolled part.
  return (
    <ModalFrame isVisible={isVisible} onClose={onClose} title={title} hidesCross isScrollable={false}>
      <View style={styles.body}>
        <ScrollView style={styles.list} contentContainerStyle={styles.terms}>
          {children}
        </ScrollView>
        <AppButton kind="secondary" label={strings.CLOSE} onPress={onClose} />
      </View>
    </ModalFrame>
  );
}

/**
 * Alignment picks the edge; the writing direction orders numbers and punctuation within a line
 * that mixes scripts.
 */
export const textSide = (isArabic: boolean) =>
  ({ textAlign: isArabic ? 'right' : 'left', writingDirection: isArabic ? 'rtl' : 'ltr' }) as const;

type TermProps = {
  /** Empty for a paragraph of its own. */
  number: string;
  isArabic: boolean;
  isSub?: boolean;
  /** Below a sub-term. */
  isPart?: boolean;
  isBold?: boolean;
  children: string;
};

/** One numbered term; its number stands on the side where reading starts. */
export function Term({ number, isArabic, isSub, isPart, isBold, children }: TermProps) {
  const styles = useStyles();
  const size = isSub || isPart ? 13 : 14;
  // `isPart` wins when both flags are set: 32 for a part, 16 for a sub-term and 0 for a main term.
  // The padding goes on the side where the row starts.
  const indent = grw(isPart ? 32 : isSub ? 16 : 0);
  return (
    <View
      style={[
        styles.term,
        isArabic
          ? { flexDirection: 'row-reverse', paddingRight: indent }
          : { flexDirection: 'row', paddingLeft: indent },
      ]}
    >
      {number !== '' && (
        <AppText size={size} weight="extraBold" style={styles.number}>
          {number}
        </AppText>
      )}
      <AppText size={size} weight={isBold ? 'bold' : 'regular'} style={[styles.text, textSide(isArabic)]}>
        {children}
      </AppText>
    </View>
  );
}

/**
 * `body` and `list` may both shrink, so long terms scroll instead of pushing the button out.
 * Numbers stay left-to-right, so "4.2" is not turned round in Arabic.
 */
const useStyles = createStyles(() => ({
  body: { flexShrink: 1, gap: grh(12), padding: 20, paddingTop: 0 },
  list: { flexShrink: 1 },
  terms: { gap: grh(10) },
  term: { gap: grw(6) },
  number: { writingDirection: 'ltr' },
  text: { flex: 1 },
}));
