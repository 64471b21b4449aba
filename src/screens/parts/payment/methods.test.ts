/*
 * Checks which fields missingIn reports for each method. The arrays are compared in order, so the
 * order of the required fields counts too, and the text 'null' must pass for empty.
 */
import { emptyPayment, missingIn, VENDORS } from './methods';

const card = { ...emptyPayment, cardNumber: '4', expiryDate: '1/30', cvvCode: '123', firstName: 'Lina' };

test.each([
  [VENDORS.cliq, emptyPayment, ['selectedAlias', 'aliasName']],
  [VENDORS.cards, card, []],
  [VENDORS.cards, { ...card, firstName: 'null' }, ['firstName']],
  [VENDORS.eFawateercom, emptyPayment, []],
  [undefined, emptyPayment, []],
])('method %s lacks what is empty', (id, payment, missing) => {
  expect(Object.keys(missingIn(id, payment))).toEqual(missing);
});
