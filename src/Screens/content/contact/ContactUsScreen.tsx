/*
 * Stacks the contact form and the contact place in one scrolling page under a fixed header.
 */
import { ScrollView, View } from 'react-native';

import { createStyles, useStrings } from '@/components/base';
import { ScreenHeader } from '@/components/header/ScreenHeader';
import { useSafeArea } from '@/components/layout/useSafeArea';
import { COLORS, grw } from '@/data/constants';

import { ContactForm } from './ContactForm';
import { ContactPlace } from './ContactPlace';

export function ContactUsScreen() {
  const styles = useStyles();
  const strings = useStrings();
  // Added to the bottom padding, so the last content can be scrolled clear of the screen's edge:
  // an inset of 34 gives 34 + grw(24).
  const { bottom } = useSafeArea();
  // With taps persisting as "handled", a press on a button works while the keyboard is open
  // instead of merely closing it.
  return (
    <View style={styles.page}>
      <ScreenHeader title={strings.CONTACT_US} isArrow />
      <ScrollView
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        automaticallyAdjustKeyboardInsets
        contentContainerStyle={[styles.content, { paddingBottom: bottom + grw(24) }]}
      >
        <ContactForm />
        <ContactPlace />
      </ScrollView>
    </View>
  );
}

const useStyles = createStyles(() => ({
  page: { flex: 1, backgroundColor: COLORS.WHITE },
  content: { padding: grw(16), gap: grw(24) },
}));
