import { useAppSelector } from './hooks';

const noRetry = () => {};

/**
 * The lists that the app loads once for all its forms; absent until loaded, and retried until then. A form
 * that can't be sent without them names this in its `needs`.
 */
export function useStartLists() {
  const { years, fuelTypes, BodyTypes, makesData } = useAppSelector((state) => state.meta);
  // Every response has years.
  const isLoading = !years?.length;
  return { ...(isLoading ? {} : { years, fuelTypes, BodyTypes, makesData }), isLoading, retry: noRetry };
}
