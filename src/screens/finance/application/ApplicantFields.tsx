import { useState } from 'react';

import { useStrings } from '@/components/base';
import { DayField } from '@/components/forms/DayField';
import { ListField } from '@/components/forms/ListField';
import { PhoneField } from '@/components/forms/PhoneField';
import type { Form } from '@/components/forms/useForm';
import { TitledTextInput } from '@/components/inputs/TitledTextInput';
import { MAX_LENGTH, PICKER_ID } from '@/data/constants';

import { SocialSecurityField } from '../SocialSecurityField';
import { NATIONALITIES, needsPassport, type Application } from './application';
import { BANK } from './bankRules';

/** Who asks for the money. */
export function ApplicantFields({ form }: { form: Form<Application> }) {
  const strings = useStrings();
  const [today] = useState(() => new Date());
  const { bankID, isForClient, nationality } = form.values;
  const name = { required: true, regularFontFamily: true, maxLength: MAX_LENGTH.NAME };
  return (
    <>
      <TitledTextInput label={strings.FIRST_NAME} {...name} {...form.field('firstName')} />
      <TitledTextInput label={strings.FATHER_NAME} {...name} {...form.field('fatherName')} />
      <TitledTextInput label={strings.FAMILY_NAME} {...name} {...form.field('familyName')} />
      <ListField
        {...form.mark('nationality')}
        label={strings.NATIONALITY}
        kind={PICKER_ID.FINANCE}
        options={NATIONALITIES}
        names={[nationality?.nameAr, nationality?.name]}
        onChoose={(chosen) => form.set({ nationality: chosen })}
        isShowAsterisk={!isForClient}
      />
      {needsPassport(form.values) && (
        <TitledTextInput
          label={strings.PASSPORT_NUMBER}
          required={!isForClient}
          regularFontFamily
          autoCapitalize="characters"
          maxLength={MAX_LENGTH.PASSPORT_NO}
          {...form.field('passport')}
        />
      )}
      <PhoneField {...form.control('phone')} isShowAsterisk />
      <DayField
        {...form.control('birthday')}
        label={strings.DATE_OF_BIRTH}
        latest={today}
        isShowAsterisk={!isForClient}
      />
      {bankID === BANK.SAFWA && <SocialSecurityField {...form.control('hasSocialSecurity')} />}
    </>
  );
}
