export type LowCreditPopupProps = { isVisible: boolean; onClose: () => void; title?: string };

export function LowCreditPopup(_: LowCreditPopupProps) {
  return null;
}
