export type EditDeactivateSheetProps = {
  visible: boolean;
  closeModal: () => void;
  editPost: () => void;
  deactivatePost: () => void;
};

export function EditDeactivateSheet(_: EditDeactivateSheetProps) {
  return null;
}
