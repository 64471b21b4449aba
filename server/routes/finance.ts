/*
 * Offers bank financing, takes finance applications and prices car insurance. Bank offers are
 * worked out from the query alone or with the help of an ad's price. The two finance forms and a
 * sent insurance request all end in one function that stores the application in the shared world,
 * or finds the equal one already there, and gives back its id.
 */
import { isDeepStrictEqual } from 'node:util';

import type { FastifyInstance } from 'fastify';

import { askedPrice } from '../data/ads';
import { checkBankApplication, checkSimpleRequest, type Application } from '../data/applications';
import { banks } from '../data/banks';
import { banners } from '../data/banners';
import { groupNames, makes, models } from '../data/catalogue';
import { insuranceFee } from '../data/insurance';
import { fuelTypes } from '../data/options';
import { requireOwner, requireUser } from '../http/access';
import { badRequest } from '../http/failure';
import type { World } from '../world';

/** Query values that the app lacks arrive as placeholder words. */
const given = (value: string | undefined): number | null => {
  const number = Number(value);
  // The test of value itself catches the empty text, which Number would turn into 0. So
  // 'undefined' gives null, while '0' gives 0.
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
    // A price in the query wins, even 0; then comes the ad's asking price, and 0 if there is no
    // ad.
    const price = given(CarPrice) ?? (ad ? askedPrice(ad) : 0);
    // Keeps the term between 1 and 8 years: 12 becomes 8, 0 becomes 1, and a missing term counts
    // as 8.
    const years = Math.min(8, Math.max(1, given(PayBackDuration) ?? 8));
    const rows = banks({ price, firstPayment: given(FirstPayment) ?? 0, years });
    // The landing page leaves the first row out; the application reads it alone.
    if (ScreenID === '2') return [{ ...rows[0], BankID: 4, FinanceBanksData: [] }, ...rows];
    // Without a readable BankID the comparison is with null, which no numeric id equals.
    if (ScreenID === '3') return rows.filter((bank) => bank.BankID === given(BankID));
    return rows;
  });

  type Fields = Record<string, unknown>;

  /** A retry after a lost response doesn't create a second application. */
  function keep(kind: Application['kind'], UserID: number, fields: Fields) {
    // The fields are compared deeply and strictly: key order doesn't matter, but 5 and '5' differ.
    // One changed field makes a new application.
    const isSame = (other: Application) =>
      other.kind === kind && other.UserID === UserID && isDeepStrictEqual(other.fields, fields);
    const known = world.applications.find(isSame);
    if (known) return known.ApplicationID;
    const ApplicationID = world.nextID();
    world.applications.push({ ApplicationID, UserID, kind, fields });
    return ApplicationID;
  }
  const adOf = ({ PostID }: Fields) => world.ads.get(Number(PostID));

  app.post<{ Body: Fields }>('/api/Finance/saveAutoFinanceRequest', async (request) => {
    const { body } = request;
    const user = requireOwner(request, body.CustomerID);
    // The result isn't used, so the check can refuse an application only by throwing, before the
    // profile is touched.
    checkBankApplication(body);
    // The answers of someone who isn't a client yet are copied to the profile. The salary transfer
    // type is copied only when given, so an earlier one stays.
    if (!body.IsClient) {
      const { Employer, MonthlyIncome, EmploymentYears, OccupationTypeID, ProfessionTypeID } = body;
      Object.assign(user.profile, {
        IsFinanceRequestSubmitted: true,
        ...{ Employer, MonthlyIncome, EmploymentYears, OccupationTypeID, ProfessionTypeID },
        ...(body.SalaryTransferTypeID ? { SalaryTransferTypeID: body.SalaryTransferTypeID } : {}),
      });
    }
    return keep('bank', user.UserID, body);
  });

  app.post<{ Body: Fields }>('/api/Finance/SaveSimpleFinanceRequest', async (request) => {
    const user = requireOwner(request, request.body.CustomerID);
    checkSimpleRequest(request.body, adOf(request.body));
    return keep('simple', user.UserID, request.body);
  });

  app.get('/api/Post/GetInsurancePricingMeta', async () => ({
    makes,
    objectTypes: fuelTypes,
    VehicleGroups: groupNames(models),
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
    // Asking for a price needs no user; sending the request does, and that is settled before the
    // fee is worked out.
    const user = IsRequestSent ? requireUser(request) : null;
    const fee = insuranceFee(Number(InsuranceAmount), Number(FuelTypeID), Number(Year));
    // "True" says that the car cannot be insured.
    if (!fee) throw badRequest('True');
    if (user) keep('insurance', user.UserID, request.body);
    // A log id that the app already holds is kept, so repeated calculations stay under one number.
    return { InstallmentFee: fee, InsuranceCalculatorLogId: InsuranceCalculatorLogId ?? world.nextID() };
  });
}
