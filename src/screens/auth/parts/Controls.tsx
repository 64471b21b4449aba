import { Pressable } from 'react-native';

import { AppText, createStyles, Row } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { COLORS, grw } from '@/data/constants';

type ButtonProps = { text: string; onPress: () => void; isBusy: boolean };

/** The main button of a sign-in screen. It shows its own busy state, so the user can still leave. */
export function MainButton({ text, onPress, isBusy }: ButtonProps) {
  const s = useStyles();
  return (
    <AppButton
      kind="main"
      label={text.trim()}
      onPress={onPress}
      isBusy={isBusy}
      style={s.button}
      textStyle={s.caption}
    />
  );
}

type LinkProps = { text: string; onPress: () => void; disabled?: boolean; color?: string; atEnd?: boolean };

export function TextLink({ text, onPress, disabled, color = COLORS.PRIMARY, atEnd }: LinkProps) {
  const s = useStyles();
  return (
    <Pressable
      accessibilityRole="button"
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => [s.link, atEnd && s.atEnd, pressed && { opacity: 0.6 }]}
    >
      <AppText size={14} weight="bold" color={disabled ? COLORS.GRAY : color}>
        {text}
      </AppText>
    </Pressable>
  );
}

/** A question followed by a link, centred. */
export const QuestionLink = ({ question, ...link }: LinkProps & { question: string }) => (
  <Row justify="center" gap={6} wrap>
    <AppText size={14} color={COLORS.GRAY}>
      {question}
    </AppText>
    <TextLink {...link} />
  </Row>
);

const useStyles = createStyles((d) => ({
  button: { marginTop: 12, marginBottom: 8 },
  caption: { fontSize: grw(16) },
  link: { minHeight: 44, minWidth: 44, justifyContent: 'center' },
  // Short words end with the line too.
  atEnd: { alignItems: d.alignEnd },
}));
