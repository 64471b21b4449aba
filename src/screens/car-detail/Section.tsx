/*
 * Gives a block of the car page its frame: a separating top border, a header bar with an icon, and
 * the content inside a Suspense boundary. The boundary has no fallback, so while lazy content
 * loads the header stays visible with nothing below it, and the section grows when the content
 * arrives.
 */
import { Suspense, type ReactNode } from 'react';
import { View, type ViewProps } from 'react-native';

import { createStyles } from '@/components/base';
import { Icon, type IconName } from '@/components/icons';
import { SectionHeaderBar } from '@/components/layout/SectionHeaderBar';
import { COLORS, grw } from '@/data/constants';

/**
 * onLayout goes to the outermost view, so the reported y is the top of the section, border
 * included. isAi changes just the colours of the icon and the title.
 */
type Props = Pick<ViewProps, 'onLayout'> & {
  title: string;
  icon: IconName;
  isAi?: boolean;
  hasGradixIcon?: boolean;
  children: ReactNode;
};

/** A titled section of the page; its content may still be loading. */
export function Section({ title, icon, isAi, hasGradixIcon, children, onLayout }: Props) {
  const styles = useStyles();
  return (
    <View style={styles.section} onLayout={onLayout}>
      <View style={styles.bar}>
        <SectionHeaderBar
          title={title}
          icon={<Icon name={icon} size={20} color={isAi ? COLORS.AI_COLOR : COLORS.PRIMARY} />}
          color={isAi ? COLORS.AI_COLOR_DARK : COLORS.PRIMARY_DARK}
          hasGradixIcon={hasGradixIcon}
        />
      </View>
      <Suspense>{children}</Suspense>
    </View>
  );
}

const useStyles = createStyles(() => ({
  section: { borderTopWidth: grw(8), borderColor: COLORS.FIELD, paddingBottom: grw(16) },
  bar: { paddingHorizontal: grw(16), paddingVertical: grw(8) },
}));
