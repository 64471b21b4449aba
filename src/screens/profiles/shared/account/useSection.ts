import { useEffect, useEffectEvent, useState } from 'react';

import { useForm, type FormOptions } from '@/components/forms/useForm';
import { saveProfile } from '@/data/api/services/ownProfile';
import type { PrivateProfile } from '@/data/types';

import { useProfilePage } from '../profileContext';

type Options<Values extends object> = Pick<FormOptions<Values>, 'check' | 'follow' | 'onErrors'> & {
  /** Keeps its unsaved edits apart from other sections'. */
  name: string;
  stored: (profile: PrivateProfile) => Values;
  changes: (values: Values) => Partial<PrivateProfile>;
};

/**
 * A section of the account with a view and an edit mode. It follows the stored profile except during editing,
 * and stays in edit mode until the save succeeds.
 */
export function useSection<Values extends object>({ name, stored, changes, ...rules }: Options<Values>) {
  const { profile, reload, unsaved } = useProfilePage();
  const [isEditing, setEditing] = useState(() => unsaved.has(name));
  const form = useForm<Values>({
    ...rules,
    initial: () => (unsaved.get(name) as Values | undefined) ?? stored(profile),
    saveDraft: (values) => void unsaved.set(name, values),
    async send(values) {
      if (!(await saveProfile(changes(values)))) return;
      if (unsaved.get(name) === values) unsaved.delete(name);
      return (now) => {
        // What was typed during the save stays, to be saved next.
        if (now === values) setEditing(false);
        reload();
      };
    },
  });
  const follow = useEffectEvent(() => {
    if (!isEditing) form.reset(stored(profile));
  });
  useEffect(() => follow(), [profile, isEditing]);
  return {
    form,
    isEditing,
    title: {
      isEditing,
      isBusy: form.isBusy,
      onPress: () => (isEditing ? form.submit() : setEditing(true)),
    },
  };
}
