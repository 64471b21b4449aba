/*
 * Lets a dealership add a model it sells, made up of a photo, a make and a model. The form state
 * lives in useForm, with the rules of dealerModel deciding what is missing and what follows a
 * change of make. PhotoBox uploads its picture at once and puts just the stored name in the form,
 * so sending the form carries no file. A saved model is added to the store before the user is
 * told.
 */
import { Pressable, View } from 'react-native';

import { AppText, createStyles, useStrings } from '@/components/base';
import { LoadingIndicator } from '@/components/dialogs/LoadingIndicator';
import { ListField } from '@/components/forms/ListField';
import { useForm } from '@/components/forms/useForm';
import { Icon } from '@/components/icons';
import { Asterisk, useFieldMessage } from '@/components/inputs/FieldParts';
import { CachedImage } from '@/components/media/CachedImage';
import { useVehicleLists } from '@/components/vehicle/useVehicleLists';
import { tellEarlierEntry } from '@/data/api/tellEarlier';
import { API, COLORS, grw, PICKER_ID } from '@/data/constants';
import { uploadFile } from '@/data/media/uploader';
import { useAppDispatch } from '@/data/store/hooks';
import { addDealerModel } from '@/data/store/ownProfile';
import { showToast } from '@/data/toast';

import { AddModelDialog } from '../shared/AddModelDialog';
import { useProfilePage } from '../shared/profileContext';
import { useUpload } from '../shared/useUpload';
import { dealerMakes, followMake, missingField, noModel, saveDealerModel } from './dealerModel';

/** Adds a model that the dealership sells. */
export function AddDealerModelModal({ onClose }: { onClose: () => void }) {
  const strings = useStrings();
  const dispatch = useAppDispatch();
  const { profile, user } = useProfilePage();
  const form = useForm({
    initial: noModel,
    follow: followMake,
    // Ends in different ways: a map of errors by field, a message, or onClose itself, returned and
    // not called here.
    async send(values, _, formID) {
      const missing = missingField(values);
      // Reports one field at a time; a missing make gives { make: 'FIELD_REQUIRED' }.
      if (missing) return { [missing]: 'FIELD_REQUIRED' };
      const { data, isEarlier } = await saveDealerModel(user?.UserID, values, formID);
      // Without data there is nothing to put in the store, so the dialog's work stops at the
      // message.
      if (!data) return showToast(strings.SOMETHING_WENT_WRONG);
      // Comes before the check for an earlier entry, so the store receives the saved model in both
      // cases.
      dispatch(addDealerModel(data));
      // Replaces the success message and doesn't hand back onClose.
      if (isEarlier) return tellEarlierEntry(data.ModelCode, data.ModelArabicCode);
      showToast(strings.MODEL_ADDED_SUCCESSFULLY);
      return onClose;
    },
  });
  const { make, model } = form.values;
  // This form asks for no year or group, hence the nulls. While the models load, the field below
  // gets undefined as its options and not a list that may belong to another make.
  const { models, isLoading } = useVehicleLists({ make, year: null, group: null, model });
  return (
    <AddModelDialog title={strings.ADD_MODEL} form={form} onClose={onClose}>
      <PhotoBox {...form.control('photo')} />
      <ListField
        {...form.mark('make')}
        required
        label={strings.MAKE}
        kind={PICKER_ID.MAKE}
        options={dealerMakes(profile)}
        names={[make?.MakeArabicName, make?.MakeName]}
        onChoose={(chosen) => form.set({ make: chosen })}
      />
      <ListField
        {...form.mark('model')}
        required
        label={strings.MODEL}
        kind={PICKER_ID.MODEL}
        options={isLoading ? undefined : models}
        names={[model?.ModelArabicCode, model?.ModelCode]}
        onChoose={(chosen) => form.set({ model: chosen })}
      />
    </AddModelDialog>
  );
}

/**
 * The shape that form.control('photo') is spread into, so the box acts as a field like any other.
 */
type PhotoProps = {
  ref: (view: View | null) => void;
  /** Its stored name. */
  value: string;
  /**
   * Called with the stored name once the upload is done, not with the picked file.
   */
  onChange: (name: string) => void;
  error?: string;
};

/**
 * Shows one of three things, tested in this order: the indicator while sending, the stored
 * picture, or the invitation to add one. Sending comes first so that replacing a photo shows
 * progress and not the old picture. The box can't be pressed meanwhile, which prevents a second
 * upload from starting here.
 */
function PhotoBox({ ref, value, onChange, error }: PhotoProps) {
  const styles = useStyles();
  const strings = useStrings();
  const { told, message } = useFieldMessage({ error, required: !value });
  // The name reaches the form only after uploadFile resolves; if it fails, onChange isn't called
  // and the earlier value stays.
  const { ask, isSending, sheet } = useUpload({
    store: async (file) => onChange((await uploadFile(file)).EncryptedName),
  });
  return (
    <View ref={ref} style={styles.photoField}>
      <Pressable
        onPress={ask}
        disabled={isSending}
        accessibilityRole="button"
        accessibilityLabel={strings.ADD_MODEL_PHOTO}
        {...told}
        aria-busy={isSending}
        style={({ pressed }) => [
          styles.photo,
          !!error && styles.missing,
          !!value && styles.filled,
          pressed && styles.pressed,
        ]}
      >
        {isSending ? (
          <LoadingIndicator size="large" />
        ) : value ? (
          <CachedImage uri={value} baseURL={API.BASE_STORAGE_URL} style={styles.picture} />
        ) : (
          <>
            <Icon name="camera" size={28} color={COLORS.PRIMARY} />
            <AppText size={13}>
              <Asterisk size={13} />
              {strings.ADD_MODEL_PHOTO}
            </AppText>
          </>
        )}
      </Pressable>
      {message}
      {sheet}
    </View>
  );
}

/**
 * The order in the style array matters: filled comes after missing, so its border colour wins when
 * a photo is present. The box has a fixed height, so it doesn't jump between its three contents.
 */
const useStyles = createStyles(() => ({
  photoField: { marginBottom: grw(8) },
  photo: {
    height: grw(110),
    alignItems: 'center',
    justifyContent: 'center',
    gap: grw(6),
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: COLORS.GRAY,
    borderRadius: grw(12),
  },
  missing: { borderColor: COLORS.RED },
  filled: { borderStyle: 'solid', borderColor: COLORS.LINE },
  picture: { width: '90%', height: '90%' },
  pressed: { opacity: 0.6 },
}));
