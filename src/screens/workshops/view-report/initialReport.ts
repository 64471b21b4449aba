export type InitialReport = {
  VehicleReportObj?: {
    VehicleInfoObj?: {
      MakeName?: string | null;
      ModelName?: string | null;
      ProductionYear?: number | string | null;
    } | null;
    ReportDetailObj?: { FinalScore?: number | null; IsApproved?: number | null } | null;
    Notes?: Note[] | null;
  } | null;
  /** The notes' categories, in their order. */
  ObjectTypes?: { ObjectTypeID: number; TypeArabicName: string }[];
};
type Note = { CategoryID: number; NoteInfo: string };

/** The score in both languages at once; the blanks hold the two apart. */
export function scoreWord(score: number | null | undefined) {
  if (score == null || !(score <= 100)) return '';
  if (score >= 87) return ' Excellent  ممتاز';
  if (score >= 72) return 'Very Good  جيد جداً ';
  return score >= 55 ? 'Average   متوسط' : 'Rejected  غير ناجح';
}

const APPROVAL: Record<number, string> = { 2: 'ناجح', 3: 'غير ناجح', 4: 'غير متوفر' };

/** What the screen says of the report; a report without notes isn't finished and has no result. */
export function readReport({ VehicleReportObj, ObjectTypes = [] }: InitialReport = {}) {
  const { VehicleInfoObj: car, ReportDetailObj: result, Notes } = VehicleReportObj ?? {};
  const score = Notes ? scoreWord(result?.FinalScore) : '';
  const approval = (Notes && APPROVAL[result?.IsApproved ?? 0]) ?? '';
  return {
    car: [car?.MakeName, car?.ModelName, car?.ProductionYear].filter(Boolean).join(' '),
    result: `${score} - ${approval}`,
    categories: ObjectTypes.map(({ ObjectTypeID, TypeArabicName }) => {
      const notes = Notes?.filter((note) => note.CategoryID === ObjectTypeID && note.NoteInfo);
      return {
        id: ObjectTypeID,
        name: TypeArabicName,
        lines: notes?.length ? notes.map(({ NoteInfo }) => `• ${NoteInfo}`) : Notes ? ['N/A'] : [],
      };
    }),
  };
}
