import { View } from 'react-native';

import { AppText, createStyles, Row } from '@/components/base';
import { Icon, type IconName } from '@/components/icons';
import { COLORS, grw } from '@/data/constants';

type Props = { icon: IconName; text: string; hint?: string; isAi?: boolean };

/** The heading of a section within a step. */
export function SectionTitle({ icon, text, hint, isAi = true }: Props) {
  const styles = useStyles();
  return (
    <Row gap={12} style={styles.title}>
      <View style={[styles.icon, !isAi && styles.plain]}>
        <Icon name={icon} size={20} color={isAi ? COLORS.AI_COLOR : COLORS.PRIMARY} />
      </View>
      <View style={styles.texts}>
        <AppText size={16} weight="extraBold" accessibilityRole="header">
          {text}
        </AppText>
        {!!hint && (
          <AppText size={12} color={COLORS.GRAY}>
            {hint}
          </AppText>
        )}
      </View>
    </Row>
  );
}

const useStyles = createStyles(() => ({
  title: { marginTop: grw(16), marginBottom: grw(8) },
  icon: { padding: grw(8), borderRadius: grw(10), backgroundColor: COLORS.AI_COLOR_LIGHT },
  plain: { backgroundColor: COLORS.PRIMARY_LIGHT },
  // On phones a `flexGrow` would take the whole row, and push a button beside the title off the page.
  texts: { flexShrink: 1 },
}));
