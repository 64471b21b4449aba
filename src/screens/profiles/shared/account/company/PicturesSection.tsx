/*
 * Shows the pictures used for the dealership in a grid, with a caption under each, and lets the
 * user replace them in edit mode. The PICTURES table drives the grid: its field finds the stored
 * picture and also tells changePicture which one to change. The section keeps nothing but the edit
 * mode, so a new picture appears once the profile holds it.
 */
import { useState } from 'react';
import { Pressable, View } from 'react-native';

import { AppText, createStyles, Row, useStrings } from '@/components/base';
import { AddPhotoIcon } from '@/components/icons';
import { CachedImage } from '@/components/media/CachedImage';
import { EditableSectionTitle } from '@/components/profile/EditableSectionTitle';
import { API, COLORS, grw } from '@/data/constants';
import type { StringKey } from '@/data/strings';

import { useProfilePage } from '../../profileContext';
import type { PictureField } from '../../usePictureUpload';

/**
 * The order here is the order in the grid. Each field serves as React key, as profile lookup and
 * as argument of changePicture, so it has to be unique; the string key gives both the caption and
 * the accessibility label.
 */
const PICTURES: [PictureField, StringKey][] = [
  ['DealerMobileCoverImageEncryptedName', 'MOBILE_ACCOUNT_COVER_IMAGE'],
  ['ListingWebCoverImageEncryptedName', 'WEB_LISTING_COVER_IMAGE'],
  ['ListingWebProfileImageEncryptedName', 'WEB_LISTING_PROFILE_IMAGE'],
  ['ListingMobileCoverImageEncryptedName', 'MOBILE_LISTING_COVER_IMAGE'],
  ['ListingMobileProfileImageEncryptedName', 'MOBILE_LISTING_PROFILE_IMAGE'],
];

/** Where the dealership is shown, and how it looks there. */
export function PicturesSection() {
  const styles = useStyles();
  const strings = useStrings();
  const { profile, changePicture } = useProfilePage();
  // Edit mode lasts until the title is pressed again; choosing a picture doesn't end it, so
  // several can be changed in a row. Outside it the cells are disabled and announced as images
  // instead of buttons.
  const [isEditing, setEditing] = useState(false);
  return (
    <>
      <EditableSectionTitle
        title={strings.UPLOAD_IMAGES}
        isEditing={isEditing}
        onPress={() => setEditing(!isEditing)}
      />
      <Row wrap gap={8} align="flex-start">
        {PICTURES.map(([field, text]) => (
          <Pressable
            key={field}
            onPress={() => changePicture(field)}
            disabled={!isEditing}
            accessibilityRole={isEditing ? 'button' : 'image'}
            accessibilityLabel={strings[text]}
            style={({ pressed }) => [styles.cell, pressed && styles.pressed]}
          >
            <View style={[styles.frame, !profile[field] && styles.empty, isEditing && styles.open]}>
              {profile[field] ? (
                <CachedImage
                  uri={profile[field]}
                  baseURL={API.BASE_STORAGE_URL}
                  priority="normal"
                  style={styles.picture}
                />
              ) : (
                <AddPhotoIcon />
              )}
            </View>
            <AppText size={12} align="center" color={COLORS.GRAY}>
              {strings[text]}
            </AppText>
          </Pressable>
        ))}
      </Row>
    </>
  );
}

/**
 * Three cells take 94.5% of the width and leave 5.5% for the two gaps between them, so the five
 * pictures stand as three and two. A missing picture has a dashed red frame. In edit mode open
 * comes later in the list and overrides the colour but not the dashes.
 */
const useStyles = createStyles(() => ({
  cell: { width: '31.5%', gap: grw(4) },
  frame: {
    aspectRatio: 1.2,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: COLORS.LINE,
    borderRadius: grw(12),
    overflow: 'hidden',
  },
  empty: { borderStyle: 'dashed', borderColor: COLORS.RED },
  open: { borderColor: COLORS.PRIMARY },
  picture: { width: '100%', height: '100%' },
  pressed: { opacity: 0.6 },
}));
