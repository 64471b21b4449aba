/*
 * Draws the current toast from the toast store in just one of the hosts that are mounted. Each
 * host adds its id to a shared list when it mounts and takes it out when it leaves, and the last
 * id in the list wins. When a dialog with a host closes, the toast moves back to the host before
 * it.
 */
import { useEffect, useId, useSyncExternalStore } from 'react';
import { AccessibilityInfo, Platform, View } from 'react-native';

import { AppText, createStyles } from '@/components/base';
import { useSafeArea } from '@/components/layout/useSafeArea';
import { COLORS, getFrame, grh, grw } from '@/data/constants';
import { getToast, subscribeToast } from '@/data/toast';
import { Rising } from '@/platform/motion';

// Each open dialog has its own host, since it covers the app's: the last one shows the toast.
let hosts: string[] = [];
const listeners = new Set<() => void>();
/**
 * The list is replaced before the listeners run, because they read its last id again right away.
 */
const change = (next: string[]) => {
  hosts = next;
  listeners.forEach((listener) => listener());
};
const subscribeHosts = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

function useIsTopHost() {
  const id = useId();
  useEffect(() => {
    change([...hosts, id]);
    // Removes by id and not from the end, since hosts may leave in any order. With a, b and c
    // mounted, b can go and c stays on top.
    return () => change(hosts.filter((host) => host !== id));
  }, [id]);
  // The id is added in an effect, so a host isn't the top one in its first render and draws its
  // card only in the next.
  return useSyncExternalStore(subscribeHosts, () => hosts[hosts.length - 1]) === id;
}

/** Shows what `showToast` queued, near the bottom of what it is drawn in. Takes no touches. */
export function ToastHost() {
  const styles = useStyles();
  const isTop = useIsTopHost();
  const toast = useSyncExternalStore(subscribeToast, getToast);
  const { top, bottom } = useSafeArea();
  return (
    <View
      style={[
        styles.host,
        toast?.isOnTop ? { top: top + 4 } : { bottom: Math.max(grh(96), bottom + grw(64)) },
      ]}
      role="status"
      accessibilityLiveRegion="polite"
    >
      {isTop && toast && <ToastCard key={toast.id} text={toast.text} />}
    </View>
  );
}

function ToastCard({ text }: { text: string }) {
  const styles = useStyles();
  // accessibilityLiveRegion works on Android only, so iOS is told directly. The card is keyed by
  // the toast's id, so the same text in a new toast is announced again.
  useEffect(() => {
    if (Platform.OS === 'ios') AccessibilityInfo.announceForAccessibility(text);
  }, [text]);
  return (
    <Rising style={styles.card}>
      <AppText size={13} weight="bold" color={COLORS.WHITE} align="center" style={styles.text}>
        {text}
      </AppText>
    </Rising>
  );
}

const useStyles = createStyles(() => ({
  host: {
    position: 'absolute',
    left: getFrame().side + grw(24),
    right: getFrame().side + grw(24),
    zIndex: 1000,
    alignItems: 'center',
    pointerEvents: 'none',
  },
  card: {
    maxWidth: '100%',
    paddingHorizontal: grw(16),
    paddingVertical: grw(12),
    borderRadius: grw(12),
    backgroundColor: COLORS.BLACK,
  },
  text: { lineHeight: grw(20) },
}));
