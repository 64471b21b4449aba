/*
 * Lists the inspected cars page by page, one card each, with placeholder cards as the outline and
 * a notice for an empty list. The key joins VIN and serial number, so two reports on the same car
 * stay apart.
 */
import { LoadingCards } from '@/components/appointments/LoadingCards';
import { useStrings } from '@/components/base';
import type { FoldingList } from '@/components/layout/FoldingPage';
import { ListNotice } from '@/components/lists/ListNotice';
import { PagedList } from '@/components/lists/PagedList';
import type { usePagedItems } from '@/components/lists/usePagedSearch';
import type { InspectedReport } from '@/data/types';

import { InspectedReportCard } from './InspectedReportCard';

/**
 * `list` is spread first, so the tab's own `search` and `items` win over equal names in it.
 */
type Props = { list: FoldingList; search: ReturnType<typeof usePagedItems<InspectedReport>> };

/** The user's inspected cars. */
export function InspectedReportsTab({ list, search }: Props) {
  const strings = useStrings();
  return (
    <PagedList
      {...list}
      search={search}
      items={search.items}
      keyOf={(report) => `${report.ReportVin} ${report.GradixSerialNumber}`}
      renderCard={(report) => <InspectedReportCard report={report} />}
      outline={<LoadingCards />}
      empty={<ListNotice icon="clipboard" text={strings.RECORD_NOT_FOUND} />}
    />
  );
}
