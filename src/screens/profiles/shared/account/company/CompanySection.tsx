/*
 * Lets the company edit its name and city, with the phone and email shown alongside. useSection
 * supplies the form, the edit mode and the title's props, while companyFields turns the profile
 * into values and checks them. A press on the title starts editing, and the next one submits.
 */
import { useStrings } from '@/components/base';
import { ListField } from '@/components/forms/ListField';
import { TextField } from '@/components/inputs/TextField';
import { EditableSectionTitle } from '@/components/profile/EditableSectionTitle';
import { PICKER_ID } from '@/data/constants';

import { useProfilePage } from '../../profileContext';
import { OwnPhoneField } from '../OwnPhoneField';
import { useSection } from '../useSection';
import { checkCompany, storedCompany } from './companyFields';

export function CompanySection() {
  const strings = useStrings();
  const { profile } = useProfilePage();
  const { form, isEditing, title } = useSection({
    name: 'company',
    stored: storedCompany,
    // The form's own phone value can be outdated, since a number confirmed during editing changes
    // the profile and not the form. The check therefore takes the number from the profile, and
    // null becomes '' so that it counts as missing.
    check: (values) => checkCompany({ ...values, phone: profile.PhoneNumber ?? '' }),
    // The phone number isn't saved here: it has its own dialog.
    changes: ({ name, city }) => ({ CompanyName: name, CityID: city?.CityID }),
  });
  const { city } = form.values;
  return (
    <>
      <EditableSectionTitle title={strings.GENERAL_INFORMATION} {...title} />
      <TextField label={strings.COMPANY_NAME} kind="name" disabled={!isEditing} {...form.field('name')} />
      <OwnPhoneField isEditing={isEditing} error={form.mark('phone').error} />
      <ListField
        label={strings.CITY}
        kind={PICKER_ID.CITY}
        options={profile.cities}
        names={[city?.CityArabicName, city?.CityName]}
        onChoose={(chosen) => form.set({ city: chosen })}
        hasTopLabel
        disabled={!isEditing}
        {...form.mark('city')}
      />
      <TextField kind="email" label={strings.EMAIL} disabled value={profile.Email} />
    </>
  );
}
