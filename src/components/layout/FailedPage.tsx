import { useStrings } from '@/components/base';
import { ListNotice } from '@/components/lists/ListNotice';

/** A full-page error for a page or list that failed to load. */
export const FailedPage = ({ onRetry }: { onRetry: () => void }) => (
  <ListNotice icon="warning" text={useStrings().SOMETHING_WENT_WRONG} onRetry={onRetry} />
);
