import { useStrings } from '@/components/base';
import { ListNotice } from '@/components/lists/ListNotice';

/** Stands where a page, or all that it lists, could not be loaded. */
export const FailedPage = ({ onRetry }: { onRetry: () => void }) => (
  <ListNotice icon="warning" text={useStrings().SOME_THING_WENT_WRONG} onRetry={onRetry} />
);
