/*
 * Takes in pictures and documents as Base64 data URLs and keeps them in world.uploads under random
 * names. The upload routes all end in keep, which decodes the data, lets sniff settle the type,
 * and returns the name by which other requests refer to the file. The certificate route also
 * records that name in the user's profile.
 */
import { randomUUID } from 'node:crypto';

import type { FastifyInstance } from 'fastify';

import { requireOwner, requireUser } from '../http/access';
import { badRequest } from '../http/failure';
import type { World } from '../world';

/**
 * The list routes read imageDataUrl and the appointment route ImageDataUrl; the two spellings
 * aren't interchangeable.
 */
type Upload = { OriginalName?: string; imageDataUrl?: string; ImageDataUrl?: string };

/** Types that a browser shows as pictures, video or documents; HTML must not get through. */
const extensions: Record<string, string> = {
  'image/jpeg': 'jpg',
  'image/png': 'png',
  'image/webp': 'webp',
  'image/heic': 'heic',
  'video/mp4': 'mp4',
  'application/pdf': 'pdf',
  'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet': 'xlsx',
  'application/msword': 'doc',
};

/** Detects the type from the content; the sender labels everything as JPEG. */
function sniff(data: Buffer, claimed: string): string {
  if (data.subarray(0, 4).toString('latin1') === '%PDF') return 'application/pdf';
  // An xlsx file is a ZIP archive, and this is how ZIP archives begin, so any other ZIP gets the
  // same type.
  if (data.subarray(0, 4).toString('latin1') === 'PK\x03\x04')
    return 'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet';
  // readUInt32BE throws on fewer than four bytes, which is why keep turns such data away before
  // calling sniff.
  if (data.readUInt32BE(0) === 0xd0cf11e0) return 'application/msword';
  // The first byte of a PNG isn't a letter, so the comparison starts at the second.
  if (data.subarray(1, 4).toString('latin1') === 'PNG') return 'image/png';
  // A WebP file names its format after "RIFF" and a four-byte size, hence bytes 8 to 11. On
  // shorter data subarray just returns less, and the comparison fails.
  if (data.subarray(8, 12).toString('latin1') === 'WEBP') return 'image/webp';
  // JPEG, HEIC and MP4 have no test above, so for them the sender's label stands.
  return claimed;
}

export function uploadRoutes(app: FastifyInstance, world: World) {
  function keep(dataUrl: unknown, original: unknown) {
    // Expects exactly "data:image/png;base64," and the like; a further parameter before ";base64"
    // makes the match fail. The label must also be a key of extensions.
    const match = /^data:([a-z]+\/[a-z0-9.+-]+);base64,([A-Za-z0-9+/=\s]+)$/.exec(String(dataUrl ?? ''));
    if (!match || !extensions[match[1]]) throw badRequest('The picture cannot be read');
    const data = Buffer.from(match[2], 'base64');
    if (data.length < 4) throw badRequest('The picture cannot be read');
    // Either a type that sniff names itself or the label checked above. Both are in extensions, so
    // the name below gets a real ending.
    const type = sniff(data, match[1]);
    // Photos and papers are private to whoever was given their name.
    const EncryptedName = `uploads/${randomUUID()}.${extensions[type]}`;
    // A Map keeps the order of insertion, so its first key is the oldest upload: the 401st entry
    // pushes out the first. A name pushed out no longer passes the photo check of SaveSellRequest.
    world.uploads.set(EncryptedName, { type, data });
    // Evict the oldest: the demo keeps uploads in memory.
    if (world.uploads.size > 400) world.uploads.delete(world.uploads.keys().next().value!);
    return {
      OriginalName: String(original ?? ''),
      EncryptedName,
      ThumbnailName: EncryptedName,
      AdImageId: world.nextID(),
      PostID: 0,
    };
  }

  for (const path of ['/api/Amazon/UploadImages', '/api/Amazon/uploadImagesPost']) {
    app.post<{ Body: Upload[] }>(path, async (request) => {
      requireUser(request);
      if (!Array.isArray(request.body)) throw badRequest('A list of pictures is expected');
      return request.body.map((upload) => keep(upload.imageDataUrl, upload.OriginalName));
    });
  }

  app.post<{ Body: Upload }>('/gradix-client/api/Admin/SaveAppointmentImage', async (request) => {
    requireUser(request);
    return keep(request.body.ImageDataUrl, request.body.OriginalName);
  });

  type Certificate = { UserID?: number; CerificateType?: number; CommercialImageURL?: string } & Record<
    string,
    unknown
  >;
  app.post<{ Body: Certificate }>('/api/Account/UpdateUserCertificate', async (request) => {
    const user = requireOwner(request, request.body.UserID);
    const source = String(request.body.CommercialImageURL ?? '');
    if (!source) throw badRequest('The document is missing');
    // Tested before keep runs, so a wrong type doesn't leave a stored file behind.
    if (![1, 2].includes(Number(request.body.CerificateType)))
      throw badRequest('CerificateType is not valid');
    // Bare Base64 comes without a label.
    const dataUrl = source.startsWith('data:') ? source : `data:image/jpeg;base64,${source}`;
    const { EncryptedName } = keep(dataUrl, request.body.CommercialImageOrignalName);
    // Type 2 fills the LicenceImage fields of the profile and type 1 the CommercialImage ones. The
    // picture itself comes in CommercialImageURL either way.
    const field = Number(request.body.CerificateType) === 2 ? 'LicenceImage' : 'CommercialImage';
    // Copies LicenceImageOrignalName and LicenceImageEXT, or their CommercialImage counterparts.
    // "Orignal" is the spelling of the request's fields, so correcting it here would store
    // undefined.
    for (const part of ['OrignalName', 'EXT']) user.profile[field + part] = request.body[field + part];
    user.profile[`${field}EncryptedName`] = EncryptedName;
    return { CommercialImageEncryptedName: EncryptedName, LicenceImageEncryptedName: EncryptedName };
  });
}
