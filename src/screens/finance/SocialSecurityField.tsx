/*
 * Asks whether the applicant is covered by social security and reports the chosen answer as a
 * boolean. The question stands above a list field, and the remaining field props pass straight
 * through to it.
 */
import { AppText, useStrings } from '@/components/base';
import { ListField } from '@/components/forms/ListField';
import type { PickerFieldProps } from '@/components/inputs/PickerField';
import { PICKER_ID } from '@/data/constants';
import { SOCIAL_SECURITY } from '@/data/constants/lists';

type Props = Partial<PickerFieldProps> & {
  value: boolean | null;
  onChange: (value: boolean | null) => void;
};

/** `<SocialSecurityField {...form.control('hasSocialSecurity')} />`; null until it is answered. */
export function SocialSecurityField({ value, onChange, ...field }: Props) {
  const strings = useStrings();
  // The strict comparison keeps an answer of false apart from null, which means not answered yet.
  const answer = SOCIAL_SECURITY.find((option) => option.value === value);
  return (
    <>
      <AppText size={14}>{strings.ARE_YOU_COVERED_BY_SOCIAL_SECURITY}</AppText>
      <ListField
        {...field}
        label={strings.SOCIAL_SECURITY}
        kind={PICKER_ID.FINANCE}
        options={SOCIAL_SECURITY}
        names={[answer?.nameAr, answer?.name]}
        onChoose={(option) => onChange(option.value)}
      />
    </>
  );
}
