import { apiCall, type ApiCallResult } from './answers';

type Once<Body, Sent> = {
  /** Names what there must be only one of, such as a user's booking for a car. */
  key: string;
  /** The form that it comes from: sent again from there under another key, it is the same wish, corrected. */
  form?: object;
  /** All that was entered. */
  body: Body;
  send: (body: Body) => Promise<{ data: Sent }>;
  /**
   * Looks at the server for what an earlier try left there; where it can’t tell, only the same request joins
   * the running one.
   */
  find?: (tried: Body) => Promise<ApiCallResult<Sent | undefined>>;
  /** Brings what is there to what was entered since; left out where it can't be changed. */
  change?: (known: Sent, body: Body, tried: Body) => Promise<ApiCallResult<Sent>>;
};

type Try = {
  body: any;
  result: Promise<ApiCallResult>;
  isRunning: boolean;
  /** The server has it, or may have it. */
  mayStand: boolean;
};

/** What is on its way, and what was sent without an answer. */
const tries = new Map<string, Try>();

/** Under which keys forms were sent last. */
const keys = new WeakMap<object, string>();

/** For a change of user: nothing that the former one sent is joined or looked for. */
export const forgetTries = () => tries.clear();

const isSame = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);

/**
 * Sends what must not arrive twice, such as a booking, whoever asks: a page that was left and opened again
 * joins the request that is still running, and one whose answer was lost is looked for first. What was
 * entered since then is saved too.
 *
 *     sendOnce({ key: `booking ${carID}`, body, send: book, find: findBooking, change: changeBooking })
 */
export function sendOnce<Body, Sent>({ key, form, body, send, find, change }: Once<Body, Sent>) {
  const earlierKey = (form && keys.get(form)) ?? key;
  const before = tries.get(earlierKey) ?? tries.get(key);
  if (before?.isRunning && isSame(before.body, body)) return before.result as Promise<ApiCallResult<Sent>>;
  tries.delete(earlierKey);
  if (form) keys.set(form, key);

  async function renew(earlier: Try): Promise<ApiCallResult<Sent> | undefined> {
    // Otherwise the older one might arrive last.
    const answer = await earlier.result;
    if (!find || !earlier.mayStand) return undefined;
    const tried: Body = earlier.body;
    const known = await find(tried);
    if (!known.error && known.data == null) return answer.error ? undefined : answer;
    const result =
      known.error || !change || isSame(tried, body) ? known : await change(known.data!, body, tried);
    if (result.error) Object.assign(current, { body: tried, mayStand: true });
    return result as ApiCallResult<Sent>;
  }

  async function start(): Promise<ApiCallResult<Sent>> {
    const renewed = before && (await renew(before));
    if (renewed) return renewed;
    const answer = await apiCall(() => send(body));
    current.mayStand = !answer.error?.response || answer.error.response.status >= 500;
    return answer;
  }

  const current: Try = { body, isRunning: true, mayStand: false, result: Promise.resolve() as never };
  tries.set(key, current);
  const result = start().then((answer) => {
    current.isRunning = false;
    if (tries.get(key) === current && !(answer.error && current.mayStand)) tries.delete(key);
    return answer;
  });
  current.result = result;
  return result;
}
