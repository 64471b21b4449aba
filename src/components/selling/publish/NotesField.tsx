/*
 * Shows a listing's notes as a pressable box and edits them in a modal. The box renders the HTML
 * when there is some and a placeholder otherwise, with a list of tips under it for as long as the
 * notes are empty. Only the open state of the editor is kept here. The text stays with the parent,
 * which passes it in as `notes` and gets the edited HTML through `onSave`, so an edit shows in the
 * box only once the parent passes it back.
 */
import { useState } from 'react';
import { Pressable, View } from 'react-native';

import { AppText, createStyles, Row, useStrings } from '@/components/base';
import { HtmlContentView } from '@/components/html/HtmlContentView';
import { RichTextEditorModal } from '@/components/html/RichTextEditorModal';
import { Icon } from '@/components/icons';
import { COLORS, grw } from '@/data/constants';

type Props = {
  /** HTML. */
  notes?: string | null;
  onSave: (html: string) => void;
  isAi?: boolean;
};

/** The seller's notes; a tap opens their editor. */
export function NotesField({ notes, onSave, isAi }: Props) {
  const styles = useStyles();
  const strings = useStrings();
  // Set by a tap on the box and cleared by the editor's `onClose` alone; saving does not touch it
  // here.
  const [isEditing, setEditing] = useState(false);
  // The preview ignores touches, so a tap on the rendered HTML still lands on the `Pressable` and
  // opens the editor.
  return (
    <>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={strings.NOTES}
        onPress={() => setEditing(true)}
        style={({ pressed }) => [styles.notes, !!notes && styles.filled, pressed && styles.pressed]}
      >
        {notes ? (
          <View pointerEvents="none">
            <HtmlContentView html={notes} isPlain />
          </View>
        ) : (
          <View style={styles.placeholder}>
            <AppText size={14} weight="bold" color={COLORS.GRAY}>
              {strings.NOTES}
            </AppText>
            <AppText size={13} color={COLORS.GRAY}>
              {strings.NOTES_HINT}
            </AppText>
          </View>
        )}
      </Pressable>
      {!notes && <Tips color={isAi ? COLORS.AI_COLOR : COLORS.PRIMARY} />}
      <RichTextEditorModal
        isVisible={isEditing}
        html={notes}
        isAi={isAi}
        onSave={onSave}
        onClose={() => setEditing(false)}
      />
    </>
  );
}

/**
 * `as const` keeps each `text` a literal, so `strings[text]` is checked against the string table.
 * It is also the React key, so two tips must not share one.
 */
const TIPS = [
  { icon: 'car', text: 'NOTES_TIP_CONDITION' },
  { icon: 'wrench', text: 'NOTES_TIP_SERVICE' },
  { icon: 'star', text: 'NOTES_TIP_EXTRAS' },
] as const;

function Tips({ color }: { color: string }) {
  const styles = useStyles();
  const strings = useStrings();
  return (
    <View style={styles.tips}>
      <AppText size={14} weight="bold">
        {strings.NOTES_TIPS}
      </AppText>
      {TIPS.map(({ icon, text }) => (
        <Row key={text} gap={12}>
          <Icon name={icon} size={20} color={color} />
          <AppText size={13} style={styles.tip}>
            {strings[text]}
          </AppText>
        </Row>
      ))}
    </View>
  );
}

/**
 * `filled` is added only when there are notes: an empty box does not grow into free space, and the
 * tips follow right below it.
 */
const useStyles = createStyles(() => ({
  notes: {
    minHeight: grw(200),
    borderWidth: 1,
    borderColor: COLORS.GRAY_C3C4,
    borderRadius: 12,
    overflow: 'hidden',
  },
  filled: { flexGrow: 1 },
  placeholder: { gap: grw(4), padding: grw(12) },
  tips: {
    gap: grw(12),
    marginTop: grw(16),
    padding: grw(16),
    borderRadius: 12,
    backgroundColor: COLORS.GRAY_F5,
  },
  tip: { flex: 1 },
  pressed: { backgroundColor: COLORS.SMOKE_WHITE },
}));
