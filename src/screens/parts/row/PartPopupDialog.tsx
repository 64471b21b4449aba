import { useState } from 'react';

import { useLocalName } from '@/components/base';
import { NoticeDialog } from '@/components/dialogs/NoticeDialog';
import type { PartPopup } from '@/data/types';

/** The server's notice on a list of parts; once closed it stays closed. */
export function PartPopupDialog({ data }: { data: PartPopup }) {
  const localName = useLocalName();
  const [isVisible, setVisible] = useState(true);
  const close = () => setVisible(false);
  return (
    <NoticeDialog
      isVisible={isVisible}
      title={localName(data.HeadingAr, data.Heading) ?? ''}
      text={localName(data.Description1Ar, data.Description1) ?? ''}
      detail={localName(data.Description2Ar, data.Description2) ?? ''}
      buttonLabel={localName(data.ButtonNameAr, data.ButtonName) ?? ''}
      onClose={close}
    />
  );
}
