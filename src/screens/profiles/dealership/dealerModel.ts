import { answerOrNothing } from '@/data/api/answers';
import { apiClient } from '@/data/api/clients';
import type { FilterOption } from '@/data/filters/types';
import type { DealerModel, PrivateProfile } from '@/data/types';
import { textOf } from '@/data/utils/values';

type NewModel = { photo: string; make: FilterOption | null; model: FilterOption | null };

export const noModel: NewModel = { photo: '', make: null, model: null };

/** The next thing to fill in: each press of Save asks for one. */
export function missingField({ photo, make, model }: NewModel): keyof NewModel | undefined {
  if (!photo) return 'photo';
  if (!model) return 'model';
  return make ? undefined : 'make';
}

export const followMake = (change: Partial<NewModel>, before: NewModel): Partial<NewModel> =>
  change.make && change.make.MakeID !== before.make?.MakeID ? { model: null } : {};

/** The makes that the dealership sells. */
export function dealerMakes({ makes = [], DealerMakes }: PrivateProfile) {
  const ids = textOf(DealerMakes)
    .split(',')
    .map((id) => id.trim());
  return makes.filter(({ MakeID }) => ids.includes(String(MakeID)));
}

/** The saved model, as the profile lists it. */
export async function saveDealerModel(
  UserID: number | undefined,
  { photo, make, model }: NewModel,
): Promise<DealerModel | undefined> {
  const { MakeID, MakeName, MakeArabicName } = make ?? {};
  const { ModelID, ModelCode, ModelArabicCode } = model ?? {};
  const DealerModelId = await answerOrNothing<number>('saveDealerModel', () =>
    apiClient.post('api/Account/SaveDealerModel', {
      CreatedBy: String(UserID),
      DealerId: Number(UserID),
      EncryptedName: photo,
      MakeID,
      ModelID,
    }),
  );
  if (!DealerModelId) return undefined;
  return {
    DealerModelId,
    EncryptedName: photo,
    MakeID,
    MakeName,
    MakeArabicName,
    ModelID,
    ModelCode,
    ModelArabicCode,
  };
}
