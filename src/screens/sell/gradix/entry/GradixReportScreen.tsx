import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { GradixWarningModal } from '@/components/selling/GradixWarningModal';
import { GRADIX_MODAL, USER_STATUS } from '@/data/constants';
import { goBack, navigate, type ScreenProps } from '@/data/navigation';
import { useIsScreenInFront } from '@/data/navigation/screenFocus';
import { askToSignIn, useIsSignedIn } from '@/data/navigation/signInGate';
import { isFlagSet } from '@/data/utils/values';

import { LinkedReport } from './LinkedReport';
import { ReportForm } from './ReportForm';
import { useEntryMeta } from './useEntryMeta';

type Params = ScreenProps<'GradixReport'>['route']['params'];

/** Step 1 of a listing: which inspected or brand-new car it is. */
export function GradixReportScreen({ route }: ScreenProps<'GradixReport'>) {
  const isSignedIn = useIsSignedIn();
  // If the sign-in expires meanwhile, the form stays mounted and keeps its values.
  const [hasBegun, setBegun] = useState(isSignedIn);
  if (isSignedIn && !hasBegun) setBegun(true);
  return hasBegun ? <Entry params={route.params} /> : <Guest params={route.params} />;
}

/** A guest who returns without signing in is taken further back. */
function Guest({ params }: { params: Params }) {
  const isInFront = useIsScreenInFront();
  const wasAsked = useRef(false);
  const ask = useEffectEvent(() => {
    if (wasAsked.current) return goBack();
    wasAsked.current = true;
    askToSignIn({ name: 'GradixReport', params });
  });
  useEffect(() => {
    if (isInFront) ask();
  }, [isInFront]);
  return null;
}

function Entry({ params }: { params: Params }) {
  // The link that opened the screen applies for as long as the screen is mounted.
  const [privateUrl] = useState(isFlagSet(params?.reportSummary) ? params?.privateUrl : undefined);
  const entry = useEntryMeta(privateUrl);
  const isInFront = useIsScreenInFront();
  const { meta } = entry;
  const hasReport = !!privateUrl && (meta === undefined || (meta !== 'failed' && !!meta.GradixReportData));
  const isInactive = typeof meta === 'object' && meta.StatusID === USER_STATUS.INACTIVE;
  const warning = (
    <GradixWarningModal
      isVisible={isInactive && isInFront}
      warningID={GRADIX_MODAL.ACCOUNT_INACTIVE}
      onClose={() => navigate('Sell')}
    />
  );
  return hasReport ? (
    <LinkedReport entry={entry} overlay={warning} />
  ) : (
    <ReportForm params={params} entry={entry} overlay={warning} />
  );
}
