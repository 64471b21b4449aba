/*
 * Lets the seller choose where the car stands, shows that place on a map and opens the dialog for
 * adding one. The chosen place belongs to the form, while the list of places is a local copy that
 * reload fetches again. The text typed for a new place is kept here too, so closing the dialog
 * does not lose it; onClear empties it.
 */
import { useState } from 'react';

import { AppText, Row, useStrings } from '@/components/base';
import { IconButton } from '@/components/buttons/IconButton';
import { ListField } from '@/components/forms/ListField';
import { AddLocationModal } from '@/components/location/AddLocationModal';
import { MapEmbedView } from '@/components/location/MapEmbedView';
import { SectionTitle } from '@/components/selling/SectionTitle';
import { getAdMeta } from '@/data/api/services/home';
import { COLORS, PICKER_ID } from '@/data/constants';
import { store } from '@/data/store';
import { showToast } from '@/data/toast';
import type { UserLocation } from '@/data/types';
import type { CarPlace } from '@/data/vehicle/carForm';

import type { ListingFormHandle } from './listingForm';

/**
 * With 0 or 1 places the button opens the dialog; with 2 it shows a toast instead.
 */
const MOST_PLACES = 2;
/**
 * Shared by the first render and by onClear, so it must not be changed in place; each edit copies
 * typed.
 */
const nothing = { name: '', street: '', map: '' };

const nameOf = ({ LocationName, StreetAddress }: CarPlace) => `${LocationName} - ${StreetAddress}`;

/** Where buyers find a company's new car: one of its saved places, or a new one. */
export function PlaceFields({ form, saved }: { form: ListingFormHandle; saved: UserLocation[] }) {
  const strings = useStrings();
  // The prop gives only the first value. Later changes of saved do not arrive here; reload is what
  // renews the list.
  const [places, setPlaces] = useState(saved);
  const [isAdding, setAdding] = useState(false);
  const [typed, setTyped] = useState(nothing);
  const { place } = form.values;
  const close = () => setAdding(false);

  async function reload() {
    // The places come along with the other lists for ads; the rest of the answer is not used.
    const answer = await getAdMeta(store.getState().login.loginUser?.UserID);
    showToast(strings.ADDED_SUCCESSFULLY);
    const next = answer?.UserLocation;
    // Without places in the answer, the old list stays.
    if (!next) return;
    setPlaces(next);
    // places is still the list from before setPlaces, as new state arrives with the next render.
    // So the first place ever added is chosen at once, from 0 to 1, while a second one leaves the
    // seller's choice alone.
    if (!places.length && next[0]) form.set({ place: next[0] });
  }

  return (
    <>
      <Row justify="space-between">
        <SectionTitle icon="location" text={strings.CAR_LOCATION} isAi={false} />
        <IconButton
          icon="locationPlus"
          color={COLORS.PRIMARY}
          label={strings.ADD_LOCATION}
          onPress={() => (places.length < MOST_PLACES ? setAdding(true) : showToast(strings.TWO_LOCATIONS))}
        />
      </Row>
      <ListField
        label={strings.CAR_LOCATION}
        kind={PICKER_ID.CAR_LOCATION}
        options={places}
        names={[place && nameOf(place), place && nameOf(place)]}
        onChoose={(chosen) => form.set({ place: chosen })}
      />
      {place && (
        <>
          <MapEmbedView embedLink={place.EmbededLink} zoomValue={0.83} />
          <AppText size={14} weight="bold">
            {place.StreetAddress}
          </AppText>
          <AppText size={14}>{place.LocationName}</AppText>
        </>
      )}
      <AddLocationModal
        isVisible={isAdding}
        locations={places}
        reloadLocations={() => void reload()}
        name={typed.name}
        onChangeName={(name) => setTyped({ ...typed, name })}
        street={typed.street}
        onChangeStreet={(street) => setTyped({ ...typed, street })}
        embedLink={typed.map}
        onChangeEmbedLink={(map) => setTyped({ ...typed, map })}
        onClose={close}
        onDone={close}
        onClear={() => setTyped(nothing)}
        onSaved={() => void reload()}
      />
    </>
  );
}
