/*
 * Checks how a draft and a role together decide the title, the first step and the starting photos
 * of a listing. Each case lays a few changed fields over the store's draft and passes the result
 * through listingOf, whose answer the step and photo functions work from. Nothing is dispatched,
 * so the cases don't affect one another.
 */
import { store } from '@/data/store';
import type { GradixDraft } from '@/data/store/gradixListing';
import { english } from '@/data/strings/english';
import type { AdImage } from '@/data/types';

import { listingOf } from './listing';
import { startingPhotos } from './photoSlots';
import { listingTitle, stepBefore, stepLabels } from './steps';

const draftOf = (change: Partial<GradixDraft>): GradixDraft => ({
  ...store.getState().gradixListing,
  ...change,
});

const used = { isUsed: true };
const edit = { isEdit: true };

// The number is the role: 2 for a showroom, 4 for a dealership. The last column is the step before
// the details, which an edit doesn't have. An isUsed of 0 counts as new just as false does, while
// null counts as neither.
test.each<[string, Partial<GradixDraft>, number, string, string, string | undefined]>([
  ['a used car', used, 2, 'GRADIX', 'Gradix', 'report'],
  ['a new car of a showroom', { isUsed: false }, 2, 'NEW_CAR', 'New car', 'report'],
  ['a new car of a dealership', { isUsed: false }, 4, 'GRADIX', 'Gradix', 'report'],
  ['an ad that says neither', { ...edit, isUsed: null }, 2, 'GRADIX', 'Gradix', undefined],
  ['a showroom edits a new car', { ...edit, isUsed: 0 }, 2, 'NEW_CAR', 'New car', undefined],
  ['an AI ad', { ...edit, isAi: 1, isUsed: 0 }, 1, 'FREE_AD', 'Details & Options', undefined],
  ['a dealership edits one', { ...edit, isAi: 1 }, 4, 'ECO_TEXT', 'Details & Options', undefined],
])('%s', (_, change, role, title, firstStep, before) => {
  const listing = listingOf(draftOf(change), role);
  expect(listingTitle(listing)).toBe(title);
  expect(stepLabels(listing, english)[0]).toBe(firstStep);
  expect(stepBefore('details', listing)).toBe(before);
});

const image = (name: string, more: Partial<AdImage> = {}): AdImage => ({ EncryptedName: name, ...more });
/**
 * Spreading a text gives one image per letter: 'abc' makes images named a, b and c.
 */
const images = (names: string) => [...names].map((name) => image(name));

// Each letter of the expected text is a photo and each dash an empty slot. Three photos are filled
// up to the five fixed slots before the earlier ad's are added, hence 'abc--xy'.
test.each<[string, Partial<GradixDraft>, string]>([
  ['seven of the inspection', { ...used, listedCar: { Gallery: images('abcdefg') } }, 'abcdefg'],
  ['three leave two places', { ...used, listedCar: { Gallery: images('abc') } }, 'abc--'],
  [
    'those of an earlier ad stand behind',
    { ...used, listedCar: { Gallery: images('abc') }, formerAd: { AdImages: images('xy') } },
    'abc--xy',
  ],
  [
    'an edited ad, without the licence',
    { ...edit, listedCar: { AdImages: [image('l', { AIImageTypeID: 100 }), ...images('ab')] } },
    'ab---',
  ],
  ['a new car', { isUsed: false }, '-----'],
])('photos: %s', (_, change, expected) => {
  const draft = draftOf(change);
  const { carPhotos } = startingPhotos(draft, listingOf(draft, 1));
  expect(carPhotos.map(({ imageURI }) => imageURI ?? '-').join('')).toBe(expected);
  // Photos from an inspection carry the mark; those of an edited ad and empty slots don't.
  expect(!!carPhotos[0].IsGradixImage).toBe(!!change.isUsed);
});

test('covers belong to a dealership, the licence to an AI ad', () => {
  const draft = draftOf({
    ...edit,
    isAi: true,
    listedCar: {
      PostID: 7,
      WebCoverImageEncryptedName: 'web',
      MobileCoverImageEncryptedName: 'null',
      AdImages: [image('back', { AIImageTypeID: 101, AdImageId: 5 })],
    },
  });
  const { coverImages, licensePhotos } = startingPhotos(draft, listingOf(draft, 4));
  // The text 'null' counts as no image, so the mobile cover is an empty slot.
  expect(coverImages).toMatchObject([{ imageURI: 'web', PostID: 7 }, { imageURI: null }]);
  // Type 101 is the second side, so the photo stays in second place although the first is missing.
  expect(licensePhotos).toMatchObject([{ imageURI: null }, { imageURI: 'back', AdImageId: 5 }]);
  expect(startingPhotos(draftOf(used), listingOf(draftOf(used), 1))).toMatchObject({
    coverImages: null,
    licensePhotos: null,
  });
});
