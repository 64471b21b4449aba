import { quotient } from '@/components/finance/money';
import type { Errors } from '@/components/forms/useForm';
import { askForBrands, changeSearch, sortBy } from '@/data/filters';
import { navigate } from '@/data/navigation';

const LEAST_FIRST_PAYMENT = 1000;

export type Budget = {
  salary: string;
  firstPayment: string;
  years: number;
  /** Keeps its last value while the inputs are too low to recalculate it. */
  budget: number;
};

export const noBudget: Budget = { salary: '', firstPayment: '', years: 7, budget: 0 };

/** What the salary pays back in these years at 3.9 % a year, and the first payment. */
function budgetFor({ salary, firstPayment, years, budget }: Budget) {
  if (!(Number(salary) > 0) || !(Number(firstPayment) >= LEAST_FIRST_PAYMENT)) return budget;
  const inCents = Math.round(Number(salary) * 100);
  return quotient(inCents * years * 12 * 1000, 100 * (1000 + 39 * years)) + Math.floor(Number(firstPayment));
}

export const followBudget = (change: Partial<Budget>, before: Budget): Partial<Budget> => ({
  budget: budgetFor({ ...before, ...change }),
});

export const checkBudget = ({ salary, firstPayment }: Budget): Errors<Budget> => ({
  salary: Number(salary) ? undefined : 'FIELD_REQUIRED',
  firstPayment: Number(firstPayment) >= LEAST_FIRST_PAYMENT ? undefined : 'FIRST_PAYMENT_NOTE',
});

/** A tenth above the budget. */
const priceLimit = (budget: number) => quotient(budget * 11, 10);

/** The Buy list with all that the budget allows, the most expensive cars first. */
export function openAffordableCars({ budget }: Budget) {
  sortBy('Price: Descending');
  changeSearch({ MaxPrice: String(priceLimit(budget)) });
  askForBrands(false);
  navigate('Buy');
}
