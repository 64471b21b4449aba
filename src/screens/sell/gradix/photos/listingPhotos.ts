/*
 * Keeps one set of uploads at module level for the listing in progress: the car's photos, the
 * covers and the licence. Changes in the uploads pass through keep into the draft in the store.
 * The set counts as current while the draft's carPhotos is the very array that keep wrote last;
 * otherwise listingPhotos builds a new set from the draft. When the user leaves, the uploads are
 * paused and the set is dropped.
 */
import { createUploads } from '@/data/media/uploads';
import { keepDraft } from '@/data/navigation/drafts';
import { store } from '@/data/store';
import { setCarPhotos } from '@/data/store/gradixListing';
import { onUserLeft } from '@/data/userLeft';

import { listingOf } from '../listing';
import { carPhotos, coverPhotos, hasCovers, licencePhotos, storedPhotos } from './photoDraft';

const draftNow = () => store.getState().gradixListing;

/** The photos of the listing in progress; they keep uploading into its draft while another step is shown. */
function takePhotos() {
  const car = createUploads({ service: 'aiPhoto' });
  const covers = createUploads({ service: 'aiPhoto' });
  const licence = createUploads({ service: 'aiPhoto' });
  const all = [car, covers, licence];
  const draft = draftNow();
  car.restore(storedPhotos(draft.carPhotos), 5);
  covers.restore(storedPhotos(draft.coverImages), 2);
  licence.restore(storedPhotos(draft.licensePhotos), 2);

  const contents = () =>
    all.map((one) => one.rows().map(({ place, stored }) => `${place} ${stored?.EncryptedName}`)).join();
  let written = draft.carPhotos;
  let kept = contents();
  // Compares by reference, so a write to carPhotos from elsewhere ends this set even if the photos
  // are equal.
  const isCurrent = () => draftNow().carPhotos === written;

  function keep() {
    // Another listing has begun.
    if (!isCurrent()) return all.forEach((one) => one.pause());
    // A notification that changes neither a place nor a stored name must not dispatch again.
    if (contents() === kept) return;
    kept = contents();
    const now = draftNow();
    const listing = listingOf(now, store.getState().login.loginUser?.RoleID);
    store.dispatch(
      setCarPhotos({
        carPhotos: carPhotos(car.rows(), now, listing),
        coverImages: hasCovers(listing) ? coverPhotos(covers.rows(), listing) : null,
        licensePhotos: listing.isAi ? licencePhotos(licence.rows()) : null,
      }),
    );
    // Read back after the dispatch: without this, isCurrent would take the set's own write for
    // another listing's and the next keep would pause the uploads.
    written = draftNow().carPhotos;
  }
  all.forEach((one) => one.subscribe(keep));
  return { car, covers, licence, isCurrent, keep };
}

type Photos = ReturnType<typeof takePhotos>;
const uploadsOf = (photos?: Photos) => (photos ? [photos.car, photos.covers, photos.licence] : []);

let photos: Photos | undefined;
onUserLeft(() => {
  uploadsOf(photos).forEach((one) => one.pause());
  photos = undefined;
});

keepDraft(() => {
  const kept = photos;
  return () => {
    photos = kept;
    uploadsOf(kept).forEach((one) => one.resume());
    // One may have arrived while another listing was in the way.
    kept?.keep();
  };
});

const currentPhotos = () => (photos?.isCurrent() ? photos : undefined);

export const listingPhotos = () => (photos = currentPhotos() ?? takePhotos());

/** All photos sent with the listing; none before the photos step was opened. */
export const listingPhotoRows = () => uploadsOf(currentPhotos()).flatMap((one) => one.rows());
