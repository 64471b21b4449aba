import { useEffect, useEffectEvent, useRef } from 'react';

import type { LoginUser, PrivateProfile } from '@/data/types';

import type { Form } from './useForm';

type Account = { user: LoginUser | null; profile?: PrivateProfile };

const isSame = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);

/**
 * Prefills a form from the account (`source`), which may load late, change, or appear when a guest signs
 * in. Untouched fields follow it; edited ones stay as typed.
 */
export function useFollowed<Values extends object>(
  form: Pick<Form<Values>, 'values' | 'set'>,
  source: Partial<Values>,
  { user, profile }: Account,
) {
  const last = useRef(source);
  const follow = useEffectEvent(() => {
    const before = last.current;
    last.current = source;
    const fields = (Object.keys(source) as (keyof Values)[]).filter(
      (field) => isSame(form.values[field], before[field]) && !isSame(source[field], before[field]),
    );
    if (!fields.length) return;
    form.set(Object.fromEntries(fields.map((field) => [field, source[field]])) as Partial<Values>);
  });
  useEffect(() => follow(), [user, profile]);
}
