import { Platform, StyleSheet } from 'react-native';

import { LoadingIndicator } from '@/components/dialogs/LoadingIndicator';
import { useIsPickerOpen } from '@/platform/systemScreen';

/**
 * Lies beneath an iPhone's camera, gallery or documents, and is seen once they have closed: until what was
 * chosen is copied, the dialog that asked for it is still hidden.
 */
export function PickerCover() {
  const isOpen = useIsPickerOpen();
  return (
    Platform.OS === 'ios' && isOpen && <LoadingIndicator style={[StyleSheet.absoluteFill, styles.cover]} />
  );
}

const styles = StyleSheet.create({ cover: { backgroundColor: 'rgba(255,255,255,0.8)' } });
