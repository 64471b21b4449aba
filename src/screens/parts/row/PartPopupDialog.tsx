import { useState } from 'react';

import { useLocalName } from '@/components/base';
import { ConfirmationDialog } from '@/components/dialogs/ConfirmationDialog';
import { COLORS } from '@/data/constants';
import type { PartPopup } from '@/data/types';

/** The server's notice on a list of parts; once closed it stays closed. */
export function PartPopupDialog({ data }: { data: PartPopup }) {
  const localName = useLocalName();
  const [isVisible, setVisible] = useState(true);
  const close = () => setVisible(false);
  return (
    <ConfirmationDialog
      isVisible={isVisible}
      onClose={close}
      titleText={localName(data.HeadingAr, data.Heading) ?? ''}
      warningText={localName(data.Description1Ar, data.Description1) ?? ''}
      secondText={localName(data.Description2Ar, data.Description2) ?? ''}
      isShowSecondButton={false}
      firstButtonLabel={localName(data.ButtonNameAr, data.ButtonName) ?? ''}
      firstButtonPress={close}
      firstButtonBgColor={COLORS.PRIMARY}
      firstButtonBorderColor={COLORS.PRIMARY}
      firstButtonTextColor={COLORS.WHITE}
    />
  );
}
