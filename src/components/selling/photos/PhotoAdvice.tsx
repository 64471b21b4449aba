/*
 * Wraps NoticeDialog with fixed warning texts and keeps no state: the caller decides when it shows
 * and has to clear isVisible in onClose.
 */
import { useStrings } from '@/components/base';
import { NoticeDialog } from '@/components/dialogs/NoticeDialog';

/** Shown once for each new ad. */
export function PhotoAdvice({ isVisible, onClose }: { isVisible: boolean; onClose: () => void }) {
  const strings = useStrings();
  return (
    <NoticeDialog
      isVisible={isVisible}
      isWarning
      title={`${strings.SELECT_IMAGES_TITLE}!`}
      text={strings.SELECT_IMAGES_DESCRIPTION}
      onClose={onClose}
    />
  );
}
