import dayjs from 'dayjs';
import { Pressable, View } from 'react-native';

import { AppText, createStyles, useLocalName } from '@/components/base';
import { COLORS, grw } from '@/data/constants';
import type { NotificationItem } from '@/data/types';
import { isFlagSet } from '@/data/utils/values';

type Props = { item: NotificationItem; onPress: (item: NotificationItem) => void };

export function NotificationCard({ item, onPress }: Props) {
  const styles = useStyles();
  const localName = useLocalName();
  const isRead = isFlagSet(item.IsRead);
  const time = item.CreatedOn ? dayjs(item.CreatedOn).format('DD/MM/YYYY hh:mm:ss A') : '';
  return (
    <Pressable
      role="button"
      testID={`notification-${item.NotificationID}`}
      aria-label={`${localName(item.TextDataAr, item.TextData)}, ${time}`}
      onPress={() => onPress(item)}
      style={({ pressed }) => [styles.card, isRead && styles.read, pressed && { opacity: 0.85 }]}
    >
      <AppText size={14} weight="bold" color={isRead ? COLORS.PRIMARY : COLORS.WHITE} style={styles.text}>
        {localName(item.TextDataAr, item.TextData)}
      </AppText>
      <View style={styles.time}>
        <AppText size={12} color={isRead ? COLORS.GRAY : COLORS.WHITE} style={{ writingDirection: 'ltr' }}>
          {time}
        </AppText>
      </View>
    </Pressable>
  );
}

const useStyles = createStyles((d) => ({
  card: {
    padding: grw(12),
    gap: grw(8),
    borderRadius: grw(12),
    borderWidth: 1,
    borderColor: COLORS.PRIMARY,
    backgroundColor: COLORS.PRIMARY,
  },
  read: { borderColor: COLORS.LINE, backgroundColor: COLORS.WHITE },
  text: { lineHeight: grw(21) },
  time: { alignItems: d.alignEnd },
}));
