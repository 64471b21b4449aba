/*
 * Sets a title beside its share button, in the direction the caller asks for rather than that of
 * the app's language. Right to left, the row is reversed and the title aligned right. The title
 * takes the remaining width, which keeps the button at the far edge.
 */
import { View } from 'react-native';

import { AppText, useStrings } from '@/components/base';
import { IconButton } from '@/components/buttons/IconButton';

import { COLORS, grw } from '@/data/constants';

type Props = { title?: string; isRightToLeft: boolean; onShare: () => void };

export function ArticleTitle({ title, isRightToLeft, onShare }: Props) {
  const strings = useStrings();
  return (
    <View
      style={{
        flexDirection: isRightToLeft ? 'row-reverse' : 'row',
        alignItems: 'flex-start',
        gap: grw(16),
      }}
    >
      <AppText
        size={18}
        weight="extraBold"
        accessibilityRole="header"
        style={{ flex: 1, textAlign: isRightToLeft ? 'right' : 'left', writingDirection: 'auto' }}
      >
        {title}
      </AppText>
      <IconButton icon="share" size={20} label={strings.SHARE} color={COLORS.PRIMARY} onPress={onShare} />
    </View>
  );
}
