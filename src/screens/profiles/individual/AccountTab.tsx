/*
 * Builds the account tab of an individual's profile: general details, a financial section for
 * those whose profile is flagged as having requested finance, and the account actions. In the
 * general section, useSection runs the form from the stored person, a check and the changes to
 * send. The phone and email appear beside the names, but only the names are sent.
 */
import { useStrings } from '@/components/base';
import { TextField } from '@/components/inputs/TextField';
import { EditableSectionTitle } from '@/components/profile/EditableSectionTitle';
import { isFlagSet } from '@/data/utils/values';

import { AccountEnd } from '../shared/account/AccountEnd';
import { FinancialSection } from '../shared/account/FinancialSection';
import { OwnPhoneField } from '../shared/account/OwnPhoneField';
import { useSection } from '../shared/account/useSection';
import { useProfilePage } from '../shared/profileContext';
import { ProfileScroll } from '../shared/ProfileScroll';
import { checkPerson, storedPerson } from './person';

export function AccountTab() {
  const { profile } = useProfilePage();
  return (
    <ProfileScroll>
      <GeneralSection />
      {isFlagSet(profile.IsFinanceRequestSubmitted) && <FinancialSection />}
      <AccountEnd />
    </ProfileScroll>
  );
}

function GeneralSection() {
  const strings = useStrings();
  const { profile } = useProfilePage();
  const { form, isEditing, title } = useSection({
    name: 'person',
    stored: storedPerson,
    // The phone is checked as the profile has it, not as the form does, because it changes outside
    // this form. A profile without a number gives '', which checkPerson marks as FIELD_REQUIRED on
    // the phone field.
    check: (values) => checkPerson({ ...values, phone: profile.PhoneNumber ?? '' }),
    // The phone number isn't saved here: it has its own dialog.
    changes: ({ first, last }) => ({ FirstName: first, LastName: last }),
  });
  // Shared by both name fields; `as const` keeps kind the literal 'name' instead of widening it to
  // string.
  const name = { kind: 'name', disabled: !isEditing } as const;
  return (
    <>
      <EditableSectionTitle title={strings.GENERAL_INFORMATION} {...title} />
      <TextField label={strings.FIRST_NAME} {...name} {...form.field('first')} />
      <TextField label={strings.LAST_NAME} {...name} {...form.field('last')} />
      <OwnPhoneField isEditing={isEditing} error={form.mark('phone').error} />
      <TextField kind="email" label={strings.EMAIL} disabled value={profile.Email} />
    </>
  );
}
