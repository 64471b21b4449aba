import { Suspense, useRef } from 'react';

import { useStrings } from '@/components/base';
import { ModalFrame } from '@/components/dialogs/ModalFrame';
import { FailedNotice } from '@/components/layout/FailedNotice';
import { lazyPart } from '@/components/layout/lazyPart';

const RichTextEditor = lazyPart(async () => (await import('./RichTextEditor')).RichTextEditor, FailedNotice);

export type RichTextEditorModalProps = {
  isVisible: boolean;
  /** The starting HTML. */
  html?: string | null;
  /** Called at once by Update. */
  onSave: (html: string) => void;
  /** Called a second after `onSave`, or by the cross and the system's back. */
  onClose: (html: string) => void;
  /** The AI listing's colours. */
  isAi?: boolean;
};

/** A full-screen rich text editor for a description. */
export function RichTextEditorModal({ isVisible, onClose, ...editor }: RichTextEditorModalProps) {
  const leave = useRef<() => void>(undefined);
  return (
    <ModalFrame
      isVisible={isVisible}
      // Until the editor is there, nothing was changed.
      onClose={() => (leave.current ? leave.current() : onClose(editor.html ?? ''))}
      position="full"
      title={useStrings().DESCRIPTION}
      isScrollable={false}
      testID="rich-text-editor"
    >
      <Suspense>
        <RichTextEditor {...editor} onClose={onClose} leave={leave} />
      </Suspense>
    </ModalFrame>
  );
}
