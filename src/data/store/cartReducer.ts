/*
 * Holds the rows of a cart and finds them by `PartID`, so a change of quantity or a removal
 * applies to every row of that part.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { CartItem } from '@/data/types';

type PartRow = Pick<CartItem, 'PartID'>;

/**
 * Two rows of one part with quantities 1 and 3 become 2 and 4 when `change` is 1; rows of other
 * parts are passed on as they are.
 */
const withQuantity = (items: CartItem[], { PartID }: PartRow, change: number) =>
  items.map((item) =>
    item.PartID === PartID ? { ...item, PurchasedQuantity: item.PurchasedQuantity + change } : item,
  );

const slice = createSlice({
  name: 'CartReducer',
  initialState: { cartItems: [] as CartItem[] },
  reducers: {
    // Appends without looking for the part among the present rows.
    setCartItem: (state, { payload }: PayloadAction<CartItem>) => {
      state.cartItems.push(payload);
    },
    removeCartItem: (state, { payload }: PayloadAction<PartRow>) => {
      state.cartItems = state.cartItems.filter((item) => item.PartID !== payload.PartID);
    },
    increaseQuantity: (state, { payload }: PayloadAction<PartRow>) => {
      state.cartItems = withQuantity(state.cartItems, payload, 1);
    },
    decreaseQuantity: (state, { payload }: PayloadAction<PartRow>) => {
      state.cartItems = withQuantity(state.cartItems, payload, -1);
    },
    // The given rows take the place of the whole list.
    setCartData: (state, { payload }: PayloadAction<CartItem[]>) => {
      state.cartItems = payload;
    },
  },
});

export const { setCartItem, removeCartItem, increaseQuantity, decreaseQuantity, setCartData } = slice.actions;
export default slice.reducer;
