/*
 * Puts a tick for agreeing beside a link that opens the terms. The two are separate touch targets,
 * so reading the terms does not change the tick, and its state stays with the parent.
 */
import type { Ref } from 'react';
import { Pressable, type View } from 'react-native';

import { AppText, createStyles, Row, useStrings } from '@/components/base';
import { TickRow } from '@/components/inputs/TickRow';
import { COLORS, grw } from '@/data/constants';

type TermsAgreementRowProps = {
  /** With `onPress` and `ref` what `form.tick('isTermsAgreed')` gives. */
  isChecked: boolean;
  onPress: () => void;
  ref?: Ref<View>;
  /**
   * Called by the link only; the parent shows the terms.
   */
  onTerms: () => void;
};

/** "I agree to the terms", with a link that shows them. */
export function TermsAgreementRow({ isChecked, onPress, ref, onTerms }: TermsAgreementRowProps) {
  const styles = useStyles();
  const strings = useStrings();
  // Used twice: as the visible link and at the end of the tick's label, so that a screen reader
  // hears the whole sentence on the tick.
  const link = strings.TERMS_AND_CONDITION;
  return (
    <Row gap={4} wrap>
      <TickRow
        ref={ref}
        isChecked={isChecked}
        onPress={onPress}
        text={strings.I_AGREE_TO_THE}
        label={`${strings.I_AGREE_TO_THE} ${link}`}
      />
      <Pressable accessibilityRole="link" onPress={onTerms} style={styles.touch}>
        <AppText size={14} weight="bold" color={COLORS.PRIMARY} style={styles.link}>
          {link}
        </AppText>
      </Pressable>
    </Row>
  );
}

/**
 * The link's text is lower than a comfortable touch target, so its box gets a minimum height and
 * centres the text.
 */
const useStyles = createStyles(() => ({
  touch: { minHeight: grw(44), justifyContent: 'center' },
  link: { textDecorationLine: 'underline' },
}));
