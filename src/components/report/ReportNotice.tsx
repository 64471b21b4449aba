import type { ReactNode } from 'react';

import { AppText, useStrings } from '@/components/base';
import { COLORS, grw } from '@/data/constants';

/** The empty state of a section. */
export const ReportNotice = ({ children }: { children: ReactNode }) => (
  <AppText size={14} align="center" color={COLORS.GRAY} style={{ padding: grw(24) }}>
    {children}
  </AppText>
);

/** Shown instead of the results while the report isn't released. */
export const TooNewNotice = () => <ReportNotice>{useStrings().GRADIX_REPORT_24HOURS}</ReportNotice>;
