/*
 * Shows one company document as a picture, a file icon or an empty box, with its file name below.
 * Pressing the box does one of two things: in edit mode it asks for a new file, otherwise it opens
 * a stored PDF or spreadsheet by its URL. documentLook decides what is drawn, and useUpload
 * handles the choice of a file and its sending.
 */
import { useState } from 'react';
import { Pressable } from 'react-native';

import { AppText, createStyles, useStrings } from '@/components/base';
import { LoadingIndicator } from '@/components/dialogs/LoadingIndicator';
import { AddPhotoIcon, PdfFileIcon, SpreadsheetFileIcon } from '@/components/icons';
import { CachedImage } from '@/components/media/CachedImage';
import { EditableSectionTitle } from '@/components/profile/EditableSectionTitle';
import { saveDocument, type DocumentKind } from '@/data/api/services/ownProfile';
import { API, COLORS, grw } from '@/data/constants';
import { textOf } from '@/data/utils/values';
import { openUrl } from '@/platform/openUrl';

import { useProfilePage } from '../../profileContext';
import { useUpload } from '../../useUpload';
import { documentLook } from './documentLook';

/** One of the papers that a company shows the marketplace. */
export function DocumentSection({ title, kind }: { title: string; kind: DocumentKind }) {
  const styles = useStyles();
  const strings = useStrings();
  const { profile } = useProfilePage();
  const [isEditing, setEditing] = useState(false);
  // The sheet has to be rendered below for ask to have something to show. While isSending is true
  // the box is disabled and shows a spinner, so a second upload can't be started from it.
  const { ask, isSending, sheet } = useUpload({
    store: (file) => saveDocument(kind, file),
    hasDocuments: true,
  });
  // For kind 'CommercialImage' this reads the profile's CommercialImageEncryptedName,
  // CommercialImageEXT and CommercialImageOrignalName.
  const { storedName, fileName, look } = documentLook(profile, kind);
  // Both of these looks require a stored name, so the URL built on press has a name after its
  // base. Outside edit mode a picture can't be pressed, as it is already visible in the box.
  const opens = look === 'pdf' || look === 'xlsx';

  return (
    <>
      <EditableSectionTitle title={title} isEditing={isEditing} onPress={() => setEditing(!isEditing)} />
      <Pressable
        onPress={() => (isEditing ? ask() : void openUrl(API.BASE_STORAGE_URL + storedName))}
        disabled={isSending || (!isEditing && !opens)}
        accessibilityRole={isEditing ? 'button' : opens ? 'link' : undefined}
        accessibilityLabel={`${title}: ${textOf(fileName) || strings.NO_DOC_UPLOADED}`}
        aria-busy={isSending}
        style={({ pressed }) => [
          styles.box,
          !storedName && styles.empty,
          isEditing && styles.open,
          pressed && styles.pressed,
        ]}
      >
        {isSending ? (
          <LoadingIndicator size="large" />
        ) : look === 'picture' ? (
          <CachedImage uri={storedName} baseURL={API.BASE_STORAGE_URL} style={styles.picture} />
        ) : look === 'pdf' ? (
          <PdfFileIcon style={styles.file} />
        ) : look === 'xlsx' ? (
          <SpreadsheetFileIcon width={grw(72)} height={grw(72)} />
        ) : (
          <AddPhotoIcon width={30} height={30} />
        )}
      </Pressable>
      <AppText size={13} weight={fileName ? 'bold' : 'regular'} color={fileName ? undefined : COLORS.GRAY}>
        {fileName || strings.NO_DOC_UPLOADED}
      </AppText>
      {sheet}
    </>
  );
}

/**
 * Later styles in the box's list win: without a stored file the height drops from 140 to 88 before
 * scaling, and edit mode replaces the border's colour and style.
 */
const useStyles = createStyles(() => ({
  box: {
    height: grw(140),
    marginBottom: grw(6),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: COLORS.LINE,
    borderRadius: grw(12),
    overflow: 'hidden',
  },
  empty: { height: grw(88) },
  open: { borderColor: COLORS.PRIMARY, borderStyle: 'dashed' },
  picture: { width: '100%', height: '100%' },
  file: { width: grw(72), height: grw(72) },
  pressed: { opacity: 0.6 },
}));
