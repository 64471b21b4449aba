/*
 * Lets the user add and arrange the photos of a listing between its details and its notes. The
 * uploads come from listingPhotos and are handed to one set of slots each for the car, the covers
 * and the licence. The kind of listing decides which tiles and sections appear, and whether the
 * step demands a full set of car photos. The next button and the step bar share goOn, so both meet
 * the same check.
 */
import { useState } from 'react';

import { useStrings } from '@/components/base';
import { PhotoSlotGrid } from '@/components/photos/PhotoSlotGrid';
import { CarPhotos } from '@/components/selling/photos/CarPhotos';
import { LicencePhotos } from '@/components/selling/photos/LicencePhotos';
import { PhotoAdvice } from '@/components/selling/photos/PhotoAdvice';
import { CAR_TILES, LICENCE_TILES } from '@/components/selling/photos/tiles';
import { usePhotoStep } from '@/components/selling/photos/usePhotoStep';
import { SectionTitle } from '@/components/selling/SectionTitle';
import { usePhotoSlots } from '@/data/media/usePhotoSlots';
import { navigate } from '@/data/navigation';
import { store } from '@/data/store';
import { updateGradixDraft } from '@/data/store/gradixListing';

import { useDraft, useListing } from '../listing';
import { ListingStep } from '../ListingStep';
import { listingPhotoRows, listingPhotos } from './listingPhotos';
import { COVER_TILES, hasCovers, PLAIN_TILES } from './photoDraft';

/** The photos of a listing: those of the inspection or of the ad, and new ones. */
export function GradixPhotosScreen() {
  const strings = useStrings();
  const listing = useListing();
  const { isAi } = listing;
  // startListing sets this flag in the draft, and closing the advice clears it there, so it
  // doesn't come back on a later render.
  const { showAdviceNote } = useDraft();
  // The state keeps the uploads of the first render; calling listingPhotos on each render could
  // swap them under the slots.
  const [uploads] = useState(listingPhotos);
  const photos = usePhotoSlots({
    tiles: isAi ? CAR_TILES : PLAIN_TILES,
    hasMore: true,
    uploads: uploads.car,
  });
  // Covers and licence slots are set up even when their sections are hidden, because hooks must
  // run in the same order on each render.
  const covers = usePhotoSlots({ tiles: COVER_TILES, uploads: uploads.covers });
  const licence = usePhotoSlots({ tiles: LICENCE_TILES, uploads: uploads.licence });
  // The first places, as many as CAR_TILES has, must each hold a photo; extra photos further back
  // don't make up for a gap.
  const isComplete = photos.slots.slice(0, CAR_TILES.length).every(({ photo }) => photo);
  // Only an AI ad has to be complete; for other listings the condition is true from the start.
  const step = usePhotoStep(!isAi || isComplete, listingPhotoRows);

  function goOn() {
    if (step.isReady()) navigate('GradixCarNotes');
  }

  return (
    <ListingStep
      step="photos"
      onChangeStep={(next) => (next === 'details' ? navigate('GradixCarDetail') : goOn())}
      next={{ text: strings.NEXT, onPress: goOn }}
      overlay={
        <PhotoAdvice
          isVisible={showAdviceNote}
          onClose={() => void store.dispatch(updateGradixDraft({ showAdviceNote: false }))}
        />
      }
    >
      {hasCovers(listing) && (
        <>
          <SectionTitle icon="image" text={strings.COVER_IMAGES} isAi={false} />
          <PhotoSlotGrid photos={covers} columns={2} isReplacing />
        </>
      )}
      <CarPhotos
        photos={photos}
        isAi={isAi}
        {...step.mark}
        canArrange={isAi ? isComplete : photos.rows.length > 1}
      />
      {isAi && listing.isIndividual && <LicencePhotos photos={licence} />}
    </ListingStep>
  );
}
