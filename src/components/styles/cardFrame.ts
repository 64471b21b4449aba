import { COLORS, grw } from '@/data/constants';

/** The white box with a thin round border that a card of a list fills. Read it inside `createStyles`. */
export const cardFrame = () =>
  ({
    borderWidth: 1,
    borderColor: COLORS.LINE,
    borderRadius: grw(12),
    backgroundColor: COLORS.WHITE,
    overflow: 'hidden',
  }) as const;
