import { lazy } from 'react';

/** Sections further down the page, loaded lazily. */
export const AiInspectionSection = lazy(async () => ({
  default: (await import('./ai/AiInspectionSection')).AiInspectionSection,
}));
export const CarPhotoThumbnailStrip = lazy(async () => ({
  default: (await import('./ai/CarPhotoThumbnailStrip')).CarPhotoThumbnailStrip,
}));
export const FinanceBanksSection = lazy(async () => ({
  default: (await import('./finance/FinanceBanksSection')).FinanceBanksSection,
}));
export const InsuranceOfferCard = lazy(async () => ({
  default: (await import('./insurance/InsuranceOfferCard')).InsuranceOfferCard,
}));
export const InterestedInCarPopup = lazy(async () => ({
  default: (await import('./interest/InterestedInCarPopup')).InterestedInCarPopup,
}));
export const InspectionBlock = lazy(async () => ({
  default: (await import('./report/InspectionBlock')).InspectionBlock,
}));
