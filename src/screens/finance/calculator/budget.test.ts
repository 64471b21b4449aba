/*
 * Checks the budget sum, the minimum first payment and the filters set before the Buy list opens.
 * The filters are the real shared ones, so the search test resets them first; only navigate is
 * mocked.
 */
import { changeSearch, getFilters, pillsOf, resetFilters } from '@/data/filters';
import { navigate } from '@/data/navigation';

import { checkBudget, followBudget, noBudget, openAffordableCars, type Budget } from './budget';

jest.mock('@/data/navigation', () => ({ ...jest.requireActual('@/data/navigation'), navigate: jest.fn() }));

// The old budget of 70 reappears wherever the inputs are too low to recalculate. For one year,
// 6000 / 1.039 is 5774.8, rounded to 5775, plus 1500.
test.each<[string, Partial<Budget>, number]>([
  // 500 × 84 / 1.273 + 1500
  ['seven years', { salary: '500', firstPayment: '1500' }, 34493],
  ['one year', { salary: '500', firstPayment: '1500', years: 1 }, 7275],
  ['the first payment counts in whole dinars', { salary: '500', firstPayment: '1500.9' }, 34493],
  ['too small a first payment', { salary: '500', firstPayment: '999' }, 70],
  ['no salary', { salary: '', firstPayment: '1500' }, 70],
])('%s', (_, change, budget) =>
  expect(followBudget(change, { ...noBudget, budget: 70 }).budget).toBe(budget),
);

test('a first payment below 1000 holds the search back', () => {
  const errors = checkBudget({ ...noBudget, salary: '500', firstPayment: '999' });
  expect(errors).toEqual({ salary: undefined, firstPayment: 'FIRST_PAYMENT_NOTE' });
});

test('the search goes a tenth above the budget and keeps other filters', () => {
  resetFilters();
  changeSearch({ MinYear: 2020 });
  // A tenth more is 37944.5, so the expected 37945 also shows that halves go up.
  openAffordableCars({ ...noBudget, budget: 34495 });
  expect(getFilters().search).toMatchObject({
    MaxPrice: '37945',
    SortBy: 'Price: Descending',
    MinYear: 2020,
  });
  expect(pillsOf(getFilters())).toHaveLength(3);
  expect(getFilters().isAskingBrands).toBe(false);
  expect(navigate).toHaveBeenCalledWith('Buy');
});
