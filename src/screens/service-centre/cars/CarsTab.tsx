/*
 * Shows the user's cars at the centre in a paged list, with a button above it for adding one. It
 * keeps no state: `search` brings the items and their paging, `list` carries the folding page's
 * props through to the list, and adding, booking and history are left to the parent's callbacks.
 */
import { LoadingCards } from '@/components/appointments/LoadingCards';
import { createStyles, useStrings } from '@/components/base';
import { DashedAddButton } from '@/components/buttons/DashedAddButton';
import type { FoldingList } from '@/components/layout/FoldingPage';
import { ListNotice } from '@/components/lists/ListNotice';
import { PagedList } from '@/components/lists/PagedList';
import type { usePagedItems } from '@/components/lists/usePagedSearch';
import { grw } from '@/data/constants';
import { useIsSignedIn } from '@/data/navigation/signInGate';

import type { BrevaneVehicle } from '../records';
import { BrevaneCarCard } from './BrevaneCarCard';

type Props = {
  list: FoldingList;
  /**
   * Taken from the hook's own return type, so this prop follows the hook when its result changes.
   */
  search: ReturnType<typeof usePagedItems<BrevaneVehicle>>;
  onAdd: () => void;
  onBook: (car: BrevaneVehicle) => void;
  onHistory: (car: BrevaneVehicle) => void;
};

/** The user's cars at the centre. */
export function CarsTab({ list, search, onAdd, onBook, onHistory }: Props) {
  const styles = useStyles();
  const strings = useStrings();
  // For a guest the caption is `false`, which leaves out the add button.
  const isSignedIn = useIsSignedIn();
  return (
    <PagedList
      {...list}
      search={search}
      items={search.items}
      keyOf={({ VehicleID }) => VehicleID}
      caption={
        isSignedIn && <DashedAddButton label={strings.ADD_NEW_CAR} onPress={onAdd} style={styles.add} />
      }
      renderCard={(car) => <BrevaneCarCard car={car} onHistory={onHistory} onBook={onBook} />}
      outline={<LoadingCards />}
      empty={<ListNotice icon="car" text={strings.RECORD_NOT_FOUND} />}
    />
  );
}

/**
 * The wide margin is on the right in English and on the left in Arabic.
 */
const useStyles = createStyles((d) => ({
  add: {
    flex: 1,
    minHeight: 48,
    marginTop: 12,
    marginBottom: 12,
    [d.isArabic ? 'marginLeft' : 'marginRight']: grw(16),
  },
}));
