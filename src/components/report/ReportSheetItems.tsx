/*
 * Lists the rows of one sheet, each with its name, result, notes and buttons for an explanation,
 * videos and photos. The explanation and the videos open in two modals that belong to the sheet,
 * not to the row: a row reports what to show through `onExplain` or `onVideos`, and the sheet
 * keeps it as state. Photos go straight to `openPhotos`. The chassis sheet adds a picture, and
 * notes on the sheet as a whole come last.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { AppText, createStyles, Row, useLocalName, useStrings } from '@/components/base';
import { IconButton } from '@/components/buttons/IconButton';
import { InfoModal } from '@/components/dialogs/InfoModal';
import { VideoGalleryModal } from '@/components/media/VideoGalleryModal';
import { COLORS, grw } from '@/data/constants';
import type { InspectionReport } from '@/data/types';

import { ChassisPicture } from './ChassisPicture';
import { addresses, openPhotos } from './media';
import { ReportNotice, TooNewNotice } from './ReportNotice';
import { ScoreResultBadge } from './ScoreResultBadge';
import { rowMedia, rowNotes, SHEET, sheetNotes, sheetRows, type SheetRow } from './sheets';

type ReportSheetItemsProps = {
  gradixReport?: InspectionReport | null;
  /** 1 to 7, or 9. */
  sheetID: number;
  isTooNew?: boolean;
};

/** What was inspected on one sheet of the report, with its results, photos and notes. */
export function ReportSheetItems({ gradixReport, sheetID, isTooNew }: ReportSheetItemsProps) {
  const styles = useStyles();
  const strings = useStrings();
  // Both states hold the content of a modal and its visibility at once: undefined means closed.
  // Closing must therefore reset them to undefined.
  const [explanation, setExplanation] = useState<string>();
  const [videos, setVideos] = useState<{ uri: string }[]>();
  // A report that is too new is answered before the rows are read, so it shows its own notice and
  // not 'N/A'.
  if (isTooNew) return <TooNewNotice />;
  const rows = sheetRows(gradixReport, sheetID);
  // Covers a missing report as well as a sheet without rows. Past this line the report is known to
  // exist, which `Item` and `ChassisPicture` rely on.
  if (!gradixReport || !rows.length) return <ReportNotice>{'N/A'}</ReportNotice>;
  const notes = sheetNotes(gradixReport, sheetID);

  return (
    <View style={styles.sheet}>
      {rows.map((row, index) => (
        <Item key={index} row={row} report={gradixReport} onExplain={setExplanation} onVideos={setVideos} />
      ))}
      {sheetID === SHEET.chassis && <ChassisPicture report={gradixReport} />}
      {notes.length > 0 && (
        <View style={styles.notes}>
          <AppText size={14} weight="bold" accessibilityRole="header">
            {`${strings.NOTES}:`}
          </AppText>
          <Notes notes={notes} />
        </View>
      )}
      <InfoModal isVisible={!!explanation} text={explanation} onClose={() => setExplanation(undefined)} />
      <VideoGalleryModal videos={videos ?? []} isVisible={!!videos} onClose={() => setVideos(undefined)} />
    </View>
  );
}

/**
 * The two callbacks lift the content up to the sheet, so a long list of rows shares one modal of
 * each kind.
 */
type ItemProps = {
  row: SheetRow;
  report: InspectionReport;
  onExplain: (text: string) => void;
  onVideos: (videos: { uri: string }[]) => void;
};

function Item({ row, report, onExplain, onVideos }: ItemProps) {
  const styles = useStyles();
  const strings = useStrings();
  const localName = useLocalName();
  // Falls back to an empty string, so that the button labels don't read "undefined" when a name is
  // missing.
  const name = localName(row.ArabicName, row.EnglishName) ?? '';
  // An empty explanation hides the info button, so the sheet isn't asked to open a modal without
  // text.
  const explanation = localName(row.ExplanationAr, row.ExplanationEn) ?? '';
  const media = rowMedia(report, row);
  // Compared strictly, as in the gallery: a medium without a clear `IsVideo` counts as neither. A
  // row with two photos and one video gets one image button and one video button, and a kind with
  // no media gets no button.
  const photos = media.filter((medium) => medium.IsVideo === false);
  const videos = media.filter((medium) => medium.IsVideo === true);
  const notes = rowNotes(report, row);
  return (
    <View style={styles.item} testID="sheet-item">
      <Row gap={20} style={styles.line}>
        <Row gap={10} style={styles.name}>
          {!!explanation && (
            <IconButton
              icon="info"
              size={18}
              color={COLORS.GRAY}
              label={`${strings.INFO}: ${name}`}
              onPress={() => onExplain(explanation)}
            />
          )}
          <AppText size={14} weight="bold" style={styles.text}>
            {name}
          </AppText>
        </Row>
        {videos.length > 0 && (
          <IconButton
            icon="video"
            size={22}
            color={COLORS.PRIMARY}
            label={`${strings.CAR_VIDEOS}: ${name}`}
            onPress={() => onVideos(addresses(videos))}
          />
        )}
        {photos.length > 0 && (
          <IconButton
            icon="image"
            size={22}
            color={COLORS.PRIMARY}
            label={`${strings.PHOTOS}: ${name}`}
            onPress={() => openPhotos(photos)}
          />
        )}
        <ScoreResultBadge row={row} />
      </Row>
      {notes.length > 0 && <Notes notes={notes} />}
    </View>
  );
}

/** The inspectors write in Arabic. */
const Notes = ({ notes }: { notes: string[] }) =>
  notes.map((note, index) => (
    <AppText
      key={index}
      size={12}
      color={COLORS.GRAY}
      style={{ textAlign: 'right', writingDirection: 'rtl' }}
    >
      {`• ${note}`}
    </AppText>
  ));

/**
 * `name` and `text` take up the free width, so long names wrap and the buttons and the badge stay
 * at the end of the line.
 */
const useStyles = createStyles(() => ({
  sheet: { gap: grw(8) },
  item: {
    gap: grw(4),
    paddingVertical: grw(10),
    paddingHorizontal: grw(12),
    borderRadius: grw(12),
    backgroundColor: COLORS.FIELD,
  },
  line: { minHeight: grw(28) },
  name: { flex: 1 },
  text: { flex: 1 },
  notes: { gap: grw(4), marginTop: grw(8) },
}));
