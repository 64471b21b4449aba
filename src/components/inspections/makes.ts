import type { AppointmentMeta } from '@/data/types';

/** The makes that are inspected, named as everywhere else. */
export const inspectedMakes = ({ Make = [] }: AppointmentMeta = {}) =>
  Make.map(({ MakeID, Name, ArabicName, ImageURL }) => ({
    MakeID,
    MakeName: Name,
    MakeArabicName: ArabicName,
    ImgURL: ImageURL,
  }));
