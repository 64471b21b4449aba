/*
 * Signs users in by password or phone code, registers them, and handles password recovery and
 * signing out. Registration, and a password sign-in with an unconfirmed phone, leave an entry in
 * pending, which VerifyPhone turns into a confirmed phone and a sign-in answer. Recovery takes
 * three calls in order: ForgotPassword creates an entry, the code marks it as used, and
 * SetPassword consumes it. Both maps live in this process and are lost on a restart, while
 * accounts are kept in world.users and signed-out tokens in the caller's revoked set.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';

import { signInAnswer } from '../answers/signIn';
import { hashPassword, newUser, passwordMatches, ROLE, type User } from '../data/users';
import { badRequest, Failure, notFound } from '../http/failure';
import type { World } from '../world';

/** The code that every phone receives here. */
const DEMO_CODE = '123456';
/**
 * Accepts the code as a string or a number and ignores blanks around it; null and undefined count
 * as an empty text.
 */
export const isCode = (code: unknown) => String(code ?? '').trim() === DEMO_CODE;

/** "+962 79…", "0779…" and "79…" name the same number. */
export const phoneKey = (phone: unknown) =>
  String(phone ?? '')
    .replace(/\D/g, '')
    .replace(/^(00)?962/, '')
    .replace(/^0/, '');

/**
 * Looks up an account by whatever the user typed. A text with "@" is compared with the email
 * addresses regardless of case, anything else with the phone numbers by phoneKey, so "0096279…"
 * finds "+96279…".
 */
export function findUser(world: World, name: unknown): User | undefined {
  const text = String(name ?? '').trim();
  if (!text) return undefined;
  const users = [...world.users.values()];
  if (text.includes('@')) return users.find((user) => user.Email.toLowerCase() === text.toLowerCase());
  const key = phoneKey(text);
  // A text without digits, such as "abc", has an empty key. Searching with it would match an
  // account whose phone number is empty as well.
  return key ? users.find((user) => phoneKey(user.PhoneNumber) === key) : undefined;
}

/**
 * One password recovery. expires is in milliseconds since the epoch, and used means that the code
 * was entered, which SetPassword requires.
 */
type Recovery = { userID: number; expires: number; used: boolean };

/** Signing in by phone code or password, registration, password recovery, signing out. */
export function sessionRoutes(app: FastifyInstance, world: World, revoked: Set<string>) {
  /** The account whose phone is being confirmed, keyed by the client's IP address and user agent. */
  const pending = new Map<string, number>();
  // The same text has to come out on the later call, so VerifyPhone must be reached from the same
  // address and with the same user agent as the call that filled pending.
  const place = (request: FastifyRequest) => `${request.ip} ${request.headers['user-agent'] ?? ''}`;
  const recoveries = new Map<number, Recovery>();

  // Fastify parses only JSON and plain text by itself, so a form sent to /token would be refused
  // without this parser. When a field is repeated, its last value wins.
  app.addContentTypeParser(
    'application/x-www-form-urlencoded',
    { parseAs: 'string' },
    (_request, body, done) => done(null, Object.fromEntries(new URLSearchParams(String(body)))),
  );

  app.post<{ Body: Record<string, string> }>('/token', async (request, reply) => {
    const { UserName, Password, grant_type } = request.body ?? {};
    if (grant_type !== 'password') {
      return reply
        .code(400)
        .send({ error: 'unsupported_grant_type', error_description: 'Unsupported grant type' });
    }
    const user = findUser(world, UserName);
    // An unknown name and a wrong password get the same answer, so the response doesn't tell which
    // of them was wrong.
    if (!user || !passwordMatches(user.password, String(Password ?? ''))) {
      return reply
        .code(400)
        .send({ error: 'invalid_grant', error_description: 'The user name or password is incorrect.' });
    }
    // The password was right, but the phone isn't confirmed. The entry in pending lets VerifyPhone
    // finish with the code alone, and the user's ID in error_description is what the resend routes
    // take as Id.
    if (!user.IsPhoneVerified) {
      pending.set(place(request), user.UserID);
      return reply.code(400).send({ error: 'confirmation_error', error_description: String(user.UserID) });
    }
    return signInAnswer(world, user);
  });

  app.post<{ Body: { PhoneNumber?: string } }>(
    '/api/Account/SendWhatsappVerificationCodeOnSignin',
    async (request) => {
      if (!findUser(world, request.body.PhoneNumber)) throw badRequest('0');
      return true;
    },
  );

  app.post<{ Body: { PhoneNumber?: string; PhoneVerifyToken?: string } }>(
    '/api/Account/WhatsappVerifyPhoneCodeOnSignin',
    async (request, reply) => {
      const user = findUser(world, request.body.PhoneNumber);
      // A wrong code gets an empty response.
      if (!user || !isCode(request.body.PhoneVerifyToken)) return reply.code(400).send();
      user.IsPhoneVerified = true;
      return signInAnswer(world, user);
    },
  );

  app.post<{ Body: { UserName?: string; PhoneNumber?: string } }>(
    '/api/Account/WhatsppRegister',
    async (request) => {
      const name = String(request.body.UserName ?? '').trim();
      const phone = String(request.body.PhoneNumber ?? '').replace(/\s/g, '');
      if (!name) throw badRequest('UserName is missing');
      if (!/^\+\d{8,15}$/.test(phone)) throw badRequest('PhoneNumber is not valid');
      const known = findUser(world, phone);
      // A confirmed number can't be registered again. An account that was never confirmed gives
      // way to the new registration, which gets a new UserID; without the deletion, two accounts
      // would share one phone number.
      if (known?.IsPhoneVerified) throw badRequest('UC_Phone');
      if (known) world.users.delete(known.UserID);
      // The first word becomes the first name and the rest the last name: "A B C" gives "A" and "B
      // C", and a single word leaves LastName empty.
      const [FirstName, ...rest] = name.split(/\s+/);
      const user = newUser({
        UserID: world.nextID(),
        RoleID: ROLE.individual,
        PhoneNumber: phone,
        FirstName,
        LastName: rest.join(' '),
        IsPhoneVerified: false,
      });
      world.users.set(user.UserID, user);
      pending.set(place(request), user.UserID);
      return user.UserID;
    },
  );

  app.get<{ Querystring: { PhoneVerifyToken?: string } }>(
    '/api/Account/VerifyPhone',
    async (request, reply) => {
      const key = place(request);
      const user = world.users.get(pending.get(key) ?? 0);
      if (!user || !isCode(request.query.PhoneVerifyToken)) return reply.code(400).send();
      // Removed only after a correct code, so a mistyped one can be tried again.
      pending.delete(key);
      user.IsPhoneVerified = true;
      return signInAnswer(world, user);
    },
  );

  for (const path of ['/api/Account/ResendPhoneCode', '/api/Account/WhatsappResendPhoneCode']) {
    app.post<{ Body: { Id?: string | number } }>(path, async (request) => {
      const user = world.users.get(Number(request.body.Id));
      if (!user) throw badRequest('0');
      // Points pending at this account again, for instance after the client's address has changed.
      // For a confirmed account nothing is stored, yet the answer is still true.
      if (!user.IsPhoneVerified) pending.set(place(request), user.UserID);
      return true;
    });
  }

  app.get('/api/Account/AppUserLogout', async (request) => {
    // Takes the second word of the header, so "Bearer abc" revokes "abc". Without a header there
    // is nothing to revoke, and the answer stays true.
    const token = request.headers.authorization?.split(' ')[1];
    if (token) revoked.add(token);
    return true;
  });

  app.post('/api/Account/SaveFCMToken', async () => true);

  app.get<{ Querystring: { UserName?: string } }>('/api/Account/ForgotPassword', async (request) => {
    const user = findUser(world, request.query.UserName);
    if (!user) throw notFound('The account is not found');
    const id = world.nextID();
    // The entry is valid for 120,000 ms, two minutes. Its id goes back to the client, which sends
    // it along with the code.
    recoveries.set(id, { userID: user.UserID, expires: Date.now() + 120_000, used: false });
    return id;
  });

  app.post<{ Body: { Id?: number; PhoneVerifyToken?: string } }>(
    '/api/Account/ForgotPasswordVerificationCode',
    async (request) => {
      const recovery = recoveries.get(Number(request.body.Id));
      // Result is 1 for an unknown recovery or a wrong code, 2 for one already used, 3 for one
      // that has expired and 4 for success. The order matters: a used entry reports 2 even when
      // its time is over as well.
      if (!recovery || !isCode(request.body.PhoneVerifyToken)) return { Result: 1 };
      if (recovery.used) return { Result: 2 };
      if (recovery.expires < Date.now()) return { Result: 3 };
      recovery.used = true;
      return { Result: 4, ID: recovery.userID };
    },
  );

  app.post<{
    Body: { NewPassword?: string; ConfirmPassword?: string; Reset_token?: string; UserID?: number };
  }>('/api/Account/SetPassword', async (request) => {
    const { NewPassword = '', ConfirmPassword, Reset_token, UserID } = request.body;
    // The client sends the user's ID here, not the recovery's, so the entry is searched by user.
    // Only one whose code was entered counts.
    const entry = [...recoveries].find(([, recovery]) => recovery.used && recovery.userID === Number(UserID));
    const user = world.users.get(Number(UserID));
    if (!entry || !user || !isCode(Reset_token)) throw new Failure(400, 'The recovery has ended');
    if (NewPassword.length < 6 || NewPassword !== ConfirmPassword)
      throw badRequest('The password is not valid');
    // Comes after the checks, so a password that is too short or doesn't match can be corrected
    // and sent again. Deleting the entry makes it good for one change only.
    recoveries.delete(entry[0]);
    user.password = hashPassword(NewPassword);
    return true;
  });
}
