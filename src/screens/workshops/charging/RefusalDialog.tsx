/*
 * Turns the reason for having no location into a dialog with one confirm button. The texts are
 * looked up by refusal, trying the browser's own set first where the platform has no location
 * settings. The string key of the button then also decides what confirming does: open the settings
 * or try again. No state is held here, so the caller shows and hides the dialog through the
 * refusal it passes.
 */
import { useStrings } from '@/components/base';
import { ConfirmationDialog } from '@/components/dialogs/ConfirmationDialog';
import type { StringKey } from '@/data/strings';
import { showToast } from '@/data/toast';
import { hasLocationSettings, openLocationSettings, type Refusal } from '@/platform/location';

type Texts = { title: StringKey; text: StringKey; button: StringKey };

const TEXTS: Record<Refusal, Texts> = {
  denied: { title: 'LOCATION_PERMISSION', text: 'THIS_APP_NEEDS_LOCATION', button: 'OKAY' },
  blocked: { title: 'GPS_PERMISSION', text: 'LOCATION_PERMISSION_DENIED', button: 'OPEN_SETTINGS' },
  off: { title: 'GPS_PERMISSION', text: 'GPS_PERMISSION_DISABLED', button: 'OPEN_SETTINGS' },
  timeout: { title: 'GPS_PERMISSION', text: 'REQUEST_TIMED_OUT', button: 'TRY_AGAIN' },
  failed: { title: 'ERROR', text: 'UNKNOWN_ERROR_OCCURRED', button: 'TRY_AGAIN' },
};

/** The app can't open a browser's settings, so these texts say where to look. */
const IN_BROWSER: Partial<Record<Refusal, Texts>> = {
  blocked: { title: 'LOCATION_PERMISSION', text: 'LOCATION_BLOCKED_BY_BROWSER', button: 'TRY_AGAIN' },
  off: { title: 'GPS_PERMISSION', text: 'POSITION_NOT_FOUND', button: 'TRY_AGAIN' },
};

type Props = { refusal?: Refusal; onClose: () => void; onRetry: () => void };

/** Explains why the location is unavailable, and what the user can do. */
export function RefusalDialog({ refusal, onClose, onRetry }: Props) {
  const strings = useStrings();
  if (!refusal) return null;
  // Only blocked and off have browser texts; a timeout in a browser falls through to the common
  // table.
  const texts = (!hasLocationSettings && IN_BROWSER[refusal]) || TEXTS[refusal];
  function goOn() {
    // Closing comes before the retry, so that it can't undo what the retry sets.
    onClose();
    if (texts.button !== 'OPEN_SETTINGS') return onRetry();
    openLocationSettings(refusal!).catch(() => showToast(strings.UNABLE_TO_OPEN_SETTINGS));
  }
  return (
    <ConfirmationDialog
      isVisible
      title={strings[texts.title]}
      question={strings[texts.text]}
      confirmLabel={strings[texts.button]}
      onConfirm={goOn}
      onClose={onClose}
    />
  );
}
