/*
 * Pairs the drawings with the size of the box they were drawn for and lists them by picture name.
 * A drawing doesn't know its own size, so the numbers here must agree with the coordinates in its
 * file.
 */
import type { Picture } from '../Drawn';
import * as badges from './badges';
import * as brand from './brand';
import * as chassis from './chassis';
import * as grounds from './grounds';
import * as guides from './guides';

/**
 * Takes the size first and the drawing second, so that a size can be kept and used for several
 * drawings, as the three helpers below do.
 */
const picture =
  (width: number, height: number) =>
  (Drawing: Picture['Drawing']): Picture => ({ box: [width, height], Drawing });
const badge = picture(93, 97);
/**
 * The middle, 80, is where `Scene` centres its field.
 */
const scene = picture(160, 110);
/**
 * The same 320 by 225 as the plans in `chassis.tsx`, with the middle line at 112.
 */
const plan = picture(320, 225);

/**
 * Left without a type annotation, so that the names stay known to the type checker as exact keys.
 */
export const pictures = {
  TARV_LOGO: picture(214, 50)(brand.Logo),
  T_LOGO: picture(64, 64)(brand.Sign),
  TARV_BACKGROUND_IMAGE: picture(375, 220)(brand.Background),
  DEFAULT_IMAGE: picture(320, 200)(grounds.Placeholder),
  CROSS_ICON: picture(24, 24)(guides.Cross),
  BIG_ARROW_IMAGE: picture(170, 110)(grounds.BigArrow),
  TARV_WARRANTY_BREVANE: picture(343, 184)(guides.Warranty),
  AI_4: scene(guides.AiPackage),
  GRADIX_4: scene(guides.ReportPackage),
  PRO_4: scene(guides.ProPackage),
  NEW_CAR: scene(guides.NewCar),
  EXCELLENT_EN: badge(badges.ExcellentEnglish),
  EXCELLENT_AR: badge(badges.ExcellentArabic),
  VERY_GOOD_EN: badge(badges.VeryGoodEnglish),
  VERY_GOOD_AR: badge(badges.VeryGoodArabic),
  AVERAGE_EN: badge(badges.AverageEnglish),
  AVERAGE_AR: badge(badges.AverageArabic),
  AI_BADGE_EN: badge(badges.AiEnglish),
  AI_BADGE_AR: badge(badges.AiArabic),
  NEW_CAR_BADGE_EN: badge(badges.NewCarEnglish),
  NEW_CAR_BADGE_AR: badge(badges.NewCarArabic),
  DEALERSHIP_BADGE_EN: badge(badges.DealershipEnglish),
  DEALERSHIP_BADGE_AR: badge(badges.DealershipArabic),
  PRE_OWNED_BADGE_EN: badge(badges.PreOwnedEnglish),
  PRE_OWNED_BADGE_AR: badge(badges.PreOwnedArabic),
  Dots: picture(120, 120)(guides.Dots),
  DotsFlipped: picture(120, 120)(guides.DotsFlipped),
  VIDEO_PLAY_ICON: picture(56, 56)(guides.PlayMark),
  SEDAN_CHASSIS: plan(chassis.Sedan),
  SUV_CHASSIS: plan(chassis.Suv),
  PICKUP_CHASSIS: plan(chassis.Pickup),
};
