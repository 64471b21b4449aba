/*
 * Checks the parts shop through its requests: prices come from the shop, repeated rows count once,
 * and a part cannot be added for the car of another user. Each test signs in as the user whose
 * cart or garage it needs.
 */
import { testServer } from './testServer';

const { get, post, signIn } = testServer();

test('the shop names the price, and a row that stands twice in an order is bought once', async () => {
  const token = await signIn(1);
  // The request offers its own price of 0.01; the check for more than 50 below shows that it was
  // ignored.
  const { body } = await post('parts/AddItemCart', { Code: 'T1-205-60-15', Price5: 0.01 }, token);
  const row = { CartItemID: body.CartItemID, PurchasedQuantity: 1 };
  await post('parts/saveConfirmOrder', [row, row], token);
  const [order] = (await get('parts/GetUserOrders', token)).body.PurchaseOrders;
  expect(order.POItems).toHaveLength(1);
  expect(order.POItems[0].UnitPrice).toBeGreaterThan(50);
});

test("neither unknown parts nor parts for somebody else's car get into the cart", async () => {
  const add = async (part: object) => (await post('parts/AddItemCart', part, await signIn(1))).status;
  const car = { MakeID: 39, ModelID: 3904, Year: 2018, FuelTypeID: 1, IsShowGarage: true };
  const { body } = await post('parts/saveGarageInfo', car, await signIn(2));
  // Without a real GarageID the last request would name no garage, and its 403 would not be
  // tested.
  expect(body.CarSeries.GarageID).toBeTruthy();
  expect(await add({ Code: 'gold' })).toBe(400);
  expect(await add({ Code: '11-5', GarageID: body.CarSeries.GarageID })).toBe(403);
});

test('an aftermarket part of the body costs less than the original', async () => {
  const token = await signIn(3);
  // Each request is awaited in turn, so the cart's rows, and the prices expected below, have a
  // fixed order.
  for (const Code of ['B-12011', 'B-12012']) await post('parts/AddItemCart', { Code }, token);
  const { body: items } = await get('parts/GetCartItems?UserID=3', token);
  expect(items.map((item: { UnitPrice: number }) => item.UnitPrice)).toEqual([95, 67]);
});
