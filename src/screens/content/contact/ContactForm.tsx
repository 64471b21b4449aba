/*
 * Shows the contact form and sends what was entered. The form hook holds the values and gets the
 * rules and the empty message from the message module. Sending either raises an error, which skips
 * the confirmation, or ends in a toast and a follow-up step.
 */
import { View } from 'react-native';

import { AppText, createStyles, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { PhoneField } from '@/components/forms/PhoneField';
import { useForm } from '@/components/forms/useForm';
import { TextField } from '@/components/inputs/TextField';
import { NotesInput } from '@/components/inputs/NotesInput';
import { grw } from '@/data/constants';
import { navigate } from '@/data/navigation';
import { missingFieldsToast, showToast } from '@/data/toast';

import { checkMessage, emptyMessage, sendMessage } from './message';

export function ContactForm() {
  const styles = useStyles();
  const strings = useStrings();
  const form = useForm({
    initial: emptyMessage,
    check: checkMessage,
    eager: ['email', 'phone'],
    onErrors: missingFieldsToast,
    // Reads `form` from inside its own definition, which works because this runs only after
    // `useForm` has returned.
    async send(message) {
      await sendMessage(message);
      showToast(strings.YOUR_MESSAGE_HAS_BEEN_SENT);
      // Clearing the form and leaving the page are handed back to the hook as a function instead
      // of being done here, so the hook decides when they happen.
      return () => {
        form.reset(emptyMessage);
        navigate('Home');
      };
    },
  });

  return (
    <View>
      <AppText size={18} weight="extraBold" accessibilityRole="header" style={styles.heading}>
        {strings.MESSAGE_SEND}
      </AppText>
      <TextField {...form.field('name')} kind="name" label={strings.NAME} autoComplete="name" />
      <TextField {...form.field('email')} kind="email" label={strings.EMAIL} />
      <PhoneField {...form.control('phone')} />
      <NotesInput {...form.field('notes')} label={strings.DESCRIBE_YOUR_MESSAGE} />
      <AppButton
        kind="main"
        label={strings.SEND}
        onPress={form.submit}
        isBusy={form.isBusy}
        style={styles.button}
      />
    </View>
  );
}

const useStyles = createStyles(() => ({
  heading: { marginBottom: grw(8) },
  button: { marginTop: grw(8) },
}));
