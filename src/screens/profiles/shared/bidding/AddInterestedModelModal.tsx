/*
 * Asks for make, years and model and saves them as a model the user is interested in. The fields
 * write into one form; followMake clears years and model when the make changes, and missingField
 * decides what is still needed on sending. A saved entry reloads the profile, whether it is new or
 * was already there, and only the message differs.
 */
import { View } from 'react-native';

import { createStyles, Row, useStrings } from '@/components/base';
import { ListField } from '@/components/forms/ListField';
import { useForm } from '@/components/forms/useForm';
import { useVehicleLists } from '@/components/vehicle/useVehicleLists';
import { tellEarlierEntry } from '@/data/api/tellEarlier';
import { PICKER_ID } from '@/data/constants';
import { showToast } from '@/data/toast';

import { AddModelDialog } from '../AddModelDialog';
import { useProfilePage } from '../profileContext';
import { followMake, missingField, noModel, saveInterestedModel } from './interestedModel';

/** Notes a model that the user would bid for. */
export function AddInterestedModelModal({ onClose }: { onClose: () => void }) {
  const styles = useStyles();
  const strings = useStrings();
  const { profile, user, reload } = useProfilePage();
  const form = useForm({
    initial: noModel,
    follow: followMake,
    async send(values, _, formID) {
      // One field is reported at a time: an empty form marks only the make, and nothing is sent.
      const missing = missingField(values);
      if (missing) return { [missing]: 'FIELD_REQUIRED' };
      const { data, error, isEarlier } = await saveInterestedModel(user?.UserID, values, formID);
      // An answer without an entry counts as a failure too, since the code below reads its fields.
      if (error || !data) return showToast(strings.SOMETHING_WENT_WRONG);
      reload();
      if (isEarlier) {
        // Joins model and first year, as in "ABC 2018". The Arabic text falls back to the plain
        // model code when there is no Arabic one.
        const named = (model?: string | null) => [model, data.StartYear].join(' ');
        return tellEarlierEntry(named(data.ModelCode), named(data.ModelArabicCode ?? data.ModelCode));
      }
      showToast(strings.MODEL_ADDED_SUCCESSFULLY);
      return onClose;
    },
  });
  const { make, from, model } = form.values;
  // Models depend on make and first year; the last year plays no part.
  const { models, isLoading } = useVehicleLists({ make, year: from, group: null, model });

  // Builds both year fields. The chosen YearCode is stored as a number, and turned back into text
  // for display.
  const year = (field: 'from' | 'to', label: string) => (
    <View style={styles.half}>
      <ListField
        {...form.mark(field)}
        label={label}
        kind={PICKER_ID.YEAR}
        options={profile.years}
        names={[form.values[field]?.toString()]}
        onChoose={({ YearCode }) => form.set({ [field]: Number(YearCode) })}
      />
    </View>
  );
  // The model list is empty until a first year is chosen, and undefined while it loads, which
  // keeps "none" apart from "not yet known".
  return (
    <AddModelDialog title={strings.ADD_INTERESTED_MODEL} form={form} onClose={onClose}>
      <ListField
        {...form.mark('make')}
        label={strings.MAKE}
        kind={PICKER_ID.MAKE}
        options={profile.makes}
        names={[make?.MakeArabicName, make?.MakeName]}
        onChoose={(chosen) => form.set({ make: chosen })}
      />
      <Row gap={12} align="flex-start">
        {year('from', strings.YEAR_FROM)}
        {year('to', strings.YEAR_TO)}
      </Row>
      <ListField
        {...form.mark('model')}
        label={strings.MODEL}
        kind={PICKER_ID.MODEL}
        options={from ? (isLoading ? undefined : models) : []}
        names={[model?.ModelArabicCode, model?.ModelCode]}
        onChoose={(chosen) => form.set({ model: chosen })}
      />
    </AddModelDialog>
  );
}

const useStyles = createStyles(() => ({
  half: { flex: 1 },
}));
