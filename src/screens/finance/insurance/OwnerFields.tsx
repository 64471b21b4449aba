import { View } from 'react-native';

import { useStrings } from '@/components/base';
import type { Form } from '@/components/forms/useForm';
import { LabeledTextInput } from '@/components/inputs/LabeledTextInput';
import { SectionTitle } from '@/components/selling/SectionTitle';
import { MAX_LENGTH } from '@/data/constants';

import type { Insurance } from './insurance';

/** Whom the insurer answers. */
export function OwnerFields({ form }: { form: Form<Insurance> }) {
  const strings = useStrings();
  return (
    <View>
      <SectionTitle icon="user" text={strings.BASIC_INFORMATION} isAI={false} />
      <LabeledTextInput
        {...form.field('firstName')}
        label={strings.FIRST_NAME}
        isShowAsterisk
        maxLength={MAX_LENGTH.NAME}
      />
      <LabeledTextInput
        {...form.field('familyName')}
        label={strings.FAMILY_NAME}
        maxLength={MAX_LENGTH.NAME}
      />
      <LabeledTextInput
        {...form.field('nationalID')}
        label={strings.NATIONAL_ID_NUMBER}
        keyboardType="number-pad"
        maxLength={MAX_LENGTH.NATIONAL_ID_NO}
      />
      <LabeledTextInput
        {...form.field('phone')}
        label={strings.INSURANCE_MOBILE_NUMBER}
        isShowAsterisk
        isPhoneNumber
        keyboardType="phone-pad"
        maxLength={MAX_LENGTH.PHONE}
      />
      <LabeledTextInput
        {...form.field('email')}
        label={strings.EMAIL}
        keyboardType="email-address"
        maxLength={MAX_LENGTH.EMAIL}
      />
    </View>
  );
}
