import * as badges from './badges';
import * as brand from './brand';
import * as guides from './guides';

type Picture = { box: readonly [width: number, height: number]; Drawing: () => React.ReactNode };

const picture = (width: number, height: number, Drawing: Picture['Drawing']): Picture => ({
  box: [width, height],
  Drawing,
});

export const pictures = {
  TARV_LOGO: picture(240, 80, brand.Logo),
  T_LOGO: picture(64, 64, brand.Sign),
  TARV_BACKGROUND_IMAGE: picture(375, 220, brand.Background),
  DEFAULT_IMAGE: picture(320, 200, brand.Placeholder),
  CROSS_ICON: picture(24, 24, guides.Cross),
  BIG_ARROW_IMAGE: picture(170, 110, guides.BigArrow),
  TARV_WARRANTY_BREVANE: picture(343, 150, guides.Warranty),
  AI_4: picture(160, 110, guides.AiPackage),
  GRADIX_4: picture(160, 110, guides.ReportPackage),
  PRO_4: picture(160, 110, guides.ProPackage),
  NEW_CAR: picture(160, 110, guides.NewCar),
  EXCELENT_EN: picture(104, 32, badges.ExcellentEnglish),
  EXCELENT_AR: picture(104, 32, badges.ExcellentArabic),
  VERY_GOOD_EN: picture(104, 32, badges.VeryGoodEnglish),
  VERY_GOOD_AR: picture(104, 32, badges.VeryGoodArabic),
  AVERAGE_EN: picture(104, 32, badges.AverageEnglish),
  AVERAGE_AR: picture(104, 32, badges.AverageArabic),
  Dots: picture(200, 60, guides.Dots),
  DotsFlipped: picture(200, 60, guides.DotsFlipped),
  VIDEO_PLAY_ICON: picture(56, 56, guides.PlayMark),
};
