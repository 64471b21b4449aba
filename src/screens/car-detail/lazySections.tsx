import { lazyPart } from '@/components/layout/lazyPart';

/** Sections further down the page, loaded lazily. */
export const AiInspectionSection = lazyPart(
  async () => (await import('./ai/AiInspectionSection')).AiInspectionSection,
);
export const CarPhotoThumbnailStrip = lazyPart(
  async () => (await import('./ai/CarPhotoThumbnailStrip')).CarPhotoThumbnailStrip,
);
export const FinanceBanksSection = lazyPart(
  async () => (await import('./finance/FinanceBanksSection')).FinanceBanksSection,
);
export const InsuranceOfferCard = lazyPart(
  async () => (await import('./insurance/InsuranceOfferCard')).InsuranceOfferCard,
);
// Nobody asked for it: if it fails to load, it stays away.
export const InterestedInCarPopup = lazyPart(
  async () => (await import('./interest/InterestedInCarPopup')).InterestedInCarPopup,
  () => null,
);
export const InspectionBlock = lazyPart(
  async () => (await import('./report/InspectionBlock')).InspectionBlock,
);
