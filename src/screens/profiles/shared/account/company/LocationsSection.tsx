/*
 * Lists the company's locations with a map each and lets the user add, edit or delete them.
 * useLocations holds the list and reloads it; the section itself only remembers which location is
 * being edited or deleted, and that choice opens the matching dialog. After a change the list is
 * fetched again instead of being patched locally, and the toast comes after that.
 */
import { useEffect, useReducer, useState } from 'react';
import { View } from 'react-native';

import { AppText, createStyles, Row, useStrings } from '@/components/base';
import { IconButton } from '@/components/buttons/IconButton';
import { ConfirmationDialog } from '@/components/dialogs/ConfirmationDialog';
import { FailedNotice } from '@/components/layout/FailedNotice';
import { AddLocationModal } from '@/components/location/AddLocationModal';
import { MapEmbedView } from '@/components/location/MapEmbedView';
import { EditableSectionTitle } from '@/components/profile/EditableSectionTitle';
import { getAdMeta } from '@/data/api/services/home';
import { deleteLocation } from '@/data/api/services/locations';
import { COLORS, grw } from '@/data/constants';
import { useIsScreenInFront } from '@/data/navigation/screenFocus';
import { showToast } from '@/data/toast';
import type { UserLocation } from '@/data/types';

import { useProfilePage } from '../../profileContext';

/**
 * The limit applies to adding: with one location the title opens the dialog, with two it shows a
 * toast. Editing and deleting aren't affected.
 */
const MOST = 2;

/** Where the company's cars can be seen. */
export function LocationsSection() {
  const styles = useStyles();
  const strings = useStrings();
  const { locations, hasFailed, reload } = useLocations();
  const [edited, setEdited] = useState<UserLocation | 'new'>();
  const [deleted, setDeleted] = useState<UserLocation>();

  // The order matters: the question closes once the deletion has succeeded, and the toast waits
  // for the reloaded list. If deleteLocation throws, deleted stays set, so the location is still
  // there for another try.
  async function remove(location: UserLocation) {
    try {
      await deleteLocation(location);
      setDeleted(undefined);
      await reload();
      showToast(strings.LOCATION_DELETED);
    } catch {
      showToast(strings.SOMETHING_WENT_WRONG);
    }
  }

  return (
    <>
      <EditableSectionTitle
        title={strings.LOCATION}
        isAdding
        // How many there are decides whether another one can be added.
        isBusy={!locations && !hasFailed}
        onPress={() => {
          // Without a list the number of locations is unknown, so the press loads it again rather
          // than opening the dialog.
          if (!locations) void reload();
          else if (locations.length >= MOST) showToast(strings.TWO_LOCATIONS);
          else setEdited('new');
        }}
      />
      {locations?.map((location) => (
        <View key={location.UserLocationID} style={styles.place}>
          <MapEmbedView embedLink={location.EmbededLink} />
          <Row gap={24} align="flex-start">
            <View style={styles.texts}>
              <AppText size={14} weight="bold">
                {location.LocationName}
              </AppText>
              <AppText size={13} color={COLORS.GRAY}>
                {location.StreetAddress}
              </AppText>
            </View>
            <IconButton
              icon="edit"
              size={20}
              color={COLORS.PRIMARY}
              label={`${strings.EDIT}: ${location.LocationName}`}
              onPress={() => setEdited(location)}
            />
            <IconButton
              icon="trash"
              size={20}
              color={COLORS.RED}
              label={`${strings.DELETE}: ${location.LocationName}`}
              onPress={() => setDeleted(location)}
            />
          </Row>
        </View>
      ))}
      {locations?.length === 0 && (
        <AppText align="center" color={COLORS.GRAY} style={styles.none}>
          {strings.NO_LOCATION_ADDED}
        </AppText>
      )}
      {hasFailed && !locations && <FailedNotice onRetry={() => void reload()} />}
      {edited && (
        <LocationDialog
          locations={locations}
          reload={() => void reload()}
          location={edited === 'new' ? undefined : edited}
          close={() => setEdited(undefined)}
          onSaved={async () => {
            // The toast's text depends on edited as it was when this callback was rendered.
            // Closing the dialog during the reload therefore doesn't turn one message into the
            // other.
            await reload();
            showToast(edited === 'new' ? strings.ADDED_SUCCESSFULLY : strings.EDITED_SUCCESSFULLY);
          }}
        />
      )}
      {deleted && (
        <ConfirmationDialog
          isVisible
          title={`${strings.DELETE}!`}
          question={strings.DEL_LOC}
          onConfirm={() => remove(deleted)}
          onClose={() => setDeleted(undefined)}
        />
      )}
    </>
  );
}

/**
 * Neither field is set before the first answer. The section reads that as loading and shows the
 * title as busy.
 */
type Loaded = { locations?: UserLocation[]; hasFailed?: boolean };

/**
 * An answer replaces the whole state, which also clears an earlier failure, and a null list
 * becomes an empty one. Without an answer the old list stays: two loaded locations followed by a
 * failed reload give those two plus hasFailed, and the notice is not drawn because a list exists.
 */
const withAnswer = (loaded: Loaded, answer: { UserLocation?: UserLocation[] | null } | undefined): Loaded =>
  answer ? { locations: answer.UserLocation ?? [] } : { ...loaded, hasFailed: true };

/** Other screens can change them too: they are reloaded whenever the profile gains focus. */
function useLocations() {
  const userID = useProfilePage().user?.UserID;
  const inFront = useIsScreenInFront();
  const [loaded, take] = useReducer(withAnswer, {});
  // Runs on mount and again when the focus or the user changes, and does nothing without focus or
  // a user ID.
  useEffect(() => {
    if (!inFront || !userID) return;
    // Each run has its own flag. Its cleanup sets the flag when focus is lost or the user changes,
    // so a late answer for the previous user can't replace the newer list.
    let isOutdated = false;
    void getAdMeta(userID).then((answer) => isOutdated || take(answer));
    return () => void (isOutdated = true);
  }, [inFront, userID]);
  // The promise resolves after the answer has been handed to the reducer, which is what lets
  // callers await it before their toast.
  return { ...loaded, reload: async () => take(await getAdMeta(userID)) };
}

/**
 * Without a location the dialog adds a new one; with it, the dialog edits that one.
 */
type DialogProps = {
  location?: UserLocation;
  locations?: UserLocation[];
  reload: () => void;
  close: () => void;
  onSaved: () => void;
};

function LocationDialog({ location, locations, reload, close, onSaved }: DialogProps) {
  // The three fields take their start values on mount only. That is enough because the dialog is
  // unmounted when edited is cleared, so the next opening starts from its own location, or from
  // empty strings for a new one.
  const [name, setName] = useState(location?.LocationName ?? '');
  const [street, setStreet] = useState(location?.StreetAddress ?? '');
  const [link, setLink] = useState(location?.EmbededLink ?? '');
  return (
    <AddLocationModal
      isVisible
      locations={locations}
      reloadLocations={reload}
      isEdit={!!location}
      locationID={location?.UserLocationID}
      encryptedLink={location?.EncryptedLink}
      name={name}
      onChangeName={setName}
      street={street}
      onChangeStreet={setStreet}
      embedLink={link}
      onChangeEmbedLink={setLink}
      onClose={close}
      onDone={close}
      onClear={() => {}}
      onSaved={onSaved}
    />
  );
}

const useStyles = createStyles(() => ({
  place: { marginBottom: grw(16) },
  texts: { flex: 1, gap: grw(2) },
  none: { paddingVertical: grw(16) },
}));
