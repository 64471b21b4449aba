/*
 * Frames any content under a small title and a divider. The title has the header role, by which
 * screen readers can move between sections, and the section's gap also separates the children from
 * each other.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { AppText, createStyles } from '@/components/base';
import { DividerLine } from '@/components/layout/DividerLine';
import { COLORS, grw } from '@/data/constants';

/** A titled section of information about a company. */
export function AboutSection({ title, children }: { title: string; children: ReactNode }) {
  const styles = useStyles();
  return (
    <View style={styles.section}>
      <AppText size={14} weight="bold" color={COLORS.GRAY} accessibilityRole="header">
        {title}
      </AppText>
      <DividerLine />
      {children}
    </View>
  );
}

const useStyles = createStyles(() => ({ section: { gap: grw(10) } }));
