/*
 * Holds the contact form's rules apart from its drawing. Typing yields a partial message to merge,
 * reachability is judged from the stored check results, and the request is built from the finished
 * message.
 */
import type { Country } from '@/data/types';
import { validateEmail, validateName, ValidatePhone } from '@/data/utils/FilterCommonFunction';

export type Message = {
  name: string;
  email: string;
  UserPhoneNumber: string;
  notes: string;
  /** The last checks of what was typed; null before anything was. */
  checkEnteredEmail: boolean | null;
  /**
   * Null and false both block sending, but the form marks the field for false alone.
   */
  checkEnteredPhone: boolean | null;
};

export const emptyMessage: Message = {
  name: '',
  email: '',
  UserPhoneNumber: '',
  notes: '',
  checkEnteredEmail: null,
  checkEnteredPhone: null,
};

export type MessageField = 'name' | 'email' | 'UserPhoneNumber' | 'notes';

/** What typing into a field changes. */
export function typeInto(field: MessageField, text: string, country?: Country): Partial<Message> {
  // Name is stored as validateName returns it; email and phone keep the raw text and record a
  // verdict beside it.
  switch (field) {
    case 'name':
      return { name: validateName(text) };
    case 'email':
      return { email: text, checkEnteredEmail: validateEmail(text) };
    case 'UserPhoneNumber':
      return { UserPhoneNumber: text, checkEnteredPhone: ValidatePhone(text, country?.RegExp) };
    default:
      return { notes: text };
  }
}

/** Whether the sender can be answered. */
export const isReachable = (message: Message) =>
  message.UserPhoneNumber !== '' && !!message.checkEnteredPhone && !!message.checkEnteredEmail;

/**
 * The country code is put directly before the number: code 965 and number 12345678 give
 * 96512345678. Without a country the number goes out alone.
 */
export const contactRequest = ({ name, email, notes, UserPhoneNumber }: Message, country?: Country) => ({
  Name: name,
  UserEmail: email,
  Message: notes,
  UserPhoneNumber: `${country?.CountryCode ?? ''}${UserPhoneNumber}`,
});
