export type InfoModalProps = {
  isVisible?: boolean;
  closeModal?: () => void;
  /** The text to show. */
  data?: string;
  isdetailModal?: boolean;
  /** A boost's status; 10 is an active one. */
  statusID?: number | null;
  boostedShowData?: { endDateString?: string; endDate?: string } | null;
};

export function InfoModal(_: InfoModalProps): React.ReactNode {
  return null;
}
