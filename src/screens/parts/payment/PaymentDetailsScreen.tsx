/*
 * Shows the form that belongs to the vendor in the route: alias fields, card fields, or
 * instructions with nothing to type. The screen owns a single form object and hands it to the
 * field groups, so the button in the footer submits whichever group is on show. Without a vendor,
 * the head and the fields are left out.
 */
import { View } from 'react-native';

import { createStyles, Row, useLocalName, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { ListField } from '@/components/forms/ListField';
import { useForm, type Form } from '@/components/forms/useForm';
import { TickRow } from '@/components/inputs/TickRow';
import { TextField } from '@/components/inputs/TextField';
import { Screen } from '@/components/layout/Screen';
import { grw, PICKER_ID } from '@/data/constants';
import type { ScreenProps } from '@/data/navigation';
import { missingFieldsToast, showToast } from '@/data/toast';

import { BillSteps } from './BillSteps';
import { MethodHead } from './MethodHead';
import { ALIASES, emptyPayment, missingIn, VENDORS, type Payment } from './methods';

/** The form of one way to pay. What is typed stays on this page. */
export function PaymentDetailsScreen({ route }: ScreenProps<'PaymentDetails'>) {
  const vendor = route.params?.vendor;
  const styles = useStyles();
  const strings = useStrings();
  const localName = useLocalName();
  const form = useForm<Payment>({
    initial: emptyPayment,
    // The vendor id goes along because one Payment object holds the alias fields and the card
    // fields alike, while a method shows just its own.
    check: (payment) => missingIn(vendor?.vendorId, payment),
    send: () => showToast(strings.PAYMENT_DONE),
    onErrors: missingFieldsToast,
  });
  return (
    <Screen
      isArrow
      isNarrow
      title={strings.PAYMENT_METHODS}
      style={styles.content}
      footer={<AppButton kind="main" label={strings.PAY_NOW} onPress={form.submit} />}
    >
      {vendor && (
        <MethodHead vendorId={vendor.vendorId} name={localName(vendor.vendorNameAr, vendor.vendorNameEn)} />
      )}
      {vendor?.vendorId === VENDORS.cliq && <CliqFields form={form} />}
      {vendor?.vendorId === VENDORS.cards && <CardFields form={form} />}
      {vendor?.vendorId === VENDORS.eFawateercom && <BillSteps />}
    </Screen>
  );
}

function CliqFields({ form }: { form: Form<Payment> }) {
  const strings = useStrings();
  // The form keeps the whole alias object, and its name is read back here for display. ListField
  // gets that one name in both places of its names pair, and undefined while no alias is set.
  const alias = form.values.selectedAlias?.AliasName;
  return (
    <>
      <ListField
        label={strings.ALIAS_TYPE}
        kind={PICKER_ID.ALIAS}
        options={ALIASES}
        names={[alias, alias]}
        onChoose={(selectedAlias) => form.set({ selectedAlias })}
        {...form.mark('selectedAlias')}
      />
      <TextField label={strings.ALIAS_NAME} {...form.field('aliasName')} />
    </>
  );
}

/**
 * Each input is tied to the shared form by its field name. The expiry date and the code split one
 * row in halves, aligned at the top so that one growing taller does not shift the other.
 */
function CardFields({ form }: { form: Form<Payment> }) {
  const styles = useStyles();
  const strings = useStrings();
  return (
    <>
      <TextField kind="cardNumber" label={strings.CARD_NUMBER} {...form.field('cardNumber')} />
      <Row gap={12} align="flex-start">
        <View style={styles.half}>
          <TextField label={strings.EXPIRED_DATE} {...form.field('expiryDate')} />
        </View>
        <View style={styles.half}>
          <TextField kind="cardCode" label={strings.CODE} {...form.field('cvvCode')} />
        </View>
      </Row>
      <TextField kind="name" label={strings.NAME} {...form.field('firstName')} />
      <TickRow text={strings.SAVE_DETAILS} {...form.tick('isSaved')} />
    </>
  );
}

const useStyles = createStyles(() => ({
  content: { padding: grw(16) },
  half: { flex: 1 },
}));
