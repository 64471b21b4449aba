/*
 * Draws the outcome of the AI inspection: the car with its make's picture, then a damage drawing,
 * the damaged parts and the photos. The loading state decides what takes the drawing's place, and
 * only after a finished load does the number of scores choose between the damage drawing and the
 * one for an undamaged car. Picture and TabTitle are small helpers, the latter shared with
 * AiInspectionSection. That module is imported here for its type alone, so the two don't depend on
 * each other at run time.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { AppText, createStyles, Row, useDirection, useStrings } from '@/components/base';
import { Artwork, IMAGES } from '@/components/icons/Artwork';
import { DividerLine } from '@/components/layout/DividerLine';
import { FailedNotice } from '@/components/layout/FailedNotice';
import { Pulse } from '@/components/layout/Pulse';
import { CachedImage } from '@/components/media/CachedImage';
import { ExteriorDiagram } from '@/components/report/ExteriorDiagram';
import { cardFrame } from '@/components/styles/cardFrame';
import { AiVehicleDiagram } from '@/components/vehicle-drawings/AiVehicleDiagram';
import { API, COLORS, grw, hp, wp } from '@/data/constants';
import type { AiReport } from '@/data/types';

import { CarImageGallery } from '../gallery/CarImageGallery';
import type { AiInspectionSectionProps } from './AiInspectionSection';
import { DamageRow } from './DamageRow';
import { AiDetailsTabIcon } from './drawings';

/**
 * Narrows damageReport to a present value, so the component can take it apart without a check; the
 * caller has to wait for it.
 */
type Props = AiInspectionSectionProps & {
  damageReport: NonNullable<AiReport['CaseDamageReport']>;
};

/** The car's damage as a drawing, a list of parts and photos. */
export function AiResult({ damageReport, damage, reload, aiScores, ad, vehicleTypeID, adImage }: Props) {
  const styles = useStyles();
  const strings = useStrings();
  const { isArabic } = useDirection();
  // Each of these may still be missing inside a present report. Without DamagedParts the list is
  // left out, and without RelevantImages a default picture takes the gallery's place.
  const { DamagedParts, RelevantImages, ReportScores, MakeImgURL } = damageReport;
  // Also false while loading or after a failure, when aiScores is empty. The loading state must
  // therefore be tested before this in the choice of drawing, or "no damage" would show too early.
  const hasDamage = aiScores.length > 0;
  // Make and model in the page's language; the year is added behind them for both languages.
  const name = isArabic ? [ad.MakeArabicName, ad.ModelArabicCode] : [ad.MakeName, ad.ModelCode];
  // The drawings keep the colours that they were first shown with.
  const drawing = `${ad.PostID}-${ReportScores?.length ?? 'none'}`;
  // The drawing key changes with the ad and the number of scores, which makes React mount a new
  // drawing and so pick up new colours. Ad 812 goes from "812-none" to "812-3" when three scores
  // arrive. A change of scores that leaves their number the same keeps the mounted drawing.
  return (
    <View style={styles.result}>
      <TabTitle icon={<AiDetailsTabIcon />} title={strings.AI_INSPECTION_DETAILS} />
      <AppText size={14} weight="bold" color={COLORS.GRAY}>
        {strings.CAR_DETAIL}
      </AppText>
      <DividerLine />
      <View style={styles.car}>
        <View style={styles.pictures}>
          <Picture uri={MakeImgURL} baseURL={API.GRADIX_BASE_URL} isSign />
          <View style={styles.between} />
          <Picture uri={adImage?.EncryptedName} baseURL={API.BASE_STORAGE_URL} />
        </View>
        <AppText size={18} weight="extraBold" align="center" style={styles.name}>
          {[...name, ad.ModelYearCode].join(' ')}
        </AppText>
      </View>
      <AppText size={16} weight="extraBold" accessibilityRole="header">
        {strings.SUMMARIZED_DAMAGE_REPORT}
      </AppText>
      {damage === 'loading' ? (
        <Pulse style={styles.waiting} />
      ) : damage === 'failed' ? (
        <FailedNotice onRetry={reload} />
      ) : hasDamage ? (
        <View style={styles.drawing}>
          <AiVehicleDiagram key={drawing} vehicleTypeID={vehicleTypeID} scores={aiScores} />
        </View>
      ) : (
        <>
          <AppText size={14} weight="bold" align="center" color={COLORS.GREEN}>
            {strings.NO_DAMAGE_DETECTED}
          </AppText>
          <View style={styles.drawing}>
            <ExteriorDiagram
              key={drawing}
              vehicleTypeID={vehicleTypeID}
              reportScores={ReportScores}
              isAi={ad.IsAIPost}
            />
          </View>
        </>
      )}
      {!!DamagedParts?.length && (
        <View style={styles.damages}>
          {DamagedParts.map((part, index) => (
            <DamageRow key={index} part={part} />
          ))}
        </View>
      )}
      {hasDamage && (
        <>
          <Row gap={12}>
            <AppText size={14} weight="bold" color={COLORS.GRAY}>
              {strings.AI_PHOTOS}
            </AppText>
            <DividerLine style={styles.rest} />
          </Row>
          {RelevantImages?.length ? (
            <CarImageGallery photos={RelevantImages} index={0} />
          ) : (
            <Artwork name={IMAGES.DEFAULT_IMAGE} width="100%" />
          )}
        </>
      )}
    </View>
  );
}

/** One of the two pictures beside each other; without a name its place stays empty. */
type PictureProps = { uri?: string | null; baseURL: string; isSign?: boolean };
/**
 * The frame is drawn even without a uri, so the other picture and the line between them stay in
 * place. A sign is smaller than its frame and isn't cropped to fill it, unlike the car's photo.
 */
function Picture({ uri, baseURL, isSign }: PictureProps) {
  const styles = useStyles();
  return (
    <View style={styles.frame}>
      {!!uri && (
        <CachedImage
          uri={uri}
          baseURL={baseURL}
          isCover={!isSign}
          priority="normal"
          style={isSign ? styles.sign : styles.photo}
        />
      )}
    </View>
  );
}

/**
 * The heading of a tab's content, used for both tabs so that they look alike.
 */
export function TabTitle({ icon, title }: { icon: ReactNode; title: string }) {
  const styles = useStyles();
  return (
    <View style={styles.title}>
      <View style={styles.icon}>{icon}</View>
      <AppText size={16} weight="extraBold" align="center" accessibilityRole="header">
        {title}
      </AppText>
    </View>
  );
}

/**
 * The drawing's margin of -16 cancels the horizontal margin of 16 that AiInspectionSection puts
 * around this content, so the two must change together. Two frames of 160 with gaps and padding
 * need about 346 units; flexShrink lets them narrow where the card has less room.
 */
const useStyles = createStyles(() => ({
  result: { gap: grw(12) },
  title: { alignItems: 'center', gap: grw(8) },
  icon: { padding: grw(12), borderRadius: grw(12), backgroundColor: COLORS.AI_COLOR_LIGHT },
  pictures: {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: grw(5),
    padding: grw(8),
    backgroundColor: COLORS.GRAY_F5,
  },
  car: cardFrame(),
  frame: { width: grw(160), height: grw(120), flexShrink: 1, alignItems: 'center', justifyContent: 'center' },
  photo: { width: '100%', height: grw(120), borderRadius: grw(8) },
  sign: { width: grw(80), height: grw(60) },
  between: { width: 1, marginVertical: grw(12), backgroundColor: COLORS.LINE },
  name: { padding: grw(10), borderTopWidth: 1, borderColor: COLORS.LINE, backgroundColor: COLORS.GRAY_F5 },
  damages: { gap: grw(8) },
  // From edge to edge of the page.
  drawing: { marginHorizontal: -grw(16) },
  // As high as the drawing.
  waiting: { height: Math.min(wp(145), hp(75)), borderRadius: grw(12), backgroundColor: COLORS.LINE_LIGHT },
  rest: { flex: 1 },
}));
