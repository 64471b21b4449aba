import { useStrings } from '@/components/base';
import { ListNotice } from '@/components/lists/ListNotice';

/** What an empty list shows. */
export const RecordNotFoundText = () => <ListNotice text={useStrings().RECORD_NOT_FOUND} />;
