/*
 * Puts the message form above the office's details on one narrow page; both parts fetch what they
 * need themselves, so the screen passes them nothing.
 */
import { createStyles, useStrings } from '@/components/base';
import { Screen } from '@/components/layout/Screen';
import { grw } from '@/data/constants';

import { ContactForm } from './ContactForm';
import { ContactPlace } from './ContactPlace';

export function ContactUsScreen() {
  const styles = useStyles();
  const strings = useStrings();
  return (
    <Screen title={strings.CONTACT_US} isArrow isNarrow style={styles.content}>
      <ContactForm />
      <ContactPlace />
    </Screen>
  );
}

const useStyles = createStyles(() => ({
  content: { padding: grw(16), gap: grw(24) },
}));
