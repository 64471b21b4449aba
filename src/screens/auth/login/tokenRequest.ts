import { withIdleTimeout } from '@/data/api/timeLimit';
import { API } from '@/data/constants';
import type { LoginUser } from '@/data/types';

/** The signed-in user; or an error's code with a text to show, or for "confirmation_error" the account's id. */
type TokenAnswer = LoginUser & { error?: string; error_description?: string };

const formEncoded = (fields: Record<string, string>) =>
  Object.entries(fields)
    .map(([name, value]) => `${name}=${encodeURIComponent(value)}`)
    .join('&');

/** Bypasses the main client: a rejection here must not sign the user out, and no stored token may be sent. */
export async function requestToken(
  UserName: string,
  Password: string,
  signal?: AbortSignal,
): Promise<TokenAnswer> {
  return withIdleTimeout({ signal }, async (watch) => {
    const response = await fetch(`${API.API_URL}token`, {
      method: 'POST',
      signal: watch.signal,
      headers: {
        Accept: 'application/json',
        'Content-Type': 'application/x-www-form-urlencoded',
        Language: 'en',
      },
      body: formEncoded({ UserName, Password, grant_type: 'password', Language: 'en' }),
    });
    const answer: TokenAnswer | null = await response.json();
    if (!answer?.error_description && !answer?.access_token) throw new Error(`No token, ${response.status}`);
    return answer;
  });
}
