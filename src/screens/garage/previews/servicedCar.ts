import { loadCars } from '@/data/api/services/serviceCentre';
import type { LoginUser } from '@/data/types';
import { textOf } from '@/data/utils/values';

const PAGE_SIZE = 10;

/** The service centre's record of the car; nothing if it has never been there. */
export async function findServicedCar(user: LoginUser, vin: string) {
  for (let page = 1; ; page++) {
    const { getvehicles = [], TotalCount = 0 } = (await loadCars(user, page)) ?? {};
    const found = getvehicles.find(({ VIN }) => textOf(VIN).toUpperCase() === String(vin).toUpperCase());
    if (found || !getvehicles.length || page * PAGE_SIZE >= TotalCount) return found;
  }
}
