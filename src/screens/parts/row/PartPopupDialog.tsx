/*
 * Shows a notice in the user's language as soon as it is mounted and hides it for good on close.
 * Texts that are missing become empty strings.
 */
import { useState } from 'react';

import { useLocalName } from '@/components/base';
import { NoticeDialog } from '@/components/dialogs/NoticeDialog';
import type { PartPopup } from '@/data/types';

/** The server's notice on a list of parts; once closed it stays closed. */
export function PartPopupDialog({ popup }: { popup: PartPopup }) {
  const localName = useLocalName();
  // Belongs to this mount: a new popup prop doesn't reopen a closed notice, while mounting the
  // component again does.
  const [isVisible, setVisible] = useState(true);
  const close = () => setVisible(false);
  return (
    <NoticeDialog
      isVisible={isVisible}
      title={localName(popup.HeadingAr, popup.Heading) ?? ''}
      text={localName(popup.Description1Ar, popup.Description1) ?? ''}
      detail={localName(popup.Description2Ar, popup.Description2) ?? ''}
      buttonLabel={localName(popup.ButtonNameAr, popup.ButtonName) ?? ''}
      onClose={close}
    />
  );
}
