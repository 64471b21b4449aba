/*
 * Keeps the carts of the parts shop and turns them into orders. Items of all users share
 * world.cart, so the handlers pick rows by UserID. A part for a second car is stored as held, out
 * of sight of the cart, until the buyer either clears the rest or drops it through RemoveItemCart.
 * Confirming copies the items into world.orders and empties the user's cart.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';

import { DELIVERY, PARTS } from '../data/parts';
import { productOf } from '../data/products';
import { passwordMatches, ROLE } from '../data/users';
import { requireOwner, requireUser } from '../http/access';
import { badRequest, forbidden, notFound } from '../http/failure';
import type { CartItem, World } from '../world';
import { origin } from './garage';

/** The cart of the parts shop, and the orders made from it. */
export function cartRoutes(app: FastifyInstance, world: World) {
  // Held items are left out, so they neither show in the cart nor count when the next part is
  // compared with it.
  const cartOf = (userID: number) => world.cart.filter((item) => item.UserID === userID && !item.isHeld);
  // Finds held items too, which RemoveItemCart needs to settle them. The result is the stored
  // object, so changes to it reach the cart.
  function ownItem(request: FastifyRequest, id: unknown): CartItem {
    const user = requireUser(request);
    const item = world.cart.find((row) => row.CartItemID === Number(id));
    if (!item) throw notFound();
    if (item.UserID !== user.UserID) throw forbidden();
    return item;
  }

  app.get<{ Querystring: { UserID?: string } }>('/api/parts/GetCartItems', async (request) =>
    cartOf(requireOwner(request, request.query.UserID).UserID),
  );

  app.post<{ Body: { Code?: string; GarageID?: number | null } }>(
    '/api/parts/AddItemCart',
    async (request) => {
      const user = requireUser(request);
      const part = productOf(String(request.body.Code ?? ''));
      // A part with no price, or a price of 0, is refused as well as an unknown code.
      if (!part?.Price5) throw badRequest('The part cannot be bought');
      const GarageID = Number(request.body.GarageID) || null;
      // An unknown car has no owner and so fails like another user's car. Without a GarageID the
      // part belongs to no car and this check is skipped.
      if (GarageID && world.garage.find((car) => car.GarageID === GarageID)?.UserID !== user.UserID)
        throw forbidden();
      const before = cartOf(user.UserID);
      // Name, picture and price are taken over now, so the cart can be shown without looking the
      // part up again. As an example of the hold below: with a brake part for car 7 in the cart, a
      // part for car 9 or for no car is held, while tyres for car 9 go straight in.
      const item: CartItem = {
        CartItemID: world.nextID(),
        UserID: user.UserID,
        PartID: part.Code,
        PartTypeID: part.MainCategoryID,
        PartName: part.Name,
        PartNameAr: part.NameArabic,
        PartDescription: part.InformationEng,
        PartDescriptionAr: part.Information,
        Condition: part.Condition,
        ConditionAr: part.ConditionAr,
        ImgUrl: origin(request) + part.PicturePath,
        UnitPrice: part.Price5,
        PurchasedQuantity: 1,
        Manufacturer: part.Manufacturer,
        GarageID,
      };
      // One order can't hold spare parts for two cars.
      item.isHeld =
        item.PartTypeID !== PARTS.tyres &&
        before.some((row) => row.PartTypeID !== PARTS.tyres && row.GarageID !== item.GarageID);
      // Drops the user's earlier held item first, so at most one waits for an answer. Other users'
      // rows stay.
      world.cart = [...world.cart.filter((row) => row.UserID !== user.UserID || !row.isHeld), item];
      return {
        CartItemID: item.CartItemID,
        ...(item.isHeld && {
          MessageEn: 'Your cart holds parts of another car. Clear it and add this part?',
          MessageAr: 'سلتك تحتوي قطعا لسيارة أخرى. هل تريد إفراغها وإضافة هذه القطعة؟',
        }),
      };
    },
  );

  app.post<{ Body: { CartItemID?: number; PurchasedQuantity?: number } }>(
    '/api/parts/AddRemoveCartItemQuantity',
    async (request) => {
      const item = ownItem(request, request.body.CartItemID);
      const quantity = Number(request.body.PurchasedQuantity);
      // The number replaces the old quantity and is not added to it. It starts at 1, since taking
      // an item out is done by RemoveItemCart.
      if (!Number.isInteger(quantity) || quantity < 1) throw badRequest('PurchasedQuantity is not valid');
      item.PurchasedQuantity = quantity;
      return true;
    },
  );

  app.get<{ Querystring: { CartItemID?: string; IsClearCart?: string } }>(
    '/api/parts/RemoveItemCart',
    async (request) => {
      const item = ownItem(request, request.query.CartItemID);
      const clear = request.query.IsClearCart === 'true';
      // When clearing, the named item stays and the user's other rows go, which is the "yes" to
      // the question AddItemCart asks. Otherwise just the named item goes.
      world.cart = world.cart.filter((row) =>
        clear ? row === item || row.UserID !== item.UserID : row !== item,
      );
      // After clearing, the item is still in the cart and must lose its hold to become visible
      // there.
      item.isHeld = false;
      return true;
    },
  );

  type OrderRequest = {
    Querystring: { ZorvikPassword?: string };
    Body: { CartItemID: number; PurchasedQuantity: number }[];
  };
  app.post<OrderRequest>('/api/parts/saveConfirmOrder', async (request) => {
    const user = requireUser(request);
    // Companies order on their account at the supplier.
    const password = request.query.ZorvikPassword ?? '';
    // A wrong password is answered with a message in a normal response, not with an error status.
    if (user.RoleID !== ROLE.individual && !passwordMatches(user.password, password))
      return { Message: 'Authentication Error' };
    // A repeated ID gives the same stored object, so the Set removes it: IDs 4, 4, 5 order two
    // items. Quantities come from the cart, not from the request.
    const items = [...new Set((request.body ?? []).map((row) => ownItem(request, row.CartItemID)))];
    if (!items.length) throw badRequest('The cart is empty');
    // New orders go to the front, so GetUserOrders lists the latest first. The items are copies,
    // with the garage car attached for its make and model.
    world.orders.unshift({
      PurchaseOrderID: world.nextID(),
      UserID: user.UserID,
      items: items.map((item) => ({
        ...item,
        car: world.garage.find((row) => row.GarageID === item.GarageID),
      })),
    });
    // Held items of this user go too.
    world.cart = world.cart.filter((row) => row.UserID !== user.UserID);
    return { Message: 'Your order has been placed' };
  });

  app.get('/api/parts/GetUserOrders', async (request) => {
    const user = requireUser(request);
    return {
      PurchaseOrders: world.orders
        .filter((order) => order.UserID === user.UserID)
        .map((order) => {
          // Two parts at 15 and one at 20 make 50. The delivery fee is added when that is below
          // DELIVERY.freeFrom; a sum exactly at the limit pays none.
          const sum = order.items.reduce((total, item) => total + item.UnitPrice * item.PurchasedQuantity, 0);
          return {
            PurchaseOrderID: order.PurchaseOrderID,
            TotalAmount: sum >= DELIVERY.freeFrom ? sum : sum + DELIVERY.fee,
            POItems: order.items.map(({ car, ...item }) => ({
              ImgUrl: item.ImgUrl && new URL(item.ImgUrl, origin(request)).href,
              PartName: item.PartName,
              PartNameAr: item.PartNameAr,
              Manufacturer: item.Manufacturer,
              ModelYearCode: car?.Year ?? null,
              MakeName: car?.MakeName ?? '',
              MakeArabicName: car?.MakeArabicName ?? '',
              ModelCode: car?.ModelCode ?? '',
              ModelArabicCode: car?.ModelArabicCode ?? '',
              PurchasedQuantity: item.PurchasedQuantity,
              UnitPrice: item.UnitPrice,
              NetPriceWithTax: item.UnitPrice * item.PurchasedQuantity,
            })),
          };
        }),
    };
  });
}
