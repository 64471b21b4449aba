/*
 * Shows the dialog in which a user adds or changes a location, and sends it to the server. The
 * typed texts belong to the caller and come in as props; the form hook is given empty values and
 * serves for the check, the marks and the busy state. A submit goes through `checkLocation` to
 * `send`, which adds or updates, reports the success with `onSaved` and returns `leave` to close
 * and clear. The ways out differ: the cross and Cancel also clear the caller's texts, the system
 * back does not.
 */
import { View } from 'react-native';

import { AppText, createStyles, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { ModalFrame } from '@/components/dialogs/ModalFrame';
import { useForm, type Errors } from '@/components/forms/useForm';
import { TextField } from '@/components/inputs/TextField';
import type { FormID } from '@/data/api/sendOnce';
import { addLocation, updateLocation } from '@/data/api/services/locations';
import { tellEarlierEntry } from '@/data/api/tellEarlier';
import { COLORS, grw } from '@/data/constants';
import { useAppSelector } from '@/data/store/hooks';
import { missingFieldsToast } from '@/data/toast';
import type { UserLocation } from '@/data/types';
import { isEmptyValue, plainOf } from '@/data/utils/values';

type AddLocationModalProps = {
  isVisible: boolean;
  /** Those that the user has already: a retry must not mistake one of them for the new one. */
  locations?: readonly UserLocation[];
  /**
   * Called when adding turns up an earlier location instead of a new one.
   */
  reloadLocations?: () => void;
  /**
   * Any truthy value means edit mode, which selects the update request and the button's label.
   */
  isEdit?: boolean | number;
  /** Edit mode: the location's `UserLocationID`. */
  locationID?: number | null;
  /** Edit mode: the location's `EncryptedLink`. */
  encryptedLink?: string | null;
  name: string;
  onChangeName: (text: string) => void;
  street: string;
  onChangeStreet: (text: string) => void;
  embedLink: string;
  onChangeEmbedLink: (text: string) => void;
  /** The close icon, and with false the system back. */
  onClose: (isVisible?: false) => void;
  /** Cancel, and once the server has the location. */
  onDone: () => void;
  /**
   * Called after the cross, Cancel and a completed save, but not after the system back.
   */
  onClear: () => void;
  /** The server has accepted the location. */
  onSaved: (saved: true) => void;
};

type Named = { name: string; street: string };

/**
 * The form starts from these values and is reset to them. They never hold what was typed.
 */
const nothing: Named = { name: '', street: '' };

/**
 * Gives the key of the message, or undefined for a usable text. Blanks alone count as empty: "  "
 * trims to "". The fallback to "" keeps a null from turning into the word "null", which would
 * pass.
 */
const required = (text: unknown) => (String(plainOf(text) ?? '').trim() ? undefined : 'FIELD_REQUIRED');

/**
 * The keys have to match the names given to `form.mark`. The embed link is not checked and may
 * stay empty.
 */
const checkLocation = ({ name, street }: Named): Errors<Named> => ({
  name: required(name),
  street: required(street),
});

/** Adds one of the user's named locations, or changes one. The caller holds the texts. */
export function AddLocationModal(props: AddLocationModalProps) {
  const { name, street, onClose, onClear } = props;
  const s = useStyles();
  const strings = useStrings();
  const userID = Number(useAppSelector((state) => state.login.loginUser?.UserID));
  // The check ignores the form's own values and reads the current props, since those hold the
  // texts.
  const form = useForm({ initial: nothing, check: () => checkLocation(props), send });

  function clear() {
    form.stop();
    form.reset(nothing);
    onClear();
  }

  // Cancel runs this directly, while `send` returns it after a successful save.
  function leave() {
    props.onDone();
    clear();
  }

  // The form's values and the abort signal go unused here. The form's ID is passed on when adding,
  // not when updating.
  async function send(_: Named, __: AbortSignal, formID: FormID) {
    // The server writes these words for no name at all.
    if (isEmptyValue(name) || isEmptyValue(street)) return missingFieldsToast();
    // Both texts are trimmed here, so " Showroom " is sent as "Showroom" while the field keeps
    // what was typed. The embed link goes out as it is.
    const location = {
      EmbededLink: props.embedLink,
      LocationName: name.trim(),
      StreetAddress: street.trim(),
      ModifiedBy: userID,
      UserProfileID: userID,
      IsMobileApp: true,
    } as const;
    if (props.isEdit) {
      // An update needs `locationID` from the caller; the cast only satisfies the type. The same
      // encrypted link is sent under two names.
      await updateLocation({
        ...location,
        UserLocationID: props.locationID as number,
        EncryptedLink: props.encryptedLink,
        link: props.encryptedLink,
      });
    } else {
      // A result here is a location that existed before. The caller then reloads its list and the
      // user is told that location's name; `onSaved` is skipped, as nothing new was saved.
      const earlier = await addLocation(location, props.locations ?? [], formID);
      if (earlier) {
        props.reloadLocations?.();
        return tellEarlierEntry(earlier.LocationName);
      }
    }
    props.onSaved(true);
    return leave;
  }

  return (
    <ModalFrame
      isVisible={props.isVisible}
      isLoading={form.isBusy}
      onClose={() => {
        // The false tells the caller that this was the system back. Only the form is reset, so the
        // texts stay for the next opening unless the caller empties them.
        onClose(false);
        form.reset(nothing);
      }}
      onCross={() => {
        // Passes no argument, unlike the system back, and then clears the caller's texts as well.
        onClose();
        clear();
      }}
      title={strings.ADD_LOC}
    >
      <View style={s.content}>
        <TextField
          {...form.mark('name')}
          label={strings.LOCATION_NAME}
          value={name}
          onChangeText={props.onChangeName}
          kind="place"
        />
        <TextField
          {...form.mark('street')}
          label={strings.LOCATION_STREET}
          value={street}
          onChangeText={props.onChangeStreet}
          kind="place"
        />
        <TextField
          label={strings.EMBED_LINK}
          value={props.embedLink}
          onChangeText={props.onChangeEmbedLink}
          kind="link"
        />
        <AppText size={12} color={COLORS.GRAY} align="center">
          {strings.EMBED_LINK_HINT}
        </AppText>
        <View style={s.buttons}>
          <AppButton kind="quiet" label={strings.CANCEL} onPress={leave} style={s.button} />
          <AppButton
            kind="secondary"
            label={props.isEdit ? strings.UPDATE : strings.ADD}
            isBusy={form.isBusy}
            onPress={form.submit}
            style={s.button}
          />
        </View>
      </View>
    </ModalFrame>
  );
}

/**
 * With `flex: 1` both buttons get the same width, however long their labels are.
 */
const useStyles = createStyles((d) => ({
  content: { paddingHorizontal: grw(16), paddingBottom: grw(16) },
  buttons: { flexDirection: d.row, gap: grw(12), marginTop: 20 },
  button: { flex: 1 },
}));
