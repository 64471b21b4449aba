import type { FastifyInstance } from 'fastify';

import { askedPrice } from '../data/ads';
import { banks } from '../data/banks';
import { banners } from '../data/banners';
import { makes, modelTree, models } from '../data/catalogue';
import { insuranceFee } from '../data/insurance';
import { fuelTypes } from '../data/options';
import { requireOwner, requireUser } from '../http/access';
import { badRequest } from '../http/failure';
import type { World } from '../world';

/** Query values that the app leaves out travel as words. */
const given = (value: string | undefined): number | null => {
  const number = Number(value);
  return value && Number.isFinite(number) ? number : null;
};

export function financeRoutes(app: FastifyInstance, world: World) {
  type BanksQuery = {
    BankID?: string;
    CarPrice?: string;
    FirstPayment?: string;
    PayBackDuration?: string;
    PostID?: string;
    ScreenID?: string;
  };
  app.get<{ Querystring: BanksQuery }>('/api/Finance/getBanks', async (request) => {
    const { BankID, CarPrice, FirstPayment, PayBackDuration, PostID, ScreenID } = request.query;
    const ad = world.ads.get(given(PostID) ?? 0);
    const price = given(CarPrice) ?? (ad ? askedPrice(ad) : 0);
    const years = Math.min(8, Math.max(1, given(PayBackDuration) ?? 8));
    const rows = banks({ price, firstPayment: given(FirstPayment) ?? 0, years });
    // The landing page leaves the first row out; the application reads it alone.
    if (ScreenID === '2') return [{ ...rows[0], BankID: 4, FinanceBanksData: [] }, ...rows];
    if (ScreenID === '3') return rows.filter((bank) => bank.BankID === given(BankID));
    return rows;
  });

  type FinanceRequest = { CustomerID?: number; FirstName?: string; PhoneNumber?: string };
  for (const path of ['/api/Finance/saveAutoFinanceRequest', '/api/Finance/SaveSimpleFinanceRequest']) {
    app.post<{ Body: FinanceRequest }>(path, async (request) => {
      const user = requireOwner(request, request.body.CustomerID);
      if (!request.body.FirstName || !request.body.PhoneNumber)
        throw badRequest('Name and phone number are missing');
      user.profile.IsFinanceRequestSubmitted = true;
      return world.nextID();
    });
  }

  app.get('/api/Post/GetInsurancePricingMeta', async () => ({
    makes,
    objectTypes: fuelTypes,
    VehicleGroups: modelTree(models).VehicleGroups,
    SlidersData: [banners('insurance', 'inspection')],
    insuranceCompanies: [{ Email: 'requests@insurance.example' }],
  }));

  type Pricing = {
    InsuranceAmount?: string | number;
    FuelTypeID?: number;
    Year?: string | number;
    IsRequestSent?: boolean;
    InsuranceCalculatorLogId?: number | null;
  };
  app.post<{ Body: Pricing }>('/api/Post/CalculateInsurancePricing', async (request) => {
    const { InsuranceAmount, FuelTypeID, Year, IsRequestSent, InsuranceCalculatorLogId } = request.body;
    if (IsRequestSent) requireUser(request);
    const fee = insuranceFee(Number(InsuranceAmount), Number(FuelTypeID), Number(Year));
    // "True" says that the car cannot be insured.
    if (!fee) throw badRequest('True');
    return { InstallmentFee: fee, InsuranceCalculatorLogId: InsuranceCalculatorLogId ?? world.nextID() };
  });
}
