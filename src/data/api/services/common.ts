import { Platform } from 'react-native';

import type { RequestFailure } from '@/data/api/clients';
import { logFailure } from '@/data/api/answers';
import { isFlagSet } from '@/data/utils/values';

export type ApiCallResult<Body = any> = { data: Body | null; error: RequestFailure | null };

/** Starts one request and gives its result as a pair; never raises. */
export async function apiCall<Body = any>(
  request: () => Promise<{ data: Body }>,
): Promise<ApiCallResult<Body>> {
  try {
    return { data: (await request()).data, error: null };
  } catch (error) {
    logFailure('apiCall', error);
    return { data: null, error: error as RequestFailure };
  }
}

/** Starts one request and gives the answer's body; the error it raises carries the server's answer. */
export async function apiCallOrThrow<Body = any>(
  request: () => Promise<{ data: Body } | undefined>,
): Promise<Body | undefined> {
  try {
    return (await request())?.data;
  } catch (error) {
    logFailure('apiCallOrThrow', error);
    const { response } = error as RequestFailure;
    if (!response) throw new Error('An error occurred while making an API call');
    const message = response.data?.Message ?? `The server answered ${response.status}`;
    throw Object.assign(new Error(message), { response });
  }
}

/** 1 for a first page, 2 for a further one. */
export const handlePagination = async (pageNumber: number, isRefreshing?: boolean) =>
  pageNumber === 1 || isRefreshing ? 1 : 2;

/** Merges the update into a screen's state; iOS first lets the refresh control settle. */
export function refreshLoader<State extends object>(
  setState: (update: (state: State) => State) => void,
  update: (state: State) => Partial<State>,
) {
  const merge = () => setState((state) => ({ ...state, ...update(state) }));
  if (Platform.OS === 'ios') setTimeout(merge, 500);
  else merge();
}

type Checkable = { IsChecked?: unknown };
const isChecked = (entry: Checkable) => isFlagSet(entry.IsChecked);

export const isAllChecked = (list: readonly Checkable[]) => list.every(isChecked);

/** Also true when no entry has that object name. */
export const isAllBodyTypeChecked = (
  list: readonly (Checkable & { ObjectName?: string | null })[],
  objectName: string,
) => list.filter((entry) => entry.ObjectName === objectName).every(isChecked);

/** A new list with the flag of the matching entries inverted; an absent list stays absent. */
export const toggleItemCheck = <Item extends object>(
  list: readonly Item[] | null | undefined,
  key: keyof Item,
  value: unknown,
  flag: keyof Item,
) => list?.map((item) => (item[key] === value ? { ...item, [flag]: !item[flag] } : item)) as Item[];

/** As `toggleItemCheck`; the second flag follows the first. */
export const toggleItemCheckAndExpand = <Item extends object>(
  list: readonly Item[] | null | undefined,
  key: keyof Item,
  value: unknown,
  flag: keyof Item,
  secondFlag: keyof Item,
) =>
  list?.map((item) =>
    item[key] === value ? { ...item, [flag]: !item[flag], [secondFlag]: !item[flag] } : item,
  ) as Item[];
