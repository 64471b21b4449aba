/*
 * Holds the rows of a cart and changes them by `CartItemID`, not by part, so two rows with the
 * same part are counted and removed separately.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { CartItem } from '@/data/types';

/** Two rows may hold the same part. */
type Row = Pick<CartItem, 'CartItemID'>;

/**
 * Adds `change` to the matching row and passes the others on as they are. An unknown id changes no
 * quantity.
 */
const withQuantity = (items: CartItem[], { CartItemID }: Row, change: number) =>
  items.map((item) =>
    item.CartItemID === CartItemID ? { ...item, PurchasedQuantity: item.PurchasedQuantity + change } : item,
  );

const slice = createSlice({
  name: 'cart',
  initialState: { cartItems: [] as CartItem[] },
  reducers: {
    // A row whose id is present already is ignored, and the stored one keeps its quantity.
    setCartItem: (state, { payload }: PayloadAction<CartItem>) => {
      // The server's own row may be here already.
      if (!state.cartItems.some((item) => item.CartItemID === payload.CartItemID))
        state.cartItems.push(payload);
    },
    removeCartItem: (state, { payload }: PayloadAction<Row>) => {
      state.cartItems = state.cartItems.filter((item) => item.CartItemID !== payload.CartItemID);
    },
    increaseQuantity: (state, { payload }: PayloadAction<Row>) => {
      state.cartItems = withQuantity(state.cartItems, payload, 1);
    },
    // From 1 the quantity goes to 0 and the row stays; taking it out is the job of
    // `removeCartItem`.
    decreaseQuantity: (state, { payload }: PayloadAction<Row>) => {
      state.cartItems = withQuantity(state.cartItems, payload, -1);
    },
    // Replaces all rows, including those added locally.
    setCartData: (state, { payload }: PayloadAction<CartItem[]>) => {
      state.cartItems = payload;
    },
  },
});

export const { setCartItem, removeCartItem, increaseQuantity, decreaseQuantity, setCartData } = slice.actions;
export default slice.reducer;
