import { apiCall, hadNoEffect, type ApiCallResult } from './answers';
import { apiClient } from './clients';

type Find<Saved> = () => Promise<ApiCallResult<Saved | undefined>>;

type Options<Body, Saved> = {
  /** Names the thing by its identity, such as an ad's ID or a VIN. A model and a year are no identity. */
  key?: string;
  /** The open form that sends it, as `useForm` passes it to `send`. */
  formID?: FormID;
  /** Everything that was entered. */
  body: Body;
  send: (body: Body) => Promise<{ data: Saved }>;
  /** Looks for this try on the server if its answer gets lost. Without it, a retry is simply sent. */
  find?: Find<Saved>;
  /** Updates what an earlier try of the same form has saved; returns nothing if the server can't. */
  change?: (saved: Saved) => Promise<ApiCallResult<Saved>> | undefined;
};

/** Stands for one filling-in of a form. */
export type FormID = symbol | string;

export type OnceResult<Saved> = ApiCallResult<Saved> & {
  /** Nothing was sent: `data` is what an earlier, different try has saved. The caller tells the user. */
  isEarlier?: true;
};

type Try = Pick<Options<unknown, any>, 'key' | 'formID' | 'body' | 'find'> & {
  /** Set while it runs. */
  running?: Promise<OnceResult<any>>;
  mayBeSaved?: boolean;
  /** The user knows that it is saved, so a different request is a new thing. */
  isTold?: boolean;
};

/** The tries that are running or whose answer was lost, newest first. */
let tries: Try[] = [];

/** For a change of user: nothing that the former one sent is joined or looked for. */
export const forgetTries = () => void (tries = []);

const isSame = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);

/**
 * Sends what must not arrive twice, such as a booking. Two tries are about the same thing only if they share
 * the form or the key. A retry waits for the earlier tries and looks for them on the server first:
 *
 * - none has arrived: it is sent;
 * - the same has arrived: that is the answer;
 * - a different one has arrived: the same form may `change` it, otherwise the result says `isEarlier`.
 *
 * Nothing is ever cancelled here.
 */
export function sendOnce<Body, Saved>(options: Options<Body, Saved>): Promise<OnceResult<Saved>> {
  const { key, formID, body, send, find, change } = options;
  const isOfForm = (one: Try) => !!formID && one.formID === formID;
  const earlier = tries.filter((one) => isOfForm(one) || (!!key && one.key === key));
  if (earlier[0]?.running && isSame(earlier[0].body, body)) return earlier[0].running;
  const current: Try = { key, formID, body, find };

  async function run(): Promise<OnceResult<Saved>> {
    // Otherwise an older request might arrive last.
    for (const { running } of earlier) await running;
    const open = earlier.filter((one) => one.mayBeSaved && (!one.isTold || isSame(one.body, body)));
    const { data: arrived, error } = await findArrived<Saved>(open);
    if (!arrived) return { data: null, error };

    if (!arrived.length) {
      const answer = await apiCall(() => send(body));
      current.mayBeSaved = !hadNoEffect(answer.error);
      return answer;
    }

    const different = arrived.find(({ tried }) => !isSame(tried.body, body));
    if (!different) return { data: arrived[0].saved, error: null };

    const { tried, saved } = different;
    const changing = arrived.length === 1 && isOfForm(tried) && change?.(saved);
    if (!changing) {
      tried.isTold = true;
      return { data: saved, error: null, isEarlier: true };
    }

    const answer = await changing;
    tried.mayBeSaved = false;
    current.mayBeSaved = true;
    // After a failed change the server has either version.
    if (answer.error) Object.assign(current, { body: undefined, find: findEither(find, tried.find) });
    return answer;
  }

  tries.unshift(current);
  current.running = run().then((result) => {
    current.running = undefined;
    const isSaved = !result.error && !result.isEarlier;
    const settled = isSaved ? [current, ...earlier] : [];
    tries = tries.filter((one) => !settled.includes(one) && (one.running || (one.mayBeSaved && one.find)));
    return result;
  });
  return current.running;
}

/** What these tries have saved. Where several find the same record, it counts for the newest. */
async function findArrived<Saved>(open: Try[]) {
  const arrived: { tried: Try; saved: Saved }[] = [];
  for (const tried of open) {
    const { data: saved, error } = (await tried.find?.()) ?? {};
    if (error) return { data: null, error };
    if (saved == null) continue;
    if (arrived.some((one) => isSame(one.saved, saved))) tried.mayBeSaved = false;
    else arrived.push({ tried, saved });
  }
  return { data: arrived, error: null };
}

const findEither = (first?: Find<unknown>, second?: Find<unknown>) => async () => {
  const found = await first?.();
  return found?.error || found?.data != null ? found : second?.();
};

/** For what can't be looked up on the server: only joins the very same request while it is running. */
export const postOnce = <Answer = unknown>(path: string, body: object) =>
  sendOnce<object, Answer>({
    key: `${path} ${JSON.stringify(body)}`,
    body,
    send: () => apiClient.post<any>(path, body),
  });
