import { thisYear } from './catalogue';
import { FUEL } from './options';

/** The yearly fee of full insurance; cars above ten years and cheap ones are not covered. */
export function insuranceFee(price: number, fuelTypeID: number, year: number): number {
  if (price < 3000 || thisYear - year > 10) return 0;
  const share = fuelTypeID === FUEL.electric ? 0.027 : 0.0225;
  return Math.max(180, Math.round(price * share + (thisYear - year) * 4));
}
