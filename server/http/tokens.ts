import { createHmac, timingSafeEqual } from 'node:crypto';

/** Tokens carry the user's id and a signature, so that a sign-in outlives a restart of the server. */
const sign = (text: string, secret: string) => createHmac('sha256', secret).update(text).digest('base64url');

export function createToken(userID: number, secret: string): string {
  const text = `${userID}.${Date.now().toString(36)}`;
  return `${text}.${sign(text, secret)}`;
}

export function userOfToken(token: string, secret: string): number | null {
  const end = token.lastIndexOf('.');
  const expected = Buffer.from(sign(token.slice(0, Math.max(end, 0)), secret));
  const given = Buffer.from(token.slice(end + 1));
  if (expected.length !== given.length || !timingSafeEqual(expected, given)) return null;
  return Number(token.split('.')[0]);
}
