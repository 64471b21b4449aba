/*
 * Renders the owner part of an insurance form as a titled column of text inputs. It keeps no
 * state: the caller owns the `Form<Insurance>`, and `form.field` ties each input to one key of its
 * values. `checkOwner` demands just the first name and the phone, so the other inputs may stay
 * blank.
 */
import { View } from 'react-native';

import { useStrings } from '@/components/base';
import type { Form } from '@/components/forms/useForm';
import { TextField } from '@/components/inputs/TextField';
import { SectionTitle } from '@/components/selling/SectionTitle';

import type { Insurance } from './insurance';

/** The owner's details for the insurer. */
export function OwnerFields({ form }: { form: Form<Insurance> }) {
  const strings = useStrings();
  return (
    <View>
      <SectionTitle icon="user" text={strings.BASIC_INFORMATION} isAi={false} />
      <TextField {...form.field('firstName')} kind="name" label={strings.FIRST_NAME} />
      <TextField {...form.field('familyName')} kind="name" label={strings.FAMILY_NAME} />
      <TextField {...form.field('nationalID')} kind="nationalID" label={strings.NATIONAL_ID_NUMBER} />
      <TextField {...form.field('phone')} kind="phone" label={strings.INSURANCE_MOBILE_NUMBER} />
      <TextField {...form.field('email')} kind="email" label={strings.EMAIL} />
    </View>
  );
}
