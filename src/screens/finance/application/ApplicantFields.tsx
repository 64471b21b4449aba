/*
 * Lays out the applicant's names, nationality, phone and birthday, each bound to the shared form
 * by its field name. Two fields come and go with the values: the passport number with the
 * nationality, and social security with the bank.
 */
import { useState } from 'react';

import { useStrings } from '@/components/base';
import { DayField } from '@/components/forms/DayField';
import { ListField } from '@/components/forms/ListField';
import { PhoneField } from '@/components/forms/PhoneField';
import type { Form } from '@/components/forms/useForm';
import { TextField } from '@/components/inputs/TextField';
import { PICKER_ID } from '@/data/constants';

import { SocialSecurityField } from '../SocialSecurityField';
import { NATIONALITIES, needsPassport, type Application } from './application';
import { BANK } from './bankRules';

/** The applicant's own details. */
export function ApplicantFields({ form }: { form: Form<Application> }) {
  const strings = useStrings();
  // The initialiser runs once, so the latest allowed birthday stays the same Date object through
  // later renders.
  const [today] = useState(() => new Date());
  // The social security field is shown for the same bank for which checkApplication requires it.
  // Change both conditions together, or the form will demand an answer that nobody can give.
  const { bankID, nationality } = form.values;
  // Without as const the kind would widen to string and lose its literal type when spread.
  const name = { kind: 'name' } as const;
  return (
    <>
      <TextField label={strings.FIRST_NAME} {...name} {...form.field('firstName')} />
      <TextField label={strings.FATHER_NAME} {...name} {...form.field('fatherName')} />
      <TextField label={strings.FAMILY_NAME} {...name} {...form.field('familyName')} />
      <ListField
        {...form.mark('nationality')}
        label={strings.NATIONALITY}
        kind={PICKER_ID.FINANCE}
        options={NATIONALITIES}
        names={[nationality?.nameAr, nationality?.name]}
        onChoose={(chosen) => form.set({ nationality: chosen })}
      />
      {needsPassport(form.values) && (
        <TextField label={strings.PASSPORT_NUMBER} kind="passport" {...form.field('passport')} />
      )}
      <PhoneField {...form.control('phone')} />
      <DayField {...form.control('birthday')} label={strings.DATE_OF_BIRTH} latest={today} />
      {bankID === BANK.SAFWA && <SocialSecurityField {...form.control('hasSocialSecurity')} />}
    </>
  );
}
