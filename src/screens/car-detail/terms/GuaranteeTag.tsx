/*
 * Draws a coloured tag with an icon, a text and an info button. It keeps no state: BuyBackTag and
 * VerifiedCarTag pass in the look and open their own modal from onInfo. The trimmed text is also
 * the info button's label.
 */
import { View } from 'react-native';

import { AppText, createStyles, Row } from '@/components/base';
import { IconButton } from '@/components/buttons/IconButton';
import { Icon, type IconName } from '@/components/icons';
import { grw } from '@/data/constants';

type Props = {
  icon: IconName;
  text: string;
  color: string;
  background: string;
  onInfo: () => void;
};

/** A guarantee that comes with the car; its info button shows the terms. */
export function GuaranteeTag({ icon, text, color, background, onInfo }: Props) {
  const styles = useStyles();
  return (
    <Row gap={8} style={[styles.tag, { backgroundColor: background }]}>
      <Icon name={icon} size={22} color={color} />
      <View style={styles.text}>
        <AppText size={12} weight="bold" color={color}>
          {text.trim()}
        </AppText>
      </View>
      <IconButton icon="info" label={text.trim()} size={18} color={color} onPress={onInfo} />
    </Row>
  );
}

/**
 * The tag grows to fill its parent, and the text takes the width left between the icon and the
 * button.
 */
const useStyles = createStyles(() => ({
  tag: {
    flex: 1,
    minHeight: grw(56),
    paddingHorizontal: grw(12),
    paddingVertical: grw(8),
    borderRadius: grw(12),
  },
  text: { flex: 1 },
}));
