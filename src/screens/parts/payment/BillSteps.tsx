/*
 * Draws a card of fixed Arabic instructions for paying a bill: the numbered steps, a divider and
 * the alternative of using an app. The texts stand here rather than in the string table, so they
 * stay the same whatever language the app is in.
 */
import { View } from 'react-native';

import { AppText, createStyles } from '@/components/base';
import { cardFrame } from '@/components/styles/cardFrame';
import { COLORS, grw } from '@/data/constants';

/**
 * Each text is also its React key, so no two may be equal.
 */
const STEPS = [
  '1- ادخل إلى حسابك البنكي عبر الموقع الإلكتروني. ',
  '2- اذهب إلى قسم eFawateercom ',
  '3- اختر تصنيفات دعاية وإعلام من قائمة فئة الفاتورة. ',
  '4- اختر Tarv من قائمة المفوتر. ',
  '5- اختر حزمة خدمة تارف من قائمة الخدمات. ',
  '6- اختر رقم الفاتورة 123456789. ',
  '7- قدم النموذج. ',
];

/** How a bill is paid at one's bank; banks offer it in Arabic. */
export function BillSteps() {
  const styles = useStyles();
  return (
    <View style={styles.steps}>
      <AppText size={16} weight="bold" style={styles.arabic}>
        لإكمال عملية الدفع
      </AppText>
      {STEPS.map((step) => (
        <AppText key={step} size={14} style={styles.arabic}>
          {step}
        </AppText>
      ))}
      <View style={styles.or}>
        <View style={styles.line} />
        <AppText size={12} weight="bold" align="center" color={COLORS.WHITE} style={styles.badge}>
          أو
        </AppText>
        <View style={styles.line} />
      </View>
      <AppText size={14} align="center" style={styles.app}>
        يمكنك الذهاب إلى تطبيق إي فواتيركم، ادفع القيمة المطلوبة.
      </AppText>
    </View>
  );
}

/**
 * The arabic style sets its own alignment and direction, so the steps read right to left even when
 * the app is in English. The badge is a circle because its radius of 16 is half of its width and
 * height of 32, and overflow clips the background to it.
 */
const useStyles = createStyles(() => ({
  steps: { ...cardFrame(), gap: grw(12), padding: grw(16) },
  arabic: { textAlign: 'right', writingDirection: 'rtl' },
  app: { writingDirection: 'rtl' },
  or: { flexDirection: 'row', alignItems: 'center', gap: grw(8) },
  line: { flex: 1, height: 1, backgroundColor: COLORS.LINE },
  badge: {
    width: grw(32),
    height: grw(32),
    lineHeight: grw(30),
    borderRadius: grw(16),
    overflow: 'hidden',
    backgroundColor: COLORS.PRIMARY_DARK,
  },
}));
