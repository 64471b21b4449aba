import { apiClient, inspectionClientApiClient, type ApiAnswer, type ApiOptions } from '@/data/api/clients';
import { store } from '@/data/store';
import { readFileBase64 } from '@/platform/readFile';

import { fileKind } from './fileKind';

/** A picture or document as the server stored it; `EncryptedName` is its path below the storage address. */
export type StoredImage = {
  EncryptedName: string;
  OriginalName?: string;
  ThumbnailName?: string | null;
  [field: string]: unknown;
};

/** A file of the device, or its content where that is known already. */
export type UploadSource = {
  path?: string;
  base64?: string;
  /** The name that the server keeps. */
  name: string;
  mime?: string;
  /** In bytes. */
  size?: number;
};

export type UploadOptions = Pick<ApiOptions, 'signal' | 'onProgress'> & {
  /** The service that keeps the file; `photo` when absent. */
  service?: UploadService;
  /** A PDF or office file is taken too. */
  isDocument?: boolean;
  /** For `certificate`: 1 the commercial register, 2 the licence. */
  certificateType?: number;
};

export type UploadProblem = 'NOT_A_PICTURE' | 'PICTURE_TOO_LARGE' | 'UPLOAD_FAILED';

/** An upload failure; `problem` is the key of the message for the user. */
export class UploadError extends Error {
  constructor(
    readonly problem: UploadProblem,
    message: string = problem,
  ) {
    super(message);
  }
}

type Content = UploadSource & { base64: string };
type Send = (content: Content, options: ApiOptions, certificateType?: number) => Promise<ApiAnswer>;

const LARGEST = 20 * 1024 * 1024;
/** A long timeout: the server may take a while to process an uploaded picture. */
const PATIENCE = 90_000;

const pictureRecord = ({ base64, name }: Content, field: 'imageDataUrl' | 'ImageDataUrl') => ({
  IsCropped: false,
  IsModified: false,
  IsVideo: false,
  IsXLImage: false,
  OriginalName: name,
  [field]: `data:image/jpeg;base64,${base64}`,
});

const sendTo =
  (path: string): Send =>
  (content, options) =>
    apiClient.post(path, [pictureRecord(content, 'imageDataUrl')], options);

/** What follows the last dot; without a dot the file's type. */
export const extensionOf = ({ name, mime }: Pick<UploadSource, 'name' | 'mime'>) =>
  name.includes('.') ? name.split('.').pop() : mime;

/** Both kinds of certificates are sent alike. */
const sendCertificate: Send = (content, options, CerificateType = 1) => {
  const UserID = store.getState().login.loginUser?.UserID;
  const { base64, name } = content;
  const extension = extensionOf(content);
  return apiClient.post(
    'api/Account/UpdateUserCertificate',
    {
      ModifiedBy: UserID,
      UserID,
      CerificateType,
      CommercialImageURL: base64,
      LicenceImageURL: base64,
      CommercialImageOrignalName: name,
      LicenceImageOrignalName: name,
      CommercialImageEXT: extension,
      LicenceImageEXT: extension,
      CommercialImageEncryptedName: '',
      LicenceImageEncryptedName: '',
    },
    options,
  );
};

const SERVICES = {
  photo: sendTo('api/Amazon/UploadImages'),
  /** Photos of a listing that the AI looks at. */
  aiPhoto: sendTo('api/Amazon/uploadImagesPost'),
  appointment: (content, options) =>
    inspectionClientApiClient.post(
      'api/Admin/SaveAppointmentImage',
      pictureRecord(content, 'ImageDataUrl'),
      options,
    ),
  certificate: sendCertificate,
} satisfies Record<string, Send>;

type UploadService = keyof typeof SERVICES;

async function read(source: UploadSource, isDocument?: boolean): Promise<Content> {
  if (Number(source.size) > LARGEST) throw new UploadError('PICTURE_TOO_LARGE');
  const base64 = source.base64 ?? (await readFileBase64(source.path ?? ''));
  if (base64.length * 0.75 > LARGEST) throw new UploadError('PICTURE_TOO_LARGE');
  const kind = fileKind(base64);
  if (!kind || (kind === 'document' && !isDocument)) throw new UploadError('NOT_A_PICTURE');
  return { ...source, base64 };
}

/** Uploads one file; every failure is an `UploadError`. */
export async function uploadFile(source: UploadSource, options: UploadOptions = {}): Promise<StoredImage> {
  const { service = 'photo', isDocument, certificateType, signal, onProgress } = options;
  try {
    const content = await read(source, isDocument);
    const waiting = { signal, onProgress, patience: PATIENCE };
    const { data } = await SERVICES[service](content, waiting, certificateType);
    const stored = Array.isArray(data) ? data[0] : data;
    const EncryptedName =
      stored?.EncryptedName || stored?.CommercialImageEncryptedName || stored?.LicenceImageEncryptedName;
    if (!EncryptedName) throw new Error('The server kept nothing');
    return { ...stored, EncryptedName };
  } catch (error) {
    if (error instanceof UploadError) throw error;
    throw new UploadError('UPLOAD_FAILED', (error as Error).message);
  }
}
