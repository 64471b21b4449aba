import { useEffect, useEffectEvent, useRef } from 'react';

import type { Form } from '@/components/forms/useForm';
import type { LoginUser, PrivateProfile } from '@/data/types';

type Records = { user: LoginUser | null; profile: PrivateProfile };

/**
 * A form begins with what is known of the user, `source`, which may arrive or change later: fields
 * that nobody touched follow it, all others stay as typed.
 */
export function useFollowed<Values extends object>(
  form: Pick<Form<Values>, 'values' | 'set'>,
  source: Partial<Values>,
  { user, profile }: Records,
) {
  const last = useRef(source);
  const follow = useEffectEvent(() => {
    const before = last.current;
    last.current = source;
    const fields = (Object.keys(source) as (keyof Values)[]).filter(
      (field) => form.values[field] === before[field] && source[field] !== before[field],
    );
    if (!fields.length) return;
    form.set(Object.fromEntries(fields.map((field) => [field, source[field]])) as Partial<Values>);
  });
  useEffect(() => follow(), [user, profile]);
}
