/*
 * Collects a message to the company, checks it and posts it. Each keystroke goes through typeInto,
 * which returns the changed text and, for email and phone, the result of its check; both are
 * merged into one message state. Sending reads that state, refuses an incomplete message with a
 * toast, and otherwise shows the loading dialog until the post has settled. Success empties the
 * form and goes to Home, while failure leaves the typed text in place.
 */
import { useState } from 'react';
import { Keyboard, View } from 'react-native';

import { AppText, createStyles, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { LoadingModal } from '@/components/dialogs/Loading';
import { CountryPickerModal } from '@/components/inputs/CountryPickerModal';
import { LabeledTextInput } from '@/components/inputs/LabeledTextInput';
import { NotesInput } from '@/components/inputs/NotesInput';
import { PhoneNumberInput } from '@/components/inputs/PhoneNumberInput';
import { apiClient } from '@/data/api/clients';
import { answerOrThrow } from '@/data/api/answers';
import { grw, MAX_LENGTH } from '@/data/constants';
import { navigate } from '@/data/navigation';
import { useAppSelector } from '@/data/store/hooks';
import { CustomToast, missingFieldsToast } from '@/data/toast';
import type { Country } from '@/data/types';

import { contactRequest, emptyMessage, isReachable, typeInto, type MessageField } from './message';

/**
 * Turns the outcome into true or false instead of a rejection, so send() gets past its await and
 * takes the loading dialog down after a failure too.
 */
const post = (body: object) =>
  answerOrThrow('ContactUs', () => apiClient.post('api/Account/ContactUs', body)).then(
    () => true,
    () => false,
  );

export function ContactForm() {
  const styles = useStyles();
  const strings = useStrings();
  const countries = useAppSelector((state) => state.mobileMetaReducer.tarvCountries);
  const [chosen, setChosen] = useState<Country>();
  const [isCountryModalOpen, setCountryModalOpen] = useState(false);
  const [message, setMessage] = useState(emptyMessage);
  // Switched on by a refused send, so an untouched form does not start out full of marked fields.
  const [fieldsRequired, setFieldsRequired] = useState(false);
  const [isLoading, setLoading] = useState(false);
  // Until the user picks one, the listed country with CountryID 1 is used; it stays undefined
  // while the list has not arrived.
  const country = chosen ?? countries?.find(({ CountryID }) => CountryID === 1);

  // Merges into the latest state rather than the rendered one, so two quick changes do not
  // overwrite each other. The country matters for the phone field, whose check depends on it.
  const type = (field: MessageField) => (text: string) =>
    setMessage((typed) => ({ ...typed, ...typeInto(field, text, country) }));
  const isMissing = (field: MessageField) => fieldsRequired && !message[field];

  async function send() {
    // Filled fields can fail here as well: an email or number that did not pass its last check
    // counts as unreachable.
    if (!isReachable(message)) {
      setFieldsRequired(true);
      return missingFieldsToast();
    }
    if (!message.name || !message.notes) return missingFieldsToast();
    Keyboard.dismiss();
    // Has to be off before the form is emptied, or the blank fields would be marked as missing
    // right after a successful send.
    setFieldsRequired(false);
    setLoading(true);
    const isSent = await post(contactRequest(message, country));
    setLoading(false);
    // Returns before the reset, so the user can press send again without retyping.
    if (!isSent) return CustomToast(strings.SOME_THING_WENT_WRONG);
    setMessage(emptyMessage);
    CustomToast(strings.YOUR_MESSAGE_HAS_BEEN_SENT);
    navigate('Home');
  }

  return (
    <View>
      <AppText size={18} weight="extraBold" accessibilityRole="header" style={styles.heading}>
        {strings.MESSAGE_SEND}
      </AppText>
      <LabeledTextInput
        placeholder={strings.NAME}
        value={message.name}
        onChangeText={type('name')}
        maxLength={MAX_LENGTH.NAME}
        autoComplete="name"
        inputError={isMissing('name')}
      />
      <LabeledTextInput
        placeholder={strings.EMAIL}
        value={message.email}
        onChangeText={type('email')}
        maxLength={MAX_LENGTH.EMAIL}
        keyboardType="email-address"
        inputError={isMissing('email') || message.checkEnteredEmail === false}
      />
      <PhoneNumberInput
        country={country}
        showCountryPicker={() => setCountryModalOpen(true)}
        value={message.UserPhoneNumber}
        onChangeText={type('UserPhoneNumber')}
        maxLength={MAX_LENGTH.PHONE}
        inputError={isMissing('UserPhoneNumber') || message.checkEnteredPhone === false}
      />
      <NotesInput
        placeholder={strings.DESCRIBE_YOUR_MESSAGE}
        value={message.notes}
        onChangeText={type('notes')}
        inputError={isMissing('notes')}
      />
      <AppButton
        kind="main"
        placeHolder={strings.SEND}
        onPress={() => void send()}
        style={styles.button}
        textStyle={{ fontSize: grw(15) }}
      />
      <CountryPickerModal
        isVisible={isCountryModalOpen}
        onCrossPress={() => setCountryModalOpen(false)}
        selectCountry={(other) => {
          setChosen(other);
          setCountryModalOpen(false);
          // The old number was checked against the other country's pattern, so it has to be typed
          // again. The stored check result stays, but isReachable also refuses an empty number.
          setMessage((typed) => ({ ...typed, UserPhoneNumber: '' }));
        }}
      />
      <LoadingModal showLoadingModal={isLoading} />
    </View>
  );
}

const useStyles = createStyles(() => ({
  heading: { marginBottom: grw(8) },
  button: { height: grw(48), marginTop: grw(8) },
}));
