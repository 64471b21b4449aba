import { requests, serve } from '@/data/api/fakeServer';

import { STATIC_SCREEN_ID } from '@/data/constants/ids';
import { CustomToast } from '@/data/toast';
import { choosePhotos } from '@/platform/filePicker';

import { filterCarAdImages, pickImageFromGallery } from '.';

jest.mock('@/data/toast', () => ({ CustomToast: jest.fn() }));
jest.mock('@/platform/filePicker', () => ({ choosePhotos: jest.fn(), preparePickers: jest.fn() }));
// The beginning of a JPEG file, then the path.
const mockContent = (path: string) => btoa(`\xff\xd8\xff${path}`);
jest.mock('@/platform/readFile', () => ({ readFileBase64: async (path: string) => mockContent(path) }));
jest.spyOn(console, 'warn').mockImplementation(() => {});

let state: Record<string, unknown>;
const setState = (update: (state: any) => any) => {
  state = update(state);
};
const photos = (...names: string[]) =>
  jest.mocked(choosePhotos).mockResolvedValue(names.map((name) => ({ path: name, mime: 'image/png', name })));
const toasts = () => jest.mocked(CustomToast).mock.calls.flat();
const idle = { imageLoaderState: false, ecoIsLoading: false, isImageUploadModalVisible: false };

beforeEach(() => {
  state = { own: 1 };
  jest.clearAllMocks();
  serve(() => ({ body: [{ EncryptedName: 'stored', OriginalName: 'x' }] }));
});

test('a batch goes up in its order, one at a time', async () => {
  photos('1', '2');
  let running = 0;
  serve(async () => {
    expect(++running).toBe(1);
    await Promise.resolve();
    running--;
    return { body: [{ EncryptedName: 'stored' }] };
  });
  await pickImageFromGallery(setState, 'photo', STATIC_SCREEN_ID.PRO_CAR_FORM, 1, false, true, 2);
  expect(requests.map(({ body }) => body[0].imageDataUrl)).toEqual([
    `data:image/jpeg;base64,${mockContent('1')}`,
    `data:image/jpeg;base64,${mockContent('2')}`,
  ]);
  expect(state).toMatchObject({ own: 1, ...idle, imageEncryptedObj: { EncryptedName: 'stored' } });
});

test.each([
  [3, ['You can select (3) more photos to upload']],
  [0, []],
])('four pictures where %i are allowed: none goes up', async (uploadCount, expected) => {
  photos('1', '2', '3', '4');
  await pickImageFromGallery(setState, 'photo', undefined, 1, false, true, uploadCount);
  expect(requests).toEqual([]);
  expect(toasts()).toEqual(expected);
  expect(state).toMatchObject(idle);
});

test.each([
  ['the AI listing tells once', STATIC_SCREEN_ID.ECO_CAR_FORM, false, 1],
  ['other screens tell each time', undefined, false, 2],
  ['a document tells too', STATIC_SCREEN_ID.DEALERSHIP_PRIVATE_CERTIFICATE, false, 2],
])('failed uploads: %s', async (_, screenID, isFromAppointment, times) => {
  photos('1.png', '2.png');
  serve(() => 'offline');
  await pickImageFromGallery(setState, 'photo', screenID, 1, isFromAppointment, true, 5);
  expect(requests).toHaveLength(2);
  expect(toasts()).toHaveLength(times);
  expect(state).toMatchObject(idle);
});

test('a certificate keeps its own name', async () => {
  photos('scan.final.png');
  serve(() => ({ body: { CommercialImageEncryptedName: 'stored' } }));
  await pickImageFromGallery(setState, 'photo', STATIC_SCREEN_ID.DEALERSHIP_PRIVATE_CERTIFICATE, 2);
  expect(requests[0].body).toMatchObject({
    CerificateType: 2,
    LicenceImageEXT: 'final',
    CommercialImageOrignalName: 'scan.final.png',
    CommercialImageURL: mockContent('scan.final.png'),
  });
  expect(state.imageEncryptedObj).toMatchObject({ EncryptedName: 'stored', ImageEXT: 'final' });
});

test('a closed gallery says nothing, a broken one says why', async () => {
  jest.mocked(choosePhotos).mockResolvedValueOnce(null);
  await pickImageFromGallery(setState, 'photo');
  expect(toasts()).toEqual([]);
  jest.mocked(choosePhotos).mockRejectedValueOnce(new Error('No access'));
  await pickImageFromGallery(setState, 'photo');
  expect(toasts()).toEqual(['Error: No access']);
  expect(state).toMatchObject(idle);
});

test('the slider starts on the cover', async () => {
  await filterCarAdImages(null, setState, [{ EncryptedName: 'a' }]);
  expect(state).toEqual({ own: 1 });
  await filterCarAdImages(null, setState, [
    { EncryptedName: 'a' },
    { EncryptedName: 'b', IsPrimaryImage: 1 },
  ]);
  expect(state).toMatchObject({ primaryImageIndex: 1, imagesIndex: 1 });
});
