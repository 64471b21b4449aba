/*
 * Draws one row with a picture, the caller's texts and a bin. The row deletes nothing itself: the
 * bin just calls onDelete, which in ModelsTab opens a confirmation first.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { createStyles } from '@/components/base';
import { IconButton } from '@/components/buttons/IconButton';
import { CachedImage } from '@/components/media/CachedImage';
import { COLORS, grw } from '@/data/constants';

type Props = {
  /**
   * Spread onto CachedImage as it is. The uri may be missing, but the base is required.
   */
  picture: { uri?: string | null; baseURL: string };
  /** What the bin deletes, for screen readers. */
  deleteLabel: string;
  onDelete: () => void;
  children: ReactNode;
};

/** A car model in one of the company's lists. */
export function ModelRow({ picture, deleteLabel, onDelete, children }: Props) {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <CachedImage {...picture} priority="normal" style={styles.picture} />
      <View style={styles.texts}>{children}</View>
      <IconButton
        icon="trash"
        size={20}
        color={COLORS.RED}
        label={deleteLabel}
        onPress={onDelete}
        style={styles.bin}
      />
    </View>
  );
}

/**
 * The picture has a fixed width and the texts take what is left beside the bin, so a long name
 * wraps instead of pushing the bin out of the row.
 */
const useStyles = createStyles((d) => ({
  row: {
    flexDirection: d.row,
    alignItems: 'center',
    gap: grw(12),
    minHeight: grw(64),
    paddingHorizontal: grw(12),
    paddingVertical: grw(8),
    borderWidth: 1,
    borderColor: COLORS.LINE,
    borderRadius: grw(12),
  },
  picture: { width: grw(74), height: grw(46) },
  texts: { flex: 1, gap: grw(2) },
  bin: { marginHorizontal: 0 },
}));
