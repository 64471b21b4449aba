import { Pressable, View } from 'react-native';

import { AppText, createStyles, Row } from '@/components/base';
import { Icon, type IconName } from '@/components/icons';
import { cardFrame } from '@/components/styles/cardFrame';
import { COLORS, grw } from '@/data/constants';

const ARABIC_LETTER = /[\u0627-\u0649]/;

type Props = {
  icon: IconName;
  /** The first is the title; empty ones are left out. */
  lines: (string | null | undefined)[];
  /** Without it the card is not pressable. */
  onPress?: () => void;
  /** An icon that hints at what a press opens. */
  sign: IconName;
};

/** A card with an address or a phone number that opens on a press. */
export function LinkCard({ icon, lines, onPress, sign }: Props) {
  const styles = useStyles();
  const [first, ...others] = lines.filter((line): line is string => !!line);
  if (!first) return null;
  return (
    <Pressable
      disabled={!onPress}
      accessibilityRole={onPress && 'link'}
      onPress={onPress}
      style={({ pressed }) => pressed && styles.pressed}
    >
      <Row gap={12} style={styles.card}>
        <View style={styles.icon}>
          <Icon name={icon} size={20} color={COLORS.PRIMARY} />
        </View>
        <View style={styles.texts}>
          <AppText size={14} weight="bold" style={ownSide(first)}>
            {first}
          </AppText>
          {others.map((line) => (
            <AppText key={line} size={13} color={COLORS.GRAY} style={ownSide(line)}>
              {line}
            </AppText>
          ))}
        </View>
        {onPress && <Icon name={sign} size={22} color={COLORS.PRIMARY} />}
      </Row>
    </Pressable>
  );
}

/** Multi-line text is aligned by its own script, whatever the app's language. */
const ownSide = (text: string) => ({ textAlign: ARABIC_LETTER.test(text) ? 'right' : 'left' }) as const;

const useStyles = createStyles((d) => ({
  card: { ...cardFrame(), minHeight: 64, padding: grw(12) },
  pressed: { opacity: 0.7 },
  icon: { padding: grw(8), borderRadius: grw(10), backgroundColor: COLORS.PRIMARY_LIGHT },
  texts: { flex: 1, gap: grw(2), alignItems: d.alignStart },
}));
