import type { ReactNode } from 'react';

import { AppText, useStrings } from '@/components/base';
import { COLORS, grw } from '@/data/constants';

/** Stands where a section has nothing to show. */
export const ReportNotice = ({ children }: { children: ReactNode }) => (
  <AppText size={14} align="center" color={COLORS.GRAY} style={{ padding: grw(24) }}>
    {children}
  </AppText>
);

/** Stands in place of the results while the report isn't released. */
export const TooNewNotice = () => <ReportNotice>{useStrings().GRADIX_REPORT_24HOURS}</ReportNotice>;
