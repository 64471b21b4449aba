export type BoostDuration = {
  DurationID: number;
  NoOFDays?: number;
  NameEn?: string;
  NameAr?: string;
  Price?: number;
};

/** The server's texts of the dialog. */
export type BoostTexts = {
  BoostHeadingEn?: string | null;
  BoostHeadingAr?: string | null;
  BoostSubHeadingEn?: string | null;
  BoostSubHeadingAr?: string | null;
  BoostBtnTextEn?: string | null;
  BoostBtnTextAr?: string | null;
};

export type BoostAdModalProps = {
  visible: boolean;
  closeModal: () => void;
  PostID: number;
  UserID: number | string;
  boostAdDuration?: BoostDuration[] | null;
  boostAdPopUpData?: BoostTexts | null;
  isFromViewDetailPage?: boolean;
  /** Lets the car page mark its own copy of the ad as waiting for approval. */
  updateResponseObj?: (BoostRequestID: number) => void;
  handleLowCreditPopup?: () => void;
};

export function BoostAdModal(_: BoostAdModalProps) {
  return null;
}
