/*
 * Draws the tools of a text editor and hands the user's presses to the caller as commands. Undo,
 * redo, switches and alignments send theirs at once. Colours and font size take a detour: the tool
 * opens a picker, `choose` notes the command in `chosen`, and an effect sends it after the picker
 * has closed. The last picked colours and size are kept here for display, while the active formats
 * come from the caller.
 */
import { useEffect, useEffectEvent, useRef, useState, type ReactNode } from 'react';
import { Pressable, View } from 'react-native';

import { AppText, createStyles, Row, useDirection, useStrings } from '@/components/base';
import { Icon, type IconName } from '@/components/icons';
import { PickerModal } from '@/components/pickers/PickerModal';
import { COLORS, EDITOR_COLORS, EDITOR_FONT_SIZES, grh, grw, PICKER_ID } from '@/data/constants';
import type { StringKey } from '@/data/strings';

import type { EditorCommand, Switch } from './editorPage';

type Props = {
  /** The formats active at the cursor. */
  active: Switch[];
  /**
   * `value` comes only with colours and font sizes; the other commands go without one.
   */
  onCommand: (command: EditorCommand, value?: string) => void;
  onKeyboard: () => void;
};

/**
 * The command is also the React key and what is looked up in `active`, so it must not repeat
 * within this list or `ALIGNMENTS`.
 */
const SWITCHES: [command: Switch, icon: IconName, label: StringKey][] = [
  ['bold', 'bold', 'EDITOR_BOLD'],
  ['italic', 'italic', 'EDITOR_ITALIC'],
  ['underline', 'underline', 'EDITOR_UNDERLINE'],
  ['strikeThrough', 'strike', 'EDITOR_STRIKE'],
  ['insertUnorderedList', 'list', 'EDITOR_BULLETS'],
  ['insertOrderedList', 'listNumbers', 'EDITOR_NUMBERS'],
];
/** From left to right. */
const ALIGNMENTS: typeof SWITCHES = [
  ['justifyLeft', 'alignLeft', 'EDITOR_LEFT'],
  ['justifyCenter', 'alignCenter', 'EDITOR_CENTER'],
  ['justifyRight', 'alignRight', 'EDITOR_RIGHT'],
];

/**
 * These names are also the commands that get sent, so a colour choice can go out unchanged.
 */
type Choice = 'foreColor' | 'hiliteColor' | 'fontSize';
const KINDS = {
  foreColor: PICKER_ID.FORE_COLOR,
  hiliteColor: PICKER_ID.HILITE_COLOR,
  fontSize: PICKER_ID.FONT_SIZE,
};

export function EditorToolbar({ active, onCommand, onKeyboard }: Props) {
  const styles = useStyles();
  const strings = useStrings();
  const { isArabic } = useDirection();
  // Says which picker is open; undefined means none.
  const [choice, setChoice] = useState<Choice>();
  // These three only feed the toolbar's own display: they aren't sent at the start, and they don't
  // follow the cursor.
  const [foreColor, setForeColor] = useState('#000');
  const [hiliteColor, setHiliteColor] = useState('#ff0000');
  const [fontSize, setFontSize] = useState(10);

  // A ref, since noting or clearing the command needs no redraw.
  const chosen = useRef<[EditorCommand, string]>(undefined);

  // The text takes the focus again once the closed sheet has let go of it.
  const apply = useEffectEvent(() => {
    // Empty on the first render and after a picker is closed without a choice; nothing is sent
    // then. Clearing it below keeps a command from being sent twice.
    if (!chosen.current) return;
    onCommand(...chosen.current);
    chosen.current = undefined;
  });
  // Runs after the render that took the picker away. As an effect event, `apply` calls the latest
  // `onCommand` without being a dependency.
  useEffect(() => {
    if (!choice) apply();
  }, [choice]);

  function choose(option: string | (typeof EDITOR_FONT_SIZES)[number]) {
    // Colours are strings and font sizes are objects. For a size, the toolbar shows `pixelSize`
    // while the editor gets `editorSize` as text.
    if (typeof option !== 'string') {
      setFontSize(option.pixelSize);
      chosen.current = ['fontSize', String(option.editorSize)];
    } else if (choice) {
      // The open picker tells which colour is meant: '#FFFFFF' picked for the highlight is noted
      // as ['hiliteColor', '#FFFFFF'].
      (choice === 'foreColor' ? setForeColor : setHiliteColor)(option);
      chosen.current = [choice, option];
    }
    // Closing the picker is what sets off the sending, so the command must be noted before the
    // effect runs.
    setChoice(undefined);
  }

  // The 15 tools, each an eighth of the line, wrap into rows of 8 and 7. For Arabic the alignments
  // are reversed on a copy, because `reverse` works in place and would turn the shared list round
  // again on every render.
  return (
    <Row wrap accessibilityRole="toolbar" style={styles.tools}>
      <Tool label={strings.EDITOR_KEYBOARD} icon="keyboard" onPress={onKeyboard} />
      <Tool label={strings.EDITOR_UNDO} icon="undo" onPress={() => onCommand('undo')} />
      <Tool label={strings.EDITOR_REDO} icon="redo" onPress={() => onCommand('redo')} />
      {[...SWITCHES, ...(isArabic ? [...ALIGNMENTS].reverse() : ALIGNMENTS)].map(([command, icon, label]) => (
        <Tool
          key={command}
          label={strings[label]}
          icon={icon}
          isActive={active.includes(command)}
          onPress={() => onCommand(command)}
        />
      ))}
      <Tool label={strings.EDITOR_TEXT_COLOR} onPress={() => setChoice('foreColor')}>
        <AppText size={16} weight="bold">
          A
        </AppText>
        <View
          style={[styles.swatch, { backgroundColor: foreColor }, foreColor === '#FFFFFF' && styles.outlined]}
        />
      </Tool>
      <Tool label={strings.EDITOR_HIGHLIGHT} onPress={() => setChoice('hiliteColor')}>
        <AppText
          size={16}
          weight="bold"
          align="center"
          style={[
            styles.highlight,
            { backgroundColor: hiliteColor },
            hiliteColor === '#FFFFFF' && styles.outlined,
          ]}
        >
          A
        </AppText>
      </Tool>
      <Tool label={strings.EDITOR_FONT_SIZE} onPress={() => setChoice('fontSize')}>
        <AppText size={14} weight="bold">
          {fontSize}
        </AppText>
        <Icon name="chevronDown" size={14} />
      </Tool>
      {choice && (
        <PickerModal<string | (typeof EDITOR_FONT_SIZES)[number]>
          isVisible
          kind={KINDS[choice]}
          options={choice === 'fontSize' ? EDITOR_FONT_SIZES : EDITOR_COLORS}
          onSelect={choose}
          onClose={() => setChoice(undefined)}
        />
      )}
    </Row>
  );
}

type ToolProps = {
  label: string;
  /**
   * Takes precedence over `children`, which are drawn only without an icon.
   */
  icon?: IconName;
  /**
   * Left out, the tool is a plain button; even false makes it a switch that is off.
   */
  isActive?: boolean;
  onPress: () => void;
  children?: ReactNode;
};

function Tool({ label, icon, isActive, onPress, children }: ToolProps) {
  const styles = useStyles();
  return (
    <Pressable
      onPress={onPress}
      accessibilityRole={isActive === undefined ? 'button' : 'switch'}
      accessibilityLabel={label}
      aria-checked={isActive}
      style={({ pressed }) => [styles.tool, isActive && styles.active, pressed && { opacity: 0.6 }]}
    >
      {icon ? <Icon name={icon} size={23} color={isActive ? COLORS.PRIMARY_DARK : 'black'} /> : children}
    </Pressable>
  );
}

/**
 * A tool's height never falls below 44, even where `grh(44)` comes out smaller.
 */
const useStyles = createStyles((d) => ({
  // Eight touch areas fill a line of a phone.
  tools: { marginHorizontal: -grw(5) },
  tool: {
    width: '12.5%',
    height: Math.max(44, grh(44)),
    flexDirection: d.row,
    alignItems: 'center',
    justifyContent: 'center',
    gap: grw(4),
    borderRadius: grw(8),
  },
  active: { backgroundColor: COLORS.PRIMARY_LIGHT },
  swatch: { width: grh(14), height: grh(14), borderRadius: grw(3) },
  highlight: { width: grw(24), height: grw(24), lineHeight: grw(24), borderRadius: grw(3) },
  outlined: { boxShadow: '0 0 3px rgba(0,0,0,0.4)' },
}));
