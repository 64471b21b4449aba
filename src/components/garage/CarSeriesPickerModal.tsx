/*
 * Lays out catalogue series as picture cards in a sideways scrolling dialog, where a press marks a
 * card and a button confirms. It keeps no state: the mark comes in as `IsSelected` on the rows, a
 * press goes out through `onSelect`, and the mark moves only once the caller passes changed rows.
 * Confirming carries no series, so the caller must remember the choice. While the confirmation
 * runs, cancelling is disabled and the confirm button shows that it is busy.
 */
import { Pressable, ScrollView, View } from 'react-native';

import { AppText, createStyles, Row, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { ModalFrame } from '@/components/dialogs/ModalFrame';
import { StoredPicture } from '@/components/media/StoredPicture';
import { COLORS, grw } from '@/data/constants';
import type { CatalogueSeries } from '@/data/types';
import { textOf } from '@/data/utils/values';

/**
 * A row without the flag counts as not selected. The cards are announced as radios, but nothing
 * here keeps the flag to a single row; that is up to the caller.
 */
type SeriesRow = CatalogueSeries & { IsSelected?: boolean };

type CarSeriesPickerModalProps = {
  isVisible: boolean;
  onClose: () => void;
  rows?: SeriesRow[];
  onSelect: (series: CatalogueSeries) => void;
  onConfirm: () => void;
  /** The choice is being confirmed. */
  isLoading?: boolean;
};

/** Two cards stand side by side; more fill columns of two. */
const columnsOf = (rows: SeriesRow[]) =>
  rows.length > 2
    ? rows.flatMap((_, index) => (index % 2 ? [] : [rows.slice(index, index + 2)]))
    : rows.map((row) => [row]);

/** Which of the catalogue's pictures shows the user's car. */
export function CarSeriesPickerModal(props: CarSeriesPickerModalProps) {
  // Without rows the dialog still opens, with its title and buttons but no cards.
  const { isVisible, onClose, rows = [], onSelect, onConfirm, isLoading } = props;
  const styles = useStyles();
  const strings = useStrings();
  // Five rows become columns of 2, 2 and 1, because `columnsOf` starts a slice at the indexes 0, 2
  // and 4 and skips the odd ones. No column is empty, so `column[0]` can give the key.
  return (
    <ModalFrame
      isVisible={isVisible}
      onClose={onClose}
      isLoading={isLoading}
      title={strings.WHICH_ONE_IS_YOUR_CAR}
    >
      <ScrollView horizontal contentContainerStyle={styles.columns}>
        {columnsOf(rows).map((column) => (
          <View key={column[0].CorrectSeriesID} style={styles.column}>
            {column.map((series) => (
              <SeriesCard key={series.CorrectSeriesID} series={series} onPress={() => onSelect(series)} />
            ))}
          </View>
        ))}
      </ScrollView>
      <Row gap={12} style={styles.buttons}>
        <AppButton
          kind="quiet"
          label={strings.CANCEL}
          onPress={onClose}
          disabled={isLoading}
          style={styles.button}
        />
        <AppButton
          kind="secondary"
          label={strings.CONFIRM}
          onPress={onConfirm}
          isBusy={isLoading}
          style={styles.button}
        />
      </Row>
    </ModalFrame>
  );
}

function SeriesCard({ series, onPress }: { series: SeriesRow; onPress: () => void }) {
  const styles = useStyles();
  return (
    <Pressable
      onPress={onPress}
      accessibilityRole="radio"
      aria-checked={!!series.IsSelected}
      accessibilityLabel={textOf(series.CorrectSeriesID)}
      style={({ pressed }) => [styles.card, series.IsSelected && styles.selected, pressed && styles.pressed]}
    >
      <AppText size={12} align="center" color={COLORS.GRAY}>
        {series.CorrectSeriesID}
      </AppText>
      {!!series.EncryptedName && (
        <StoredPicture address={series.EncryptedName} fit="contain" style={styles.picture} />
      )}
    </Pressable>
  );
}

/**
 * `selected` changes colours but not the border's width, so a card keeps its size when it is
 * marked. The picture takes the height that the ID leaves over.
 */
const useStyles = createStyles(() => ({
  // From the left in both languages, like the catalogue itself.
  columns: { flexDirection: 'row', gap: grw(8), paddingHorizontal: grw(16) },
  column: { gap: grw(8) },
  card: {
    width: grw(100),
    height: grw(90),
    padding: grw(6),
    borderWidth: 1,
    borderColor: COLORS.LINE,
    borderRadius: grw(12),
  },
  selected: { borderColor: COLORS.PRIMARY, backgroundColor: COLORS.PRIMARY_LIGHT },
  pressed: { opacity: 0.7 },
  picture: { flex: 1, width: '100%' },
  buttons: { padding: grw(16) },
  button: { flex: 1 },
}));
