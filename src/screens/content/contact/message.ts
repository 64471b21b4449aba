/*
 * Holds the contact form's starting values, its checks and the request that sends it. The checks
 * return keys of texts rather than the texts themselves, and undefined for a valid field.
 */
import { fullNumber, phoneError, type Phone } from '@/components/forms/phone';
import type { Errors } from '@/components/forms/useForm';
import { postOnce } from '@/data/api/sendOnce';
import { validateEmail } from '@/data/utils/fieldRules';

type Message = { name: string; email: string; phone: Phone; notes: string };

export const emptyMessage: Message = { name: '', email: '', phone: { number: '' }, notes: '' };

/**
 * Emptiness is tested first, so that a blank field is reported as required and not as a malformed
 * address.
 */
const emailError = (email: string) => {
  if (!email) return 'FIELD_REQUIRED';
  return validateEmail(email) ? undefined : 'ENTER_VALID_EMAIL';
};

export const checkMessage = ({ name, email, phone, notes }: Message): Errors<Message> => ({
  name: name ? undefined : 'FIELD_REQUIRED',
  email: emailError(email),
  phone: phoneError(phone),
  notes: notes.trim() ? undefined : 'FIELD_REQUIRED',
});

/** Raises an error when the message was not taken. */
export async function sendMessage({ name, email, notes, phone }: Message) {
  const { error } = await postOnce('api/Account/ContactUs', {
    Name: name,
    UserEmail: email,
    Message: notes,
    UserPhoneNumber: fullNumber(phone),
  });
  // The failure arrives as a value; throwing it keeps the form from confirming the message.
  if (error) throw new Error(error.message);
}
