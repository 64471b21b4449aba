import { useStrings } from '@/components/base';
import { ListField } from '@/components/forms/ListField';
import { TitledTextInput } from '@/components/inputs/TitledTextInput';
import { EditableSectionTitle } from '@/components/profile/EditableSectionTitle';
import { MAX_LENGTH, PICKER_ID } from '@/data/constants';

import { useProfilePage } from '../../profileContext';
import { OwnPhoneField } from '../OwnPhoneField';
import { useSection } from '../useSection';
import { checkCompany, storedCompany } from './companyFields';

export function CompanySection() {
  const strings = useStrings();
  const { profile } = useProfilePage();
  const { form, isEditing, title } = useSection({
    stored: storedCompany,
    check: (values) => checkCompany({ ...values, phone: profile.PhoneNumber ?? '' }),
    // The number is the stored one: its own dialog changes it.
    changes: ({ name, city }) => ({ CompanyName: name.trim(), CityID: city?.CityID }),
  });
  const { city } = form.values;
  return (
    <>
      <EditableSectionTitle title={strings.GENERAL_INFORMATION} {...title} />
      <TitledTextInput
        label={strings.COMPANY_NAME}
        required
        regularFontFamily
        disabled={!isEditing}
        maxLength={MAX_LENGTH.NAME}
        {...form.field('name')}
      />
      <OwnPhoneField isEditing={isEditing} inputError={!!form.errors.phone} />
      <ListField
        label={strings.CITY}
        kind={PICKER_ID.CITY}
        options={profile.cities}
        names={[city?.CityArabicName, city?.CityName]}
        onChoose={(chosen) => form.set({ city: chosen })}
        isShowAsterisk
        topLabel
        disabledPicker={!isEditing}
        {...form.mark('city')}
      />
      <TitledTextInput label={strings.EMAIL} regularFontFamily disabled value={profile.Email} />
    </>
  );
}
