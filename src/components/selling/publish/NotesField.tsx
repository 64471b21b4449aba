import { useState } from 'react';
import { Pressable, View } from 'react-native';

import { AppText, createStyles, useStrings } from '@/components/base';
import { HtmlContentView } from '@/components/html/HtmlContentView';
import { RichTextEditorModal } from '@/components/html/RichTextEditorModal';
import { COLORS, grw } from '@/data/constants';

type Props = {
  /** HTML. */
  notes?: string | null;
  onSave: (html: string) => void;
  isAI?: boolean;
};

/** The seller's own words; a tap opens their editor. */
export function NotesField({ notes, onSave, isAI }: Props) {
  const styles = useStyles();
  const strings = useStrings();
  const [isEditing, setEditing] = useState(false);
  return (
    <>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={strings.NOTE_S}
        onPress={() => setEditing(true)}
        style={({ pressed }) => [styles.notes, !notes && styles.empty, pressed && styles.pressed]}
      >
        {notes ? (
          <View pointerEvents="none">
            <HtmlContentView source={notes} isPlain />
          </View>
        ) : (
          <AppText size={14} color={COLORS.GRAY} style={styles.placeholder}>
            {strings.NOTE_S}
          </AppText>
        )}
      </Pressable>
      <RichTextEditorModal
        isVisible={isEditing}
        htmlContent={notes}
        IsAIPost={isAI}
        onSave={onSave}
        onClose={() => setEditing(false)}
      />
    </>
  );
}

const useStyles = createStyles(() => ({
  notes: {
    flexGrow: 1,
    minHeight: grw(200),
    borderWidth: 1,
    borderColor: COLORS.GRAY_C3C4,
    borderRadius: 12,
    overflow: 'hidden',
  },
  empty: { maxHeight: 560 },
  placeholder: { padding: grw(12) },
  pressed: { backgroundColor: COLORS.SMOKE_WHITE },
}));
