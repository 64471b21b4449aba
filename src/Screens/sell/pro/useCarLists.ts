/*
 * Loads and holds the option lists of the car form. The meta data is asked for on mount and on
 * each retry; a make loads its models, a year its series, and seriesLists turns both into groups
 * and models on every render. A counter for each kind of request decides whether an answer still
 * counts.
 */
import { useEffect, useRef, useState } from 'react';

import { getPostAdMetaDataCall } from '@/data/api/services/home';
import {
  GetModelsData,
  GetVehicleSeriesModelsApi,
  type MakeModels,
  type SeriesModels,
} from '@/data/api/services/workshops';
import type { FilterOption } from '@/data/filters/types';
import type { AdMeta } from '@/data/types';

import { seriesLists } from './proRequest';

type State = {
  meta?: AdMeta;
  /** Of the chosen make. */
  make?: MakeModels;
  /** What was built in the chosen year. */
  series?: SeriesModels;
  /** The models offered are those of this group. */
  group?: string | null;
};

/** What can be chosen in the form; an answer for an earlier choice is dropped. */
export function useCarLists(UserID: number) {
  const [state, setState] = useState<State>({});
  // A count rather than a flag: with two requests running, the first to finish leaves 1 and
  // isLoading stays true.
  const [running, setRunning] = useState(0);
  const [tries, setTries] = useState(0);
  const newest = useRef({ make: 0, series: 0 });
  // Builds on the latest state, as answers can arrive in any order.
  const merge = (fields: Partial<State>) => setState((before) => ({ ...before, ...fields }));

  useEffect(() => {
    void getPostAdMetaDataCall(UserID).then((meta) => meta && setState((before) => ({ ...before, meta })));
  }, [UserID, tries]);

  async function load(field: 'make' | 'series', request: Promise<MakeModels | SeriesModels | undefined>) {
    const asked = ++newest.current[field];
    setRunning((count) => count + 1);
    // The requests log their failures; the lists stay as they are.
    const answer = await request.catch(() => undefined);
    setRunning((count) => count - 1);
    // If request 1 is followed by request 2, answer 1 finds 2 in newest and is dropped.
    if (answer && asked === newest.current[field]) merge({ [field]: answer });
  }

  const { groups, models } = seriesLists(state.make ?? {}, state.series);
  const { meta, group } = state;
  return {
    meta,
    years: [...(meta?.years ?? [])].reverse(),
    hasGroups: groups.length > 0,
    groups,
    models: group ? models.filter((model) => model.GroupName === group) : models,
    hasModels: !!state.make,
    isLoading: running > 0,
    loadMeta: () => setTries((count) => count + 1),
    chooseMake(make: FilterOption) {
      // A series request for the earlier make may still be running; raising the counter makes its
      // answer stale.
      newest.current.series++;
      merge({ make: undefined, series: undefined, group: null });
      void load('make', GetModelsData(make.MakeID));
    },
    chooseYear(make: FilterOption, year: number) {
      merge({ group: null });
      void load('series', GetVehicleSeriesModelsApi(make, year));
    },
    chooseGroup: (name: string) => merge({ group: name }),
  };
}

export type CarLists = ReturnType<typeof useCarLists>;
