/*
 * Backs the form that adds a model to a dealership. A draft starts empty, is checked one field at
 * a time, loses its model when the make changes, and is posted through sendOnce. The photo's name
 * ties a save together: it is part of the key and of what find looks for.
 */
import { apiCall } from '@/data/api/answers';
import { apiClient } from '@/data/api/clients';
import { sendOnce, type FormID } from '@/data/api/sendOnce';
import { requestOwnProfile } from '@/data/api/services/profileRequests';
import type { FilterOption } from '@/data/filters/types';
import type { DealerModel, PrivateProfile } from '@/data/types';
import { textOf } from '@/data/utils/values';

type NewModel = { photo: string; make: FilterOption | null; model: FilterOption | null };

export const noModel: NewModel = { photo: '', make: null, model: null };

/** The next thing to fill in: each press of Save asks for one. */
export function missingField({ photo, make, model }: NewModel): keyof NewModel | undefined {
  if (!photo) return 'photo';
  // The model is asked for before the make, so a draft with a photo and neither of them gives
  // 'model'.
  if (!model) return 'model';
  return make ? undefined : 'make';
}

/**
 * Clears the model when another make is picked. Going from make 4 to 28 gives { model: null };
 * picking 4 again gives {} and keeps the model.
 */
export const followMake = (change: Partial<NewModel>, before: NewModel): Partial<NewModel> =>
  change.make && change.make.MakeID !== before.make?.MakeID ? { model: null } : {};

/** The makes that the dealership sells. */
export function dealerMakes({ makes = [], DealerMakes }: PrivateProfile) {
  // IDs are compared as whole text, hence the trim: '4, 28' splits into '4' and ' 28', and the
  // latter wouldn't equal '28'.
  const ids = textOf(DealerMakes)
    .split(',')
    .map((id) => id.trim());
  return makes.filter(({ MakeID }) => ids.includes(String(MakeID)));
}

/** Answers with the saved model, as the profile lists it. */
export function saveDealerModel(
  UserID: number | undefined,
  { photo, make, model }: NewModel,
  formID: FormID,
) {
  const { MakeID, MakeName, MakeArabicName } = make ?? {};
  const { ModelID, ModelCode, ModelArabicCode } = model ?? {};
  const body = {
    CreatedBy: String(UserID),
    DealerId: Number(UserID),
    EncryptedName: photo,
    MakeID,
    ModelID,
  };
  // The server answers with an ID alone, so the names for the new list entry come from the user's
  // choices.
  const names = { MakeID, MakeName, MakeArabicName, ModelID, ModelCode, ModelArabicCode };
  return sendOnce<typeof body, DealerModel | undefined>({
    key: `dealer model ${photo}`,
    formID,
    body,
    async send() {
      const { data: DealerModelId } = await apiClient.post<number>('api/Account/SaveDealerModel', body);
      return { data: DealerModelId ? { DealerModelId, EncryptedName: photo, ...names } : undefined };
    },
    find: () =>
      apiCall(async () => {
        // The new ID isn't known on this path, so the entry is recognised by its photo and model
        // together.
        const { DealerModels } = (await requestOwnProfile()).data;
        return { data: DealerModels?.find((one) => one.EncryptedName === photo && one.ModelID === ModelID) };
      }),
  });
}
