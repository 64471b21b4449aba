import type { ReactNode } from 'react';
import { View } from 'react-native';

import { AppText, createStyles, Row, useIsArabic } from '@/components/base';
import { GradixWordmarkLogo } from '@/components/icons';
import { COLORS, grh, grw } from '@/data/constants';

type SectionHeaderBarProps = {
  title?: string;
  subTitle?: string;
  /** A drawing before the title. */
  icon?: ReactNode;
  /** The title's colour. */
  color?: string;
  backgroundColor?: string;
  /** Adds padding at both ends. */
  horizontalPadding?: boolean;
  /** Shows the inspection service's logo at the far end. */
  showGradixIcon?: boolean;
};

/** The coloured bar that opens a section of a form or a detail page. */
export function SectionHeaderBar({
  title,
  subTitle,
  icon,
  color,
  backgroundColor = COLORS.DISABLED,
  horizontalPadding,
  showGradixIcon,
}: SectionHeaderBarProps) {
  const styles = useStyles();
  const isArabic = useIsArabic();
  return (
    <Row
      justify={showGradixIcon ? 'space-between' : undefined}
      style={[styles.bar, { backgroundColor }, horizontalPadding && styles.padded]}
    >
      <Row style={styles.group}>
        {icon}
        <View style={styles.texts}>
          <AppText size={14} weight="bold" color={color} accessibilityRole="header">
            {title}
          </AppText>
          {!!subTitle && (
            <AppText size={12} color={COLORS.BLACK_162}>
              {subTitle}
            </AppText>
          )}
        </View>
      </Row>
      {showGradixIcon && <GradixWordmarkLogo isArabic={isArabic} />}
    </Row>
  );
}

const useStyles = createStyles((d) => ({
  bar: { marginTop: grh(8) },
  padded: { paddingHorizontal: grw(25) },
  group: { flexShrink: 1 },
  texts: { flexShrink: 1, [d.isArabic ? 'marginRight' : 'marginLeft']: grw(17) },
}));
