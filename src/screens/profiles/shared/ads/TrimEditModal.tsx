/*
 * Edits the trim of one ad in a dialog and saves it through saveTrim. The typed text lives here
 * until it is saved, and the dialog closes only on success.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { createStyles, useLocalName, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { ModalFrame } from '@/components/dialogs/ModalFrame';
import { TextField } from '@/components/inputs/TextField';
import { saveTrim } from '@/data/api/services/ownAds';
import { grw } from '@/data/constants';
import type { OwnAd } from '@/data/types';
import { textOf } from '@/data/utils/values';

/** Edits the trim: the words after the model's name that identify its variant. */
export function TrimEditModal({ ad, onClose }: { ad: OwnAd; onClose: () => void }) {
  const styles = useStyles();
  const strings = useStrings();
  const localName = useLocalName();
  // The initializer runs on the first render only, so a new ad object arriving later doesn't
  // overwrite what the user has typed.
  const [trim, setTrim] = useState(() => textOf(localName(ad.PriceTitleAR, ad.PriceTitleEN)));
  const [isSaving, setSaving] = useState(false);

  async function save() {
    setSaving(true);
    // On success the busy state is left on, as the dialog is going away. On failure it is cleared
    // and the text kept, so that the user can try again.
    if (await saveTrim(ad.PostID, trim)) onClose();
    else setSaving(false);
  }

  return (
    <ModalFrame isVisible isLoading={isSaving} onClose={onClose} title={strings.ADD_CAR_TRIM}>
      <View style={styles.content}>
        <TextField label={strings.TRIM} value={trim} onChangeText={setTrim} />
        <AppButton kind="secondary" label={strings.UPDATE} isBusy={isSaving} onPress={() => void save()} />
      </View>
    </ModalFrame>
  );
}

const useStyles = createStyles(() => ({
  content: { gap: grw(12), padding: grw(16), paddingTop: 0 },
}));
