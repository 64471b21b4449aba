/*
 * Checks the upload path against a fake server: which files `uploadFile` accepts, how the queue of
 * `createUploads` sends, retries, pauses and reorders rows, and how `useUploads` resends after the
 * app becomes active again. Each test first sets the server's answer with `serve` where it uploads
 * anything, and may swap it midway to make a later attempt end differently. Rows are read afresh
 * through `rows()` after each step, since the queue replaces them on every change.
 */
import { act, renderHook } from '@testing-library/react-native';
import { AppState } from 'react-native';

import { requests, serve } from '@/testing/fakeServer';
import { settled } from '@/testing/settled';

import { uploadFile } from './uploader';
import { createUploads } from './uploads';
import { useUploads } from './useUploads';

/**
 * Pads the beginning to 40 characters before encoding, so the content has a body after the bytes
 * that tell its kind.
 */
const base64 = (beginning: string) => btoa(beginning.padEnd(40, 'x'));
const photo = (name: string) => ({ name, path: name, base64: base64('\xff\xd8\xff') });
/**
 * An array with one record, as the photo service answers; `uploadFile` takes its first item.
 */
const answer = (name: string) => ({ body: [{ EncryptedName: `stored/${name}` }] });

test.each([
  ['a photo', '\x89PNG', {}, 'stored'],
  ['a photo of a phone', '\0\0\0\x18ftypheic', {}, 'stored'],
  ['a page that calls itself a photo', '<html>', {}, 'NOT_A_PICTURE'],
  ['a document in place of a photo', '%PDF-1', {}, 'NOT_A_PICTURE'],
  ['a document', '%PDF-1', { isDocument: true }, 'stored'],
])('%s', async (_, beginning, options, expected) => {
  serve(() => answer('x'));
  const outcome = await uploadFile({ name: 'x.jpg', base64: base64(beginning) }, options).then(
    () => 'stored',
    ({ problem }) => problem,
  );
  expect(outcome).toBe(expected);
  // A refused file must cost no request: its content is checked before the service is called.
  expect(requests).toHaveLength(expected === 'stored' ? 1 : 0);
});

test('a large file is refused before it is read; an empty answer is a failure', async () => {
  serve(() => ({ body: [] }));
  // 3e7 bytes exceed the limit of 20 * 1024 * 1024 = 20,971,520. The source has only a path, so
  // the refusal rests on `size` alone.
  await expect(uploadFile({ name: 'x', path: 'x', size: 3e7 })).rejects.toMatchObject({
    problem: 'PICTURE_TOO_LARGE',
  });
  await expect(uploadFile(photo('x'))).rejects.toMatchObject({ problem: 'UPLOAD_FAILED' });
});

test('photos keep their order; a failed one waits for its retry and holds up no other', async () => {
  let isBroken = true;
  serve(() => {
    // The newest request is the one being answered; its body is a list with one picture record.
    const name = requests[requests.length - 1].body[0].OriginalName;
    return name === 'b' && isBroken ? 'offline' : answer(name);
  });
  const uploads = createUploads();
  // A stored name hides the state, so 'failed' or 'waiting' shows only for rows that have no
  // uploaded photo yet.
  const states = () => uploads.rows().map(({ state, stored }) => stored?.EncryptedName ?? state);
  uploads.add([photo('a'), photo('b'), photo('c')]);
  // `add` starts the first upload before it returns, so 'a' is already sending without any wait.
  expect(states()).toEqual(['sending', 'waiting', 'waiting']);
  await settled();
  expect(states()).toEqual(['stored/a', 'failed', 'stored/c']);
  isBroken = false;
  uploads.rows()[1].retry();
  await settled();
  expect(states()).toEqual(['stored/a', 'stored/b', 'stored/c']);
  // Moving index 2 to 0 gives c, a, b; the row then removed at index 1 is 'a'.
  uploads.move(2, 0);
  uploads.rows()[1].remove();
  expect(states()).toEqual(['stored/c', 'stored/b']);
});

test('a removed photo makes way for the next, a paused one goes again', async () => {
  // This answer never comes, so only an abort can end the upload and free the queue.
  serve(() => new Promise(() => {}));
  const uploads = createUploads();
  uploads.add([photo('a'), photo('b')]);
  await settled();
  // Removing the row being sent also drops its source. The aborted upload finds none, puts nothing
  // back, and the queue goes on to 'b'.
  uploads.rows()[0].remove();
  await settled();
  expect(uploads.rows()).toMatchObject([{ uri: 'b', state: 'sending' }]);
  // Pausing aborts as well but keeps the source, so the row returns to 'waiting' instead of
  // 'failed'.
  uploads.pause();
  await settled();
  expect(uploads.rows()[0].state).toBe('waiting');
  serve(() => answer('b'));
  uploads.resume();
  await settled();
  expect(uploads.rows()[0].stored?.EncryptedName).toBe('stored/b');
});

test.each(['before', 'after'])(
  'an upload that a locked phone cut off goes again, whether that shows %s the phone is unlocked',
  async (time) => {
    let cutOff!: () => void;
    // Keeps the request open until `cutOff` is called, so that the test chooses when the failure
    // arrives.
    serve(() => new Promise((resolve) => (cutOff = () => resolve('offline'))));
    const { result } = renderHook(() => useUploads());
    await act(async () => result.current.add([photo('a')]));
    await act(settled);
    // Applies to the next request; the open one still ends through `cutOff`.
    serve(() => answer('a'));
    // Calls the handler that the hook registered last, the second argument of `addEventListener`,
    // as if the app had become active.
    const unlock = () => jest.mocked(AppState.addEventListener).mock.lastCall![1]('active');
    // With the cut first, the row has failed and unlocking retries it. With the unlock first,
    // `retryFailed` marks the running upload, and its later failure puts it back to 'waiting'.
    for (const happen of time === 'before' ? [cutOff, unlock] : [unlock, cutOff])
      await act(async () => {
        happen();
        await settled();
      });
    expect(result.current.stored).toEqual([{ EncryptedName: 'stored/a' }]);
  },
);

test("a photo that is still on its way passes an ad's photos without taking their records", () => {
  serve(() => new Promise(() => {}));
  const uploads = createUploads();
  uploads.restore([1, 2].map((AdImageId) => ({ EncryptedName: `stored/${AdImageId}`, AdImageId })));
  uploads.add([photo('new')]);
  // The rows go from 1, 2, new to 1, new, 2 and then to new, 1, 2. The records are dealt out in
  // order to rows that have one, so the new photo gets none.
  uploads.move(2, 1);
  uploads.move(1, 0);
  expect(uploads.rows().map(({ stored }) => stored?.AdImageId)).toEqual([undefined, 1, 2]);
});

test("an inspection's photos are rearranged among an ad's without taking its records", () => {
  const uploads = createUploads();
  uploads.restore([
    { EncryptedName: 'inspected', IsGradixImage: true, AdImageId: null },
    { EncryptedName: 'a', AdImageId: 1, PostID: 7 },
    { EncryptedName: 'b', AdImageId: 2, PostID: 0 },
  ]);
  // The address depends on whether the photo has a record, so the preview must survive the moves
  // unchanged.
  const before = uploads.rows()[0].uri;
  // First a, b, inspected, then b, a, inspected. The records stay in order, so 'b' ends up with
  // `AdImageId` 1 and `PostID` 7, which 'a' had.
  uploads.move(0, 2);
  uploads.move(0, 1);
  expect(uploads.rows()[2].uri).toBe(before);
  expect(uploads.rows().map(({ stored }) => stored)).toEqual([
    { EncryptedName: 'b', AdImageId: 1, PostID: 7 },
    { EncryptedName: 'a', AdImageId: 2, PostID: 0 },
    { EncryptedName: 'inspected', IsGradixImage: true, AdImageId: null },
  ]);
});

test('tiles keep their places while photos are moved, replaced and removed', async () => {
  let isBroken = false;
  serve(() => (isBroken ? 'offline' : answer(requests[requests.length - 1].body[0].OriginalName)));
  const uploads = createUploads();
  const tiles = () => uploads.rows().map(({ place, stored, state }) => [place, stored?.EncryptedName, state]);
  // The empty first tile gets no row: 'right' has place 1, and 'more', beyond the two tiles, has
  // none.
  uploads.restore([null, { EncryptedName: 'right' }, { EncryptedName: 'more' }], 2);
  uploads.add([photo('front')], 0);
  await settled();
  // Places belong to positions: 'more' takes tile 0, 'front' moves to tile 1 and 'right' becomes
  // an extra photo.
  uploads.move(2, 0);
  expect(tiles()).toEqual([
    [0, 'more', 'stored'],
    [1, 'stored/front', 'stored'],
    [undefined, 'right', 'stored'],
  ]);
  // Until a new photo has arrived, the old one is the form's.
  isBroken = true;
  uploads.add([photo('new')], 1);
  await settled();
  expect(tiles()[1]).toEqual([1, 'stored/front', 'failed']);
  isBroken = false;
  uploads.retryFailed();
  await settled();
  expect(tiles()[1]).toEqual([1, 'stored/new', 'stored']);
  // The replacement is stored by now, so its row goes altogether; before that, removing it would
  // have brought back the old photo.
  uploads.rows()[1].remove();
  expect(tiles()).toHaveLength(2);
});
