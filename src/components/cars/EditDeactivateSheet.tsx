/*
 * Shows a bottom sheet with two rows, one for editing the ad and one for deactivating it. It holds
 * no state and performs neither step itself: each row calls the parent's callback.
 */
import { Pressable } from 'react-native';

import { AppText, createStyles, useStrings } from '@/components/base';
import { ModalFrame } from '@/components/dialogs/ModalFrame';
import { Icon, type IconName } from '@/components/icons';
import { COLORS, grw } from '@/data/constants';

type EditDeactivateSheetProps = {
  /**
   * Under the parent's control; the sheet cannot hide itself.
   */
  isVisible: boolean;
  onClose: () => void;
  /**
   * Neither this nor onDeactivate is combined with onClose, so a parent that opens another page or
   * sheet has to close this one as well.
   */
  onEdit: () => void;
  onDeactivate: () => void;
};

/** What an owner can do with the ad on its page. */
export function EditDeactivateSheet({ isVisible, onClose, onEdit, onDeactivate }: EditDeactivateSheetProps) {
  const strings = useStrings();
  return (
    <ModalFrame isVisible={isVisible} onClose={onClose} position="bottom" title={strings.EDIT_DEACTIVATE}>
      <Choice icon="edit" text={strings.EDIT} onPress={onEdit} />
      <Choice icon="closeCircle" text={strings.DEACTIVATE} onPress={onDeactivate} />
    </ModalFrame>
  );
}

type ChoiceProps = { icon: IconName; text: string; onPress: () => void };

/**
 * Keeps both rows alike in layout, role and pressed colour; a further action needs just another
 * Choice with its icon and text.
 */
function Choice({ icon, text, onPress }: ChoiceProps) {
  const styles = useStyles();
  return (
    <Pressable
      onPress={onPress}
      accessibilityRole="button"
      style={({ pressed }) => [styles.choice, pressed && styles.pressed]}
    >
      <Icon name={icon} size={20} color={COLORS.PRIMARY} />
      <AppText size={14} weight="bold">
        {text}
      </AppText>
    </Pressable>
  );
}

/**
 * The row direction comes from d, so the icon leads in either reading direction. minHeight is not
 * scaled, which keeps a row at least 52 high to touch on small screens, and the top border also
 * parts the first row from the title.
 */
const useStyles = createStyles((d) => ({
  choice: {
    flexDirection: d.row,
    alignItems: 'center',
    gap: grw(12),
    minHeight: 52,
    paddingHorizontal: grw(16),
    borderTopWidth: 1,
    borderColor: COLORS.LINE,
  },
  pressed: { backgroundColor: COLORS.SMOKE_WHITE },
}));
