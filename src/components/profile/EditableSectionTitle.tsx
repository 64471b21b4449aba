/*
 * Draws a section title with a single action beside it: a spinner while busy, otherwise a button.
 * It keeps no state, so the caller must switch isEditing itself and decide whether a press edits,
 * saves or adds. When isAdding is set, it goes before isEditing in both the icon and the label.
 */
import { ActivityIndicator } from 'react-native';

import { AppText, createStyles, Row, useStrings } from '@/components/base';
import { IconButton } from '@/components/buttons/IconButton';
import { COLORS, grw } from '@/data/constants';

type Props = {
  title: string;
  /** The pencil has become a check mark, which saves. */
  isEditing?: boolean;
  /**
   * Takes the button away, so a second press cannot repeat the action meanwhile.
   */
  isBusy?: boolean;
  /** Adds a location in place of editing. */
  isAdding?: boolean;
  onPress: () => void;
};

/** The title of an editable profile section. */
export function EditableSectionTitle({ title, isEditing, isBusy, isAdding, onPress }: Props) {
  const styles = useStyles();
  const strings = useStrings();
  return (
    <Row justify="space-between" gap={8} style={styles.title}>
      <AppText size={16} weight="extraBold" accessibilityRole="header" style={styles.text}>
        {title}
      </AppText>
      {isBusy ? (
        <ActivityIndicator size="small" color={COLORS.PRIMARY} />
      ) : (
        <IconButton
          icon={isAdding ? 'locationPlus' : isEditing ? 'check' : 'edit'}
          label={isAdding ? strings.ADD_LOCATION : `${isEditing ? strings.SAVE : strings.EDIT}: ${title}`}
          color={COLORS.PRIMARY}
          onPress={onPress}
        />
      )}
    </Row>
  );
}

/**
 * The minimum height holds the row open when the small spinner stands there.
 */
const useStyles = createStyles(() => ({
  title: { minHeight: 44, marginTop: grw(12), marginBottom: grw(4) },
  text: { flex: 1 },
}));
