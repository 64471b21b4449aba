/*
 * Edits HTML inside a web page and hands the result to its owner. The starting HTML is cleaned and
 * built into the page once; after that the page posts its changes and active switches, and the
 * toolbar calls functions in the page. Update saves at once and closes after a delay, while
 * `leave` closes without saving. Both take their text from `current`, so they agree on what was
 * written.
 */
import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState, type Ref } from 'react';
import { View } from 'react-native';

import { createStyles, useDirection, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { COLORS, grw } from '@/data/constants';
import WebPage, { type WebPageHandle } from '@/platform/WebPage';

import { editorPage, type EditorMessage, type Switch } from './editorPage';
import { EditorToolbar } from './EditorToolbar';
import type { RichTextEditorModalProps } from './RichTextEditorModal';
import { sanitizeEdited } from './sanitizeHtml';
import { isRightToLeft } from './textDirection';

type Props = Omit<RichTextEditorModalProps, 'isVisible'> & {
  /** Leaves with what is written, for the cross and the system's back. */
  leave: Ref<(() => void) | undefined>;
};

/** The button shows its work for this long. */
const CLOSE_AFTER = 1000;

/** What browsers leave behind in an emptied text counts as no text. */
const written = (html: string) =>
  /<img|<iframe/.test(html) || String(html).replace(/<[^>]*>|&nbsp;|\s/g, '') ? html : '';

export function RichTextEditor({ html: given, onSave, onClose, isAi, leave }: Props) {
  const styles = useStyles();
  const strings = useStrings();
  const { isArabic } = useDirection();
  const page = useRef<WebPageHandle>(null);
  // Built in the state's initializer so that each render passes the same source object. Later
  // values of `html` or of the app's language do not rebuild the page under the writer.
  const [start] = useState(() => {
    const html = sanitizeEdited(given ?? '');
    // A text brings its own direction; an empty one starts in the direction of the app.
    return { html: editorPage(html, html ? isRightToLeft(html, isArabic) : isArabic, strings.WRITE_HERE) };
  });
  // Stays undefined until the page reports a change. An empty string is a change too: the text was
  // emptied.
  const [changed, setChanged] = useState<string>();
  const [active, setActive] = useState<Switch[]>([]);
  const [saved, setSaved] = useState<string>();

  // Without a change the given HTML goes back exactly as it came, so opening and closing the
  // editor does not rewrite a description.
  const current = () => (changed === undefined ? (given ?? '') : written(sanitizeEdited(changed)));

  // Has no dependency list, so the handle is renewed after each render and `current` sees the
  // latest change.
  useImperativeHandle(leave, () => () => {
    // Ends a pending close: the effect's cleanup clears its timer, so `onClose` is not called a
    // second time.
    setSaved(undefined);
    onClose(current());
  });

  function save() {
    const html = current();
    setSaved(html);
    onSave(html);
  }
  // An effect event calls the newest `onClose` without being a dependency, so a new callback from
  // the parent does not start the second anew.
  const close = useEffectEvent((html: string) => {
    setSaved(undefined);
    onClose(html);
  });
  useEffect(() => {
    // Compared with undefined because an empty text can be saved as well, and it must close too.
    if (saved === undefined) return;
    const timer = setTimeout(() => close(saved), CLOSE_AFTER);
    return () => clearTimeout(timer);
  }, [saved]);

  function read(text: string) {
    const message = JSON.parse(text) as EditorMessage;
    // Tests for the key and not its value, so that an emptied text still counts as a change.
    if ('html' in message) setChanged(message.html);
    else setActive(message.active);
  }

  return (
    <View style={styles.page}>
      <EditorToolbar
        active={active}
        onCommand={(command, value) => page.current?.call('run', command, value)}
        onKeyboard={() => page.current?.call('toggleKeyboard')}
      />
      <View style={styles.text}>
        <WebPage ref={page} source={start} title={strings.WRITE_HERE} onMessage={read} style={{ flex: 1 }} />
      </View>
      <AppButton
        kind="secondary"
        label={strings.UPDATE}
        isBusy={saved !== undefined}
        onPress={save}
        backgroundColor={isAi ? COLORS.AI_COLOR_DARK : COLORS.PRIMARY_DARK}
      />
    </View>
  );
}

const useStyles = createStyles(() => ({
  page: {
    flex: 1,
    width: '100%',
    maxWidth: 640,
    alignSelf: 'center',
    paddingHorizontal: grw(16),
    paddingBottom: grw(16),
    gap: grw(12),
  },
  text: {
    flex: 1,
    borderWidth: 1,
    borderColor: COLORS.LINE,
    borderRadius: grw(12),
    overflow: 'hidden',
  },
}));
