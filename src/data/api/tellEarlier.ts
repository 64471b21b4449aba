import { currentLanguage, Strings } from '@/data/strings';
import { showToast } from '@/data/toast';
import { shownDate, textOf } from '@/data/utils/values';

// What the user is told when `sendOnce` answers with `isEarlier`.

type Text = string | null | undefined;

export function tellEarlierBooking(day: Text, time: Text) {
  // The service centre writes the day before the time.
  const [clock = ''] = /\d\d?:\d\d.*/.exec(textOf(time)) ?? [];
  // The isolate keeps day and time in this order within Arabic text.
  const when = `\u2066${`${shownDate(day)} ${clock}`.trim()}\u2069`;
  showToast(Strings.EARLIER_BOOKING_STANDS.replace('{when}', () => when));
}

export function tellEarlierEntry(name: Text, arabicName?: Text) {
  const shown = textOf((currentLanguage() === 'arabic' && arabicName) || name);
  showToast(Strings.EARLIER_ENTRY_STANDS.replace('{name}', () => shown));
}
