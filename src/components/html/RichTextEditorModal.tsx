export type RichTextEditorModalProps = {
  isVisible: boolean;
  /** The starting HTML. */
  htmlContent?: string | null;
  /** Called at once by Update. */
  onSave: (html: string) => void;
  /** Called a second after `onSave`, or by the system's back. */
  onClose: (html: string) => void;
  /** The AI listing's colours. */
  IsAIPost?: boolean;
};

export function RichTextEditorModal(_: RichTextEditorModalProps) {
  return null;
}
