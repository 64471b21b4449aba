/*
 * Shows one inspected car as a card with a button for its report, which is live only in a single
 * status. The status drives both the colour of the card's foot and the button. A press goes
 * through `openReport`, which picks between the web page and the app's own report screen by the
 * published flag.
 */
import { View } from 'react-native';

import { CardFoot } from '@/components/appointments/CardFoot';
import { Detail } from '@/components/appointments/Detail';
import { AppText, createStyles, Row, useLocalName, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { Icon } from '@/components/icons';
import { CachedImage } from '@/components/media/CachedImage';
import { shownDay } from '@/components/pickers/calendar';
import { API, COLORS, grw } from '@/data/constants';
import { navigate } from '@/data/navigation';
import { store } from '@/data/store';
import type { InspectedReport } from '@/data/types';
import { isFlagSet } from '@/data/utils/values';
import { openUrl } from '@/platform/openUrl';

/**
 * The one `StatusID` that unlocks the button; it also picks the foot's colour below.
 */
const READY = 1;
/**
 * Statuses missing here take the card's fallback colour. A status of 4 gives a gray foot, while a
 * report without a status looks up 0, finds no entry and gets the progress colour.
 */
const STATUS_COLORS: Record<number, string> = {
  [READY]: COLORS.GOOD_CONDITION_TEXT,
  4: COLORS.GRAY,
};

/** On the inspection service's site once it is published there. */
function openReport({ IsReportPublished, ReportUrl, ReportVin, GradixSerialNumber }: InspectedReport) {
  // A failed opening is swallowed, so the press then does nothing visible and no rejection is left
  // unhandled. `void` drops the promise, since the press handler has no use for it.
  if (isFlagSet(IsReportPublished))
    return void openUrl(`${API.GRADIX_UI_URL}${ReportUrl ?? ''}`).catch(() => {});
  // The parameter names must match what `ViewReportScreen` reads. Without a logged-in user
  // `userAccountID` is undefined, and the screen then falls back to the account of the own
  // profile.
  navigate('ViewReport', {
    VINNumber: ReportVin,
    reportNo: GradixSerialNumber,
    userAccountID: store.getState().login.loginUser?.UserAccountId,
  });
}

/** An inspected car with a link to its report. */
export function InspectedReportCard({ report }: { report: InspectedReport }) {
  const styles = useStyles();
  const strings = useStrings();
  const localName = useLocalName();
  // Strict comparison: a status that came as the string "1" would leave the button disabled.
  const isReady = report.StatusID === READY;
  return (
    <View style={styles.card} testID="inspected-report">
      <Row gap={12} align="flex-start" style={styles.top}>
        <CachedImage
          uri={report.AdImageEncryptedName}
          baseURL={API.GRADIX_BASE_URL}
          isCover
          style={styles.picture}
        />
        <View style={styles.texts}>
          <AppText size={15} weight="extraBold">
            {`${report.ProductionYear ?? ''} ${localName(report.CarMakeArabic, report.CarMake) ?? ''}`.trim()}
          </AppText>
          <AppText size={13}>{localName(report.CarModelArabic, report.CarModel)}</AppText>
          <Detail label={strings.INSPECTION_DATE} value={shownDay(report.CreatedOn) || '-'} isNumber />
          <Detail label={strings.VIN} value={report.ReportVin} isNumber />
        </View>
      </Row>
      <CardFoot
        status={localName(report.StatusArabicName, report.StatusName)}
        color={STATUS_COLORS[report.StatusID ?? 0] ?? COLORS.BREVANE_PROGRESS_COLOR}
      >
        <AppButton
          kind="quiet"
          label={strings.VIEW_REPORT}
          disabled={!isReady}
          textColor={isReady ? COLORS.PRIMARY : COLORS.GRAY}
          icon={<Icon name="clipboard" size={18} color={isReady ? COLORS.PRIMARY : COLORS.GRAY} />}
          iconStyle={styles.icon}
          onPress={() => openReport(report)}
          style={styles.button}
        />
      </CardFoot>
    </View>
  );
}

const useStyles = createStyles(() => ({
  card: { borderWidth: 1, borderColor: COLORS.LINE, borderRadius: grw(12), overflow: 'hidden' },
  top: { padding: grw(12) },
  picture: { width: grw(96), aspectRatio: 4 / 3, borderRadius: grw(8) },
  texts: { flex: 1, gap: grw(4) },
  icon: { marginHorizontal: grw(4) },
  button: { height: 44, borderRadius: 22, paddingHorizontal: grw(16) },
}));
