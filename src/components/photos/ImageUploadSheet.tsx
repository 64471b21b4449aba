import { useRef, useState } from 'react';
import { Platform, Pressable, StyleSheet } from 'react-native';

import { AppText, createStyles, Row, useStrings } from '@/components/base';
import { ModalFrame } from '@/components/dialogs/ModalFrame';
import { LoadingIndicator } from '@/components/dialogs/LoadingIndicator';
import { Icon, type IconName } from '@/components/icons';
import { COLORS, grw } from '@/data/constants';
import { chooseFiles, type PhotoOrigin } from '@/data/media/choose';
import type { PickedFile } from '@/platform/filePicker';

type ImageUploadSheetProps = {
  isVisible: boolean;
  onClose: () => void;
  /** Gets what was taken or chosen; the sheet is closed by then. */
  onChoose: (files: PickedFile[]) => void;
  /** Offers documents beside pictures, in place of the gallery. */
  hasDocuments?: boolean;
  /** How many photos the gallery may give. */
  room?: number;
};

/** Asks where a photo comes from. What is chosen goes to an uploader of `@/data/media`. */
export function ImageUploadSheet({
  isVisible,
  onClose,
  onChoose,
  hasDocuments,
  room,
}: ImageUploadSheetProps) {
  const styles = useStyles();
  const strings = useStrings();
  const [step, setStep] = useState<'picking' | 'preparing'>();
  const closings = useRef(0);

  async function choose(origin: PhotoOrigin) {
    const before = closings.current;
    const isClosed = () => closings.current !== before;
    // A phone's picker copies the photos after it has closed; a browser's may close without telling.
    if (Platform.OS !== 'web') setStep('picking');
    const files = await chooseFiles(origin, room, () => !isClosed() && setStep('preparing'));
    if (isClosed()) return;
    setStep(undefined);
    if (!files) return;
    onClose();
    onChoose(files);
  }

  function close() {
    // The way out if the system never tells that its picker has closed.
    if (step) closings.current++;
    setStep(undefined);
    onClose();
  }

  const row = (origin: PhotoOrigin, icon: IconName, text: string) => (
    <Pressable
      accessibilityRole="button"
      disabled={!!step}
      onPress={() => void choose(origin)}
      style={({ pressed }) => pressed && styles.pressed}
    >
      <Row gap={12} style={styles.row}>
        <Icon name={icon} color={COLORS.PRIMARY} />
        <AppText size={14} weight="bold">
          {text}
        </AppText>
      </Row>
    </Pressable>
  );
  return (
    <ModalFrame
      isVisible={isVisible}
      onClose={close}
      isLoading={step === 'preparing'}
      closeOnBackdrop={!step}
      position="bottom"
      title={strings.UPLOAD_IMAGE}
    >
      {row('camera', 'camera', strings.TAKE_A_PICTURE)}
      {hasDocuments
        ? row('file', 'upload', strings.UPLOAD_FILE)
        : row('gallery', 'image', strings.UPLOAD_FROM_GALLERY)}
      {!!step && <LoadingIndicator style={[StyleSheet.absoluteFill, styles.cover]} />}
    </ModalFrame>
  );
}

const useStyles = createStyles(() => ({
  row: { minHeight: grw(56), paddingHorizontal: grw(16), borderTopWidth: 1, borderColor: COLORS.LINE },
  cover: { backgroundColor: COLORS.WHITE },
  pressed: { backgroundColor: COLORS.SMOKE_WHITE },
}));
