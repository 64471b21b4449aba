import { searchIdLists } from '@/data/api/services/search';
import type { SearchPayload } from '@/data/filters';

const VALUES = [
  'SortBy',
  'IsAIPost',
  'IsCustomPaid',
  'VerifiedCars',
  'MinYear',
  'MaxYear',
  'MinPrice',
  'MaxPrice',
  'MonthlyPayment',
  'MinRange',
  'MaxRange',
] as const;

/** Equal for two payloads that find the same ads in the same order, whatever else they carry. */
export const searchKey = (payload: SearchPayload) =>
  JSON.stringify(
    [...Object.values(searchIdLists(payload)), ...VALUES.map((name) => payload[name])].map((value) =>
      value === '' || value === undefined ? null : value,
    ),
  );
