import { getAdMeta } from '@/data/api/services/home';
import { useAnswerFor } from '@/data/api/useAnswerFor';

/** The cities, makes, years and sources to choose from. */
export function useFormMeta(UserID: number) {
  const { answer, isLoading, retry } = useAnswerFor('lists', () => getAdMeta(UserID));
  // Absent lists are still to come.
  const meta = { ...(!isLoading && { cities: [], makes: [], CarSources: [] }), ...answer };
  return { meta, hasFailed: !isLoading && !answer, retry };
}
