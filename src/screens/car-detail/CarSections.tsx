/*
 * Lays out the part of the car page below the price as a column of titled sections, fed by the ad
 * and by the separately held extras. The specification table is drawn at once; options, seller and
 * FurtherSections wait until useIsIdle returns true, which keeps the first render small.
 * FurtherSections then decides from the ad and the extras which blocks have something to show, so
 * a section can appear later when its extra arrives. The position of the inspection section
 * travels back up through onInspectionPlace.
 */
import { CarCardList } from '@/components/cars/CarCardList';
import { useIsIdle, useStrings } from '@/components/base';
import { ROLE_IDS, STATIC_SCREEN_ID } from '@/data/constants';
import { useAppSelector } from '@/data/store/hooks';
import type { CarAd, PublicAd, SellerProfile } from '@/data/types';
import { isReportTooNew } from '@/data/utils/inspectionReport';
import { showsPrice } from '@/data/utils/values';

import { hasAiInspection, hasInspection, hasLicenceFees, isInsured } from './carPage';
import {
  AiInspectionSection,
  CarPhotoThumbnailStrip,
  FinanceBanksSection,
  InspectionBlock,
  InsuranceOfferCard,
} from './lazySections';
import { Section } from './Section';
import { SellerBlock } from './seller/SellerBlock';
import { CarOptionsList } from './specifications/CarOptionsList';
import { CarSpecificationsTable } from './specifications/CarSpecificationsTable';
import { licenceRows } from './specifications/specifications';
import type { CarExtras } from './useCarExtras';

type Props = {
  ad: PublicAd;
  extras: CarExtras;
  /**
   * Gets the related car whose heart was pressed, not the ad that the page shows.
   */
  onRelatedHeart: (ad: CarAd) => void;
  /** Reports the y offset of the inspection section. */
  onInspectionPlace: (y: number) => void;
};

/**
 * Upper limit for the cards of related cars in the last section.
 */
const RELATED = 15;

/** The sections below the car's name and price. */
export function CarSections(props: Props) {
  const { ad } = props;
  const strings = useStrings();
  const isAi = hasAiInspection(ad);
  // While this is false, just the specification table is mounted; the hooks and list work of
  // FurtherSections don't run at all.
  const hasTime = useIsIdle();
  return (
    <>
      <Section title={strings.VEHICLE_DETAIL} icon="car" isAi={isAi}>
        <CarSpecificationsTable screenID={1} data={ad} />
      </Section>
      {hasTime && (
        <Section title={strings.OPTIONS} icon="settings" isAi={isAi}>
          <CarOptionsList options={ad.Features} isAi={ad.IsAIPost} />
        </Section>
      )}
      {hasTime && (ad.AdUserProfile || ad.Description) && (
        <Section title={strings.SELLER} icon="user" isAi={isAi}>
          <SellerBlock seller={ad.AdUserProfile ?? {}} ad={ad} />
        </Section>
      )}
      {hasTime && <FurtherSections {...props} />}
    </>
  );
}

/**
 * A component of its own so that its store subscription and derived lists begin when CarSections
 * mounts it, not with the first render.
 */
function FurtherSections({ ad, extras, onRelatedHeart, onInspectionPlace }: Props) {
  const strings = useStrings();
  const viewer = useAppSelector((state) => state.login.loginUser);
  const isAi = hasAiInspection(ad);
  // The empty object lets an ad without a seller profile pass through: RoleID is then undefined,
  // so the car doesn't count as a dealership's and gets no gallery.
  const seller: SellerProfile = ad.AdUserProfile ?? {};
  const isDealership = seller.RoleID === ROLE_IDS.DEALERSHIP;
  const photos = ad.AdImages ?? [];
  // Keeps the given order and cuts the tail: 22 related ads give 15 cards, 4 give 4, and null
  // gives an empty list, which hides the section.
  const related = (ad.RelatedAds ?? []).slice(0, RELATED);
  const { gradixReport, paybackDuration } = extras;
  // React Native measures y against the parent view. The sections sit in fragments, so that parent
  // is the content of the page's scroll view and y can serve as a scroll offset; a wrapping View
  // here would break that. When the AI section is shown, the other inspection section gets no
  // handler, so the two can't overwrite each other's offset.
  const place = (event: { nativeEvent: { layout: { y: number } } }) =>
    onInspectionPlace(event.nativeEvent.layout.y);

  return (
    <>
      {hasLicenceFees(ad, gradixReport) && (
        <Section title={strings.CAR_LICENSE_INFORMATION} icon="document" isAi={isAi}>
          <CarSpecificationsTable screenID={2} data={licenceRows(ad, gradixReport, strings)} />
        </Section>
      )}
      {isDealership && photos.length > 0 && (
        <Section title={strings.GALLERY} icon="image" isAi={isAi}>
          <CarPhotoThumbnailStrip photos={photos} />
        </Section>
      )}
      {hasInspection(ad) && gradixReport && (
        <Section
          title={strings.INSPECTION_REPORT_HEADING}
          icon="clipboard"
          hasGradixIcon
          onLayout={isAi ? undefined : place}
        >
          <InspectionBlock
            ad={ad}
            gradixReport={gradixReport}
            seller={seller}
            reportScores={extras.reportScores}
            inspection={extras.inspection}
            reload={extras.reloadInspection}
            isTooNew={isReportTooNew(ad, gradixReport, viewer)}
          />
        </Section>
      )}
      {isAi && (
        <Section title={strings.INSPECTION_REPORT_HEADING} icon="sparkle" isAi onLayout={place}>
          <AiInspectionSection
            aiScores={extras.aiScores}
            damageReport={extras.damageReport}
            damage={extras.damage}
            reload={extras.reloadDamage}
            ad={ad}
            vehicleTypeID={ad.VehicleTypeID}
            seller={seller}
            adImage={photos[0] ?? null}
          />
        </Section>
      )}
      {showsPrice(ad) && extras.banks.length > 0 && (
        <Section title={strings.FINANCE} icon="bank" isAi={isAi}>
          <FinanceBanksSection
            banks={extras.banks}
            ad={ad}
            paybackDuration={paybackDuration}
            onChangeYears={extras.changeYears}
            isLoading={extras.isFinanceDataLoading}
            isAi={ad.IsAIPost}
            seller={seller}
          />
        </Section>
      )}
      {isInsured(ad) && (
        <Section title={strings.INSURANCE_INDEFINITE} icon="shield" isAi={isAi}>
          <InsuranceOfferCard ad={ad} />
        </Section>
      )}
      {related.length > 0 && (
        <Section title={isDealership ? strings.DEALER_CARS : strings.RELATED_CARS} icon="carSide" isAi={isAi}>
          <CarCardList ads={related} screenID={STATIC_SCREEN_ID.VIEW_CAR_DETAIL} onHeart={onRelatedHeart} />
        </Section>
      )}
    </>
  );
}
