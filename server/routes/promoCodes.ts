/*
 * Checks promo codes for inspections and remembers who has used which. The same route serves both
 * the preview and the final use, told apart by IsSaved, and refusals are normal answers with
 * Status 0 and a text in the user's language.
 */
import type { FastifyInstance } from 'fastify';

import { requireOwner } from '../http/access';

type Code = { percent: number; isOver?: boolean };

const codes: Record<string, Code> = {
  TARV20: { percent: 20 },
  SUMMER25: { percent: 25, isOver: true },
};

type Query = { Code?: string; IsSaved?: string; UserID?: string; Language?: string };

/** Discounts on inspections: a user has each code once, and it is used up by the booking. */
export function promoCodeRoutes(app: FastifyInstance) {
  // Held in memory for as long as the app runs, with one entry per user and code.
  const used = new Set<string>();

  app.get('/api/Appointment/CheckPromoCodeExist', async () =>
    Object.values(codes).some((code) => !code.isOver),
  );

  app.get<{ Querystring: Query }>('/api/Admin/verifyPromoCode', async (request) => {
    const { Code = '', IsSaved, UserID, Language } = request.query;
    requireOwner(request, UserID);
    // The keys of codes must be upper case, since ' summer25 ' is looked up as 'SUMMER25'.
    const name = Code.trim().toUpperCase();
    const code = codes[name];
    const use = `${UserID} ${name}`;
    const refuse = (english: string, arabic: string) => ({
      Status: 0,
      AmountDiscount: null,
      Error: Language === 'ar' ? arabic : english,
    });
    if (!code) return refuse('This promo code does not exist.', 'كود الخصم غير موجود.');
    if (code.isOver) return refuse('This promo code has expired.', 'انتهت صلاحية كود الخصم.');
    if (used.has(use))
      return refuse('You have already used this promo code.', 'استخدمت كود الخصم هذا من قبل.');
    // Without IsSaved 'true' the code is only checked, so it can be tried repeatedly before the
    // booking uses it up.
    if (IsSaved === 'true') used.add(use);
    return { Status: 1, AmountDiscount: code.percent, Error: null };
  });
}
