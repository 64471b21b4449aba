/*
 * Picks the component for a section by its ID. Sections backed by a sheet are looked up in
 * `sheets` first, then history and exterior are handled, and whatever remains falls through to the
 * photo gallery.
 */
import { INSPECTION_REPORT_DROPDOWN_ID as SECTION } from '@/data/constants';
import { useStrings } from '@/components/base';
import type { InspectionReport, ReportScore } from '@/data/types';

import { CarHistorySection } from './CarHistorySection';
import { ExteriorDiagram } from './ExteriorDiagram';
import { ReportGallery } from './ReportGallery';
import { ReportNotice } from './ReportNotice';
import { ReportSheetItems } from './ReportSheetItems';

export type ReportSectionProps = {
  id: number;
  gradixReport?: InspectionReport | null;
  reportScores: ReportScore[];
  isTooNew?: boolean;
};

/**
 * Maps section IDs to sheet IDs, which are separate numberings. A section missing here gives
 * undefined and goes on to the checks below.
 */
const sheets: Record<number, number | undefined> = {
  [SECTION.CHASSIS_CONDITION]: 2,
  [SECTION.POWER_TRAIN]: 3,
  [SECTION.SUSPENSION]: 4,
  [SECTION.ELECTRICAL_SYSTEMS]: 5,
  [SECTION.AC_ENGINE_COOLING]: 6,
  [SECTION.BRAKING_SAFETY]: 7,
  [SECTION.VEHICLE_RECORDS]: 9,
};

/** What a section of the report holds; the summary belongs to the page around it. */
export function ReportSection({ id, reportScores, ...report }: ReportSectionProps) {
  const strings = useStrings();
  const sheetID = sheets[id];
  if (sheetID) return <ReportSheetItems {...report} sheetID={sheetID} />;
  if (id === SECTION.HISTORY) {
    return <CarHistorySection report={report.gradixReport} isTooNew={report.isTooNew} />;
  }
  if (id === SECTION.EXTERIOR) return <ExteriorDiagram {...report} reportScores={reportScores} />;
  // Reached by any ID not handled above, so a new section needs its own branch or an entry in
  // `sheets`, or it will show the photos.
  const media = report.gradixReport?.ReportGallery;
  if (!media?.length) return <ReportNotice>{strings.NO_RECORD_FOUND.trim()}</ReportNotice>;
  return <ReportGallery media={media} isTooNew={report.isTooNew} />;
}
