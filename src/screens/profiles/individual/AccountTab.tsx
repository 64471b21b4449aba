import { useStrings } from '@/components/base';
import { TitledTextInput } from '@/components/inputs/TitledTextInput';
import { EditableSectionTitle } from '@/components/profile/EditableSectionTitle';
import { MAX_LENGTH } from '@/data/constants';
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
    stored: storedPerson,
    check: (values) => checkPerson({ ...values, phone: profile.PhoneNumber ?? '' }),
    // The number is the stored one: its own dialog changes it.
    changes: ({ first, last }) => ({ FirstName: first.trim(), LastName: last.trim() }),
  });
  const name = { required: true, regularFontFamily: true, disabled: !isEditing, maxLength: MAX_LENGTH.NAME };
  return (
    <>
      <EditableSectionTitle title={strings.GENERAL_INFORMATION} {...title} />
      <TitledTextInput label={strings.FIRST_NAME} {...name} {...form.field('first')} />
      <TitledTextInput label={strings.LAST_NAME} {...name} {...form.field('last')} />
      <OwnPhoneField isEditing={isEditing} inputError={!!form.errors.phone} />
      <TitledTextInput label={strings.EMAIL} required regularFontFamily disabled value={profile.Email} />
    </>
  );
}
