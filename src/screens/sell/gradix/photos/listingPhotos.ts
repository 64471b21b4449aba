import { createUploads } from '@/data/media/uploads';
import { store } from '@/data/store';
import { saveGradixCarPhotos } from '@/data/store/gradixListing';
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
  const isCurrent = () => draftNow().carPhotos === written;

  function keep() {
    // Another listing has begun.
    if (!isCurrent()) return all.forEach((one) => one.pause());
    if (contents() === kept) return;
    kept = contents();
    const now = draftNow();
    const listing = listingOf(now, store.getState().login.loginUser?.RoleID);
    store.dispatch(
      saveGradixCarPhotos({
        carPhotos: carPhotos(car.rows(), now, listing),
        coverImages: hasCovers(listing) ? coverPhotos(covers.rows(), listing) : null,
        licensePhotos: listing.isAI ? licencePhotos(licence.rows()) : null,
      }),
    );
    written = draftNow().carPhotos;
  }
  all.forEach((one) => one.subscribe(keep));
  return { car, covers, licence, isCurrent, keep };
}

type Photos = ReturnType<typeof takePhotos>;
const uploadsOf = ({ car, covers, licence }: Photos) => [car, covers, licence];

/** Of each listing: the user may return to one that a link has interrupted. */
let begun: Photos[] = [];
onUserLeft(() => {
  begun.flatMap(uploadsOf).forEach((one) => one.pause());
  begun = [];
});

const currentPhotos = () => begun.findLast((one) => one.isCurrent());

let latest: Photos | undefined;
store.subscribe(() => {
  const current = currentPhotos();
  if (current === latest) return;
  latest = current;
  if (!current) return;
  uploadsOf(current).forEach((one) => one.resume());
  // One may have arrived after the interruption.
  current.keep();
});

export function listingPhotos() {
  const current = currentPhotos() ?? takePhotos();
  if (!begun.includes(current)) begun.push(current);
  return current;
}

/** All photos sent with the listing; none before the photos step was opened. */
export function listingPhotoRows() {
  const current = currentPhotos();
  return current ? uploadsOf(current).flatMap((one) => one.rows()) : [];
}
