/*
 * Stacks a bidding label and, for ads with a usable remaining time, a countdown. The ad's seconds
 * become a fixed end time on mount, and a timer then recomputes what is left until it reaches
 * zero.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { AppText, createStyles, useStrings } from '@/components/base';
import { COLORS, grw } from '@/data/constants';
import type { CarAd } from '@/data/types';
import { showsBidding, showsBidTimer } from '@/data/utils/values';

type BiddingCountdownBadgeProps = { ad: CarAd };

/**
 * Pads to two digits but never cuts: 7 gives 07, 100 stays 100. So 100000 seconds read 27:46:40.
 */
const two = (part: number) => String(part).padStart(2, '0');

/** Hours, minutes and seconds; the hours are not capped. */
const clock = (seconds: number) =>
  [seconds / 3600, (seconds % 3600) / 60, seconds % 60].map((part) => two(Math.floor(part))).join(':');

/** Marks an own ad that takes bids, with the time that is left for them. */
export function BiddingCountdownBadge({ ad }: BiddingCountdownBadgeProps) {
  const styles = useStyles();
  // The finite check also rules out a missing time, which is what lets `ExpiresIn!` hold below.
  const isTimed = showsBidTimer(ad) && Number.isFinite(ad.ExpiresIn);
  return (
    <View style={styles.badge}>
      <BiddingLabel ad={ad} />
      {isTimed && <Countdown from={ad.ExpiresIn!} />}
    </View>
  );
}

export function BiddingLabel({ ad }: BiddingCountdownBadgeProps) {
  const styles = useStyles();
  const strings = useStrings();
  if (!showsBidding(ad)) return null;
  return (
    <View style={styles.label}>
      <AppText size={12} weight="bold" color={COLORS.WHITE}>
        {strings.BIDDING}
      </AppText>
    </View>
  );
}

/**
 * `from` is read on mount only; a later value doesn't restart the count.
 */
function Countdown({ from }: { from: number }) {
  // Counts against the clock: timers pause while the app is in the background.
  const [end] = useState(() => Date.now() + from * 1000);
  const [left, setLeft] = useState(Math.max(0, from));
  // The effect depends on this flag, not on `left`, so one interval serves the whole count and is
  // cleared at zero.
  const isOver = left <= 0;
  useEffect(() => {
    if (isOver) return;
    // With 90 seconds at the start and 60 spent paused, the next tick shows about 30.
    const timer = setInterval(() => setLeft(Math.max(0, Math.round((end - Date.now()) / 1000))), 1000);
    return () => clearInterval(timer);
  }, [isOver, end]);
  return (
    <AppText size={12} weight="bold" color={COLORS.RED}>
      {clock(left)}
    </AppText>
  );
}

const useStyles = createStyles((d) => ({
  badge: { alignItems: d.alignStart, gap: grw(2) },
  label: {
    paddingHorizontal: grw(8),
    paddingVertical: grw(3),
    borderTopLeftRadius: grw(6),
    borderBottomRightRadius: grw(6),
    backgroundColor: COLORS.GREEN,
  },
}));
