/*
 * Draws the summary box of a booking: labelled rows first, then a price block when a price is
 * known. Everything comes from the props and no state is kept, so the box follows the form at each
 * render. The rows are collected as label and value pairs and the empty ones dropped just before
 * drawing, so a half-filled form simply gives a shorter list.
 */
import { View } from 'react-native';

import { AppText, createStyles, Row, useIsArabic, useLocalName, useStrings } from '@/components/base';
import { optionText } from '@/components/pickers/kinds';
import { shownDay } from '@/components/pickers/calendar';
import { COLORS, grw, INSPECTION_PACKAGE, PICKER_ID } from '@/data/constants';
import type { AppointmentMeta } from '@/data/types';

import type { Booking } from './booking';
import type { BookingPrice } from './price';

/**
 * The time row appears for this branch ID alone, while bookingRequest asks hasSlots whether to
 * send a time; the two have to agree.
 */
const MAIN_BRANCH = 1;

type Props = { booking: Booking; phone?: string | null; meta: AppointmentMeta; price: BookingPrice };

/** What is about to be booked, and its price. */
export function BookingSummary({ booking, phone, meta, price }: Props) {
  const styles = useStyles();
  const strings = useStrings();
  const isArabic = useIsArabic();
  const localName = useLocalName();
  const { branch, day, slot, name } = booking;
  // The request books the same PREMIUM package, so this is the name of what is really ordered.
  // Packages is optional; without a match both names are undefined.
  const booked = meta.Packages?.find(({ PackageID }) => PackageID === INSPECTION_PACKAGE.PREMIUM);
  // A null amount would print as "null", so it is called only behind the checks below: a discount
  // above 0 implies a known price.
  const inDinars = (amount: number | null) => `${amount} ${strings.JOD}`;
  // Kept in display order. The invisible characters around the phone number isolate it as
  // left-to-right text, so its plus sign stays in front within Arabic.
  const rows: [label: string, value: string | null | undefined][] = [
    [strings.INSPECTION_TYPE, localName(booked?.PackageArabicName, booked?.PackageName)],
    [strings.BOOKING_DATE, shownDay(day)],
    [strings.NAME, name],
    [strings.PHONE_NUMBER, phone && `\u2066${phone}\u2069`],
  ];
  // Index 2 is the place right after the date, so a row added above has to move it. Without a slot
  // the value is null and the filter drops the row.
  if (branch?.BranchID === MAIN_BRANCH)
    rows.splice(2, 0, [strings.BOOKING_TIME, slot && optionText(slot, PICKER_ID.APPOINTMENT_TIME, isArabic)]);
  // Labels serve as keys and must differ. The price is compared with null, so 0 is still shown; 45
  // less 15 % gives 45 struck through beside 38.
  return (
    <View style={styles.box} testID="booking-summary">
      <AppText size={15} weight="extraBold" accessibilityRole="header">
        {strings.BOOKING_SUMMARY}
      </AppText>
      {rows
        .filter(([, value]) => value)
        .map(([label, value]) => (
          <Line key={label} label={label}>
            <AppText size={13} weight="bold" style={styles.value}>
              {value}
            </AppText>
          </Line>
        ))}
      {price.AfterDiscountPrice !== null && (
        <View style={styles.price}>
          <Line label={strings.INSPECTION_PRICE}>
            <Row gap={8}>
              {price.DiscountAmount > 0 && (
                <AppText size={13} color={COLORS.RED} style={styles.before}>
                  {inDinars(price.PackagePrice)}
                </AppText>
              )}
              <AppText size={15} weight="extraBold">
                {inDinars(price.AfterDiscountPrice)}
              </AppText>
            </Row>
          </Line>
        </View>
      )}
    </View>
  );
}

function Line({ label, children }: { label: string; children: React.ReactNode }) {
  return (
    <Row gap={6} align="baseline">
      <AppText size={13} color={COLORS.LIGHT_BLACK}>
        {`${label}: `}
      </AppText>
      {children}
    </Row>
  );
}

const useStyles = createStyles(() => ({
  box: {
    marginTop: grw(8),
    padding: grw(16),
    gap: grw(8),
    borderRadius: 12,
    backgroundColor: COLORS.PRIMARY_LIGHT,
  },
  value: { flexShrink: 1 },
  price: { marginTop: grw(4), padding: grw(12), borderRadius: 12, backgroundColor: COLORS.WHITE },
  before: { textDecorationLine: 'line-through' },
}));
