export type ConfirmModalProps = {
  /** The question. */
  title?: string;
  /** Shown with "!". */
  heading?: string;
  /** Run by the confirm button. */
  onDelete?: () => void;
  closeModal?: () => void;
  isLoading?: boolean;
};

/** Shown while its caller draws it. */
export function ConfirmModal(_: ConfirmModalProps): React.ReactNode {
  return null;
}
