import { useStrings } from '@/components/base';
import { ConfirmationDialog } from '@/components/dialogs/ConfirmationDialog';
import { COLORS } from '@/data/constants';

/** Shown once for each new ad. */
export function PhotoAdvice({ isVisible, onClose }: { isVisible: boolean; onClose: () => void }) {
  const strings = useStrings();
  return (
    <ConfirmationDialog
      isVisible={isVisible}
      onClose={onClose}
      titleText={`${strings.SELECT_IMAGES_TITLE}!`}
      warningText={strings.SELECT_IMAGES_DESCRIPTION}
      stationWarningLogo
      isShowSecondButton={false}
      firstButtonLabel={strings.CONTINUE_}
      firstButtonPress={onClose}
      firstButtonBgColor={COLORS.PRIMARY}
      firstButtonTextColor={COLORS.WHITE}
    />
  );
}
