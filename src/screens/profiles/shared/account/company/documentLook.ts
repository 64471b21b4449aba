import type { DocumentKind } from '@/data/api/services/ownProfile';
import type { PrivateProfile } from '@/data/types';
import { textOf } from '@/data/utils/values';

const PICTURES = ['jpeg', 'jpg', 'png', 'webp'];

/** What of a document can be shown in the app, and what opens elsewhere. */
export function documentLook(profile: PrivateProfile, kind: DocumentKind) {
  const storedName = profile[`${kind}EncryptedName`];
  const extension = textOf(profile[`${kind}EXT`]).toLowerCase();
  const look = !storedName
    ? 'none'
    : PICTURES.includes(extension)
      ? 'picture'
      : extension === 'pdf' || extension === 'xlsx'
        ? extension
        : 'none';
  return { storedName, fileName: profile[`${kind}OrignalName`], look } as const;
}
