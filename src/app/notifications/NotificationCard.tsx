/*
 * Draws one notification as a pressable card, its text above its time. The read flag alone decides
 * the look: an unread card gets a mark, bold text and a tinted frame. The card keeps no state, so
 * a press only hands the item to the parent, and the look changes once a new item is passed in.
 */
import dayjs from 'dayjs';
import { Pressable, View } from 'react-native';

import { AppText, createStyles, Row, useLocalName, useStrings } from '@/components/base';
import { cardFrame } from '@/components/styles/cardFrame';
import { COLORS, grw } from '@/data/constants';
import type { NotificationItem } from '@/data/types';
import { isFlagSet } from '@/data/utils/values';

type Props = { notification: NotificationItem; onPress: (notification: NotificationItem) => void };

export function NotificationCard({ notification, onPress }: Props) {
  const styles = useStyles();
  const localName = useLocalName();
  const strings = useStrings();
  const isRead = isFlagSet(notification.IsRead);
  // Without a creation time this is empty and the label ends after the comma. The clock has twelve
  // hours: 14:05:09 reads 02:05:09 PM.
  const time = notification.CreatedOn ? dayjs(notification.CreatedOn).format('DD/MM/YYYY hh:mm:ss A') : '';
  // The label says in words that the item is unread, which is otherwise only visible. The time
  // keeps its left-to-right order in a right-to-left layout too.
  return (
    <Pressable
      role="button"
      testID={`notification-${notification.NotificationID}`}
      aria-label={`${isRead ? '' : `${strings.UNREAD}, `}${localName(notification.TextDataAr, notification.TextData)}, ${time}`}
      onPress={() => onPress(notification)}
      style={({ pressed }) => [styles.card, !isRead && styles.unread, pressed && { opacity: 0.85 }]}
    >
      <Row gap={8} align="flex-start">
        {!isRead && <View style={styles.mark} />}
        <AppText
          size={14}
          weight={isRead ? 'regular' : 'bold'}
          color={isRead ? COLORS.PRIMARY : COLORS.PRIMARY_DARK}
          style={styles.text}
        >
          {localName(notification.TextDataAr, notification.TextData)}
        </AppText>
      </Row>
      <View style={styles.time}>
        <AppText
          size={12}
          color={isRead ? COLORS.GRAY : COLORS.PRIMARY_DARK}
          style={{ writingDirection: 'ltr' }}
        >
          {time}
        </AppText>
      </View>
    </Pressable>
  );
}

const useStyles = createStyles((d) => ({
  card: { ...cardFrame(), gap: grw(4), padding: grw(12) },
  unread: { borderColor: COLORS.PRIMARY_LIGHT, backgroundColor: COLORS.PRIMARY_LIGHT },
  // In the middle of the first line.
  mark: {
    width: grw(8),
    height: grw(8),
    marginTop: grw(6),
    borderRadius: grw(4),
    backgroundColor: COLORS.PRIMARY,
  },
  text: { flex: 1 },
  time: { alignItems: d.alignEnd },
}));
