import { store } from '@/data/store';
import type { LoginUser } from '@/data/types';

import { createPagedItems, type ItemPage } from './pagedItems';

const user = () => store.getState().login.loginUser;
const PAGE_SIZE = 10;

/** A list of the signed-in user's records at the workshops; empty for a guest. */
export const createOwnItems = <Item>(
  load: (user: LoginUser, page: number) => Promise<ItemPage<Item> | undefined>,
) =>
  createPagedItems<Item>({
    pageSize: PAGE_SIZE,
    key: () => String(user()?.UserID),
    load: async (page) => (user()?.UserID ? load(user()!, page) : { items: [], total: 0 }),
  });
