/*
 * Shows the chosen parts as a table, with one numbered row for each part and buttons to edit or
 * remove it. It keeps no state: the list comes in through the props, and both buttons hand the
 * row's own part back to the caller. The table changes once the caller passes a changed list.
 */
import { View } from 'react-native';

import { AppText, createStyles, useLocalName, useStrings } from '@/components/base';
import { IconButton } from '@/components/buttons/IconButton';
import { COLORS, grw } from '@/data/constants';
import type { DamagePointPart } from '@/data/types';

type Props = {
  parts: DamagePointPart[];
  onEdit: (part: DamagePointPart) => void;
  onRemove: (part: DamagePointPart) => void;
};

/** The parts chosen so far, in the order of choice. */
export function ChosenParts({ parts, onEdit, onRemove }: Props) {
  const styles = useStyles();
  const strings = useStrings();
  const localName = useLocalName();
  // Has to stand below the hooks, since React needs the same hooks to run on each render. With an
  // empty list the header row is left out as well.
  if (!parts.length) return null;
  return (
    <View style={styles.table}>
      <View style={[styles.row, styles.head]}>
        <AppText size={12} weight="bold" style={styles.number}>
          #
        </AppText>
        <AppText size={12} weight="bold" style={styles.name}>
          {strings.NAME}
        </AppText>
        <AppText size={12} weight="bold" align="center" style={styles.actions}>
          {strings.ACTIONS}
        </AppText>
      </View>
      {parts.map((part, index) => {
        // Taken once for the cell and for both button labels, so that a screen reader can tell the
        // buttons of one row from those of another.
        const name = localName(part.PartName, part.PartNameEnglish);
        // The id is the React key, so it must not occur twice in the list. The number is just the
        // position: when the first of three parts is removed, the other two become 1 and 2.
        return (
          <View key={part.AutomotivePartID} style={[styles.row, styles.part]} testID="chosen-part">
            <AppText size={13} style={styles.number}>
              {index + 1}
            </AppText>
            <AppText size={13} style={styles.name}>
              {name}
            </AppText>
            <View style={[styles.actions, styles.buttons]}>
              <IconButton
                icon="edit"
                size={20}
                color={COLORS.PRIMARY}
                label={`${strings.EDIT}: ${name}`}
                onPress={() => onEdit(part)}
              />
              <IconButton
                icon="trash"
                size={20}
                color={COLORS.RED}
                label={`${strings.REMOVE}: ${name}`}
                onPress={() => onRemove(part)}
              />
            </View>
          </View>
        );
      })}
    </View>
  );
}

/**
 * The head and the part rows share `row` and the same column styles: number and actions have fixed
 * widths and the name takes the rest. Changing a width in one of them alone would put the headings
 * out of line with the cells.
 */
const useStyles = createStyles((d) => ({
  table: {
    marginHorizontal: grw(16),
    marginTop: grw(8),
    borderWidth: 1,
    borderColor: COLORS.LINE,
    borderRadius: grw(12),
    overflow: 'hidden',
  },
  row: { flexDirection: d.row, alignItems: 'center', gap: grw(8), paddingHorizontal: grw(12) },
  head: { minHeight: 36, backgroundColor: COLORS.BLUE_GRAY_LIGHT },
  part: { minHeight: 48, paddingVertical: grw(4), borderTopWidth: 1, borderColor: COLORS.LINE },
  number: { width: grw(16) },
  name: { flex: 1 },
  actions: { width: grw(96) },
  buttons: { flexDirection: d.row, justifyContent: 'space-evenly' },
}));
