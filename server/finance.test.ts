/*
 * Exercises the two finance requests through app.inject, which hands them to the server without
 * opening a port. One server and one signed-in token are made before the tests and shared by them,
 * so what one test saves can still be there for the next. The helpers start from fields that are
 * accepted, and each case changes just what it is about.
 */
import type { FastifyInstance } from 'fastify';

import { buildServer } from './index';

const SECRET = 'test-secret';
const USER = 1;
let app: FastifyInstance;
let token = '';

async function ask(path: string, payload: object) {
  // While token is still empty it spreads to nothing, so the sign-in in beforeAll goes out without
  // an authorization header.
  const headers = { appsecret: SECRET, ...(token && { authorization: `Bearer ${token}` }) };
  const answer = await app.inject({ method: 'POST', url: `/api/${path}`, payload, headers });
  return { status: answer.statusCode, body: answer.json() };
}

beforeAll(async () => {
  app = await buildServer({ ads: 60, appSecret: SECRET });
  const code = { PhoneNumber: '+962790000001', PhoneVerifyToken: '123456' };
  token = (await ask('Account/WhatsappVerifyPhoneCodeOnSignin', code)).body.access_token;
});
afterAll(() => app.close());

const application = {
  BankID: 2,
  CustomerID: USER,
  FinancingAmount: '10000',
  FirstPayment: 0,
  PayBackDuration: 8,
  SalaryTransferTypeID: 57,
  OccupationTypeID: 46,
  FirstName: 'Lina',
  FatherName: 'Omar',
  FamilyName: 'Haddad',
  PhoneNumber: '+962790000001',
  IsAgree: true,
  IsClient: false,
  MonthlyIncome: '900',
  DateOfBirth: '1990-05-01',
  NationalityID: 1,
};
/**
 * The change is spread last, so its fields win over the accepted ones.
 */
const apply = (change: object = {}) => ask('Finance/saveAutoFinanceRequest', { ...application, ...change });

test('an application that arrives twice is one; another one is new', async () => {
  const first = await apply();
  expect(first.status).toBe(200);
  // Each answer is parsed anew, so toBe can hold here only for a plain value, not for an object.
  expect((await apply()).body).toBe(first.body);
  expect((await apply({ FinancingAmount: '11000' })).body).not.toBe(first.body);
});

// The token belongs to user 1, which makes CustomerID 2 somebody else. The two cases with a
// duration of 7 differ in the first payment alone.
test.each<[string, object, number]>([
  ['for somebody else', { CustomerID: 2 }, 403],
  ['to an unknown bank', { BankID: 9 }, 400],
  ['for a cheap car', { FinancingAmount: '4999' }, 400],
  ['without the first payment', { BankID: 1, PayBackDuration: 7 }, 400],
  ['with the first payment', { BankID: 1, PayBackDuration: 7, FirstPayment: '1000' }, 200],
  ['without having seen the terms', { BankID: 1, FirstPayment: '1000' }, 200],
  ['for too many years', { SalaryTransferTypeID: 58, FirstPayment: '2000' }, 400],
  ['without a name', { FamilyName: ' ' }, 400],
  ['for a client without a birthday', { IsClient: true, DateOfBirth: null, NationalityID: null }, 200],
])('an application %s', async (_, change, status) => expect((await apply(change)).status).toBe(status));

test('a request for a car needs one, and a salary unless it is paid in cash', async () => {
  const send = (change: object) =>
    ask('Finance/SaveSimpleFinanceRequest', {
      CustomerID: USER,
      FirstName: 'Lina',
      PhoneNumber: '+962790000001',
      MonthlyIncome: null,
      IsCash: true,
      ...change,
    });
  const { ads } = (await ask('Post/SearchAds', { PageNO: 1 })).body;
  const { PostID } = ads.find((ad: object) => 'PostID' in ad);
  expect((await send({ PostID })).status).toBe(200);
  // The income is null in both calls, so IsCash alone turns 200 into 400.
  expect((await send({ PostID, IsCash: false })).status).toBe(400);
  expect((await send({})).status).toBe(400);
});
