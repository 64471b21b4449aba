import type { ReactNode } from 'react';
import { View } from 'react-native';

import { AppText, createStyles, Row, useIsArabic } from '@/components/base';
import { GradixWordmarkLogo } from '@/components/icons';
import { grh, grw } from '@/data/constants';

type SectionHeaderBarProps = {
  title?: string;
  /** A drawing before the title. */
  icon?: ReactNode;
  /** The title's colour. */
  color?: string;
  /** Shows the inspection service's logo at the far end. */
  hasGradixIcon?: boolean;
};

/** The bar that opens a section of a form or a detail page. */
export function SectionHeaderBar({ title, icon, color, hasGradixIcon }: SectionHeaderBarProps) {
  const styles = useStyles();
  const isArabic = useIsArabic();
  return (
    <Row justify={hasGradixIcon ? 'space-between' : undefined} style={styles.bar}>
      <Row style={styles.group}>
        {icon}
        <View style={styles.texts}>
          <AppText size={14} weight="bold" color={color} accessibilityRole="header">
            {title}
          </AppText>
        </View>
      </Row>
      {hasGradixIcon && <GradixWordmarkLogo isArabic={isArabic} />}
    </Row>
  );
}

const useStyles = createStyles((d) => ({
  bar: { marginTop: grh(8) },
  group: { flexShrink: 1 },
  texts: { flexShrink: 1, [d.isArabic ? 'marginRight' : 'marginLeft']: grw(17) },
}));
