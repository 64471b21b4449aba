/*
 * Gathers what a car's page shows beside the ad itself: inspection report, damage report and bank
 * offers. Scrolling calls start, which sends the requests that fit the ad; each finder writes its
 * result into one state record through add or fail, which compare the PostID first. Refs hold what
 * must not cause a render: the answer already served, the scroll offset and the turn of the latest
 * bank request.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { loadGradixReport } from '@/data/api/services/reports';
import type { AiReport, Bank, InspectionReport, PublicAd, ReportScore } from '@/data/types';
import { outsideScores } from '@/data/utils/inspectionReport';

import { carAge, hasAiInspection, isFinanced } from './carPage';
import { loadAiReport, loadFinanceBanks } from './requests';

const LONGEST = 8;

type Stage = 'loading' | 'failed' | 'there';

type Found = {
  PostID?: number;
  /** Null when the ad turns out to have none. */
  gradixReport: InspectionReport | null;
  inspection: Stage;
  reportScores: ReportScore[];
  damage: Stage;
  damageReport: AiReport['CaseDamageReport'];
  aiScores: ReportScore[];
  banks: Bank[];
  /** In years. */
  paybackDuration: number;
  isFinanceDataLoading: boolean;
};

const nothingYet = (PostID?: number): Found => ({
  PostID,
  gradixReport: {},
  inspection: 'loading',
  reportScores: [],
  damage: 'loading',
  damageReport: {},
  aiScores: [],
  banks: [],
  paybackDuration: LONGEST,
  isFinanceDataLoading: false,
});

/**
 * Reports and finance offers, requested on the first scroll after each load of the ad (`answer`). The
 * previous data stays until the new data arrives.
 */
export function useCarExtras(ad: PublicAd | undefined, answer: number) {
  const PostID = ad?.PostID;
  const [found, setFound] = useState(() => nothingYet(PostID));
  const started = useRef<{ answer: number; PostID?: number }>({ answer: 0 });
  const offset = useRef(0);
  const banksTurn = useRef(0);

  // Resets during render, so that the previous car's reports aren't put on screen with the new ad;
  // the condition ends the repeated render.
  if (found.PostID !== PostID) setFound(nothingYet(PostID));

  /** For this ad only: another may be shown when the response arrives. */
  const add = (of: PublicAd, changes: Partial<Found>) =>
    setFound((now) => (now.PostID === of.PostID ? { ...now, ...changes } : now));

  /** Keeps the previous data. */
  const fail = (of: PublicAd, report: 'inspection' | 'damage') =>
    setFound((now) =>
      now.PostID === of.PostID && now[report] === 'loading' ? { ...now, [report]: 'failed' } : now,
    );

  async function findBanks(of: PublicAd, years: number) {
    // If 5 and then 3 years are chosen after a first request, they get turns 2 and 3. Should the
    // banks for 5 arrive last, 2 is not 3 and they are dropped.
    const turn = ++banksTurn.current;
    const banks = await loadFinanceBanks(of, carAge(of), years);
    if (turn === banksTurn.current) add(of, { banks, isFinanceDataLoading: false });
  }

  async function findInspection(of: PublicAd) {
    const gradixReport = await loadGradixReport(of.PostID);
    // Undefined is a failure, while null is a valid result: the stage becomes 'there' with no
    // report to show.
    if (gradixReport === undefined) return fail(of, 'inspection');
    add(of, {
      gradixReport,
      inspection: 'there',
      reportScores: outsideScores(gradixReport?.ReportScores),
    });
  }

  async function findDamage(of: PublicAd) {
    const data = await loadAiReport(of);
    if (!data) return fail(of, 'damage');
    const { CaseDamageReport } = data;
    add(of, {
      damage: 'there',
      damageReport: CaseDamageReport,
      aiScores: outsideScores(CaseDamageReport?.ReportScores),
    });
  }

  function start() {
    // An answer of 0 means the ad hasn't loaded. The number is noted before any request, so
    // further scrolls find it equal and stop.
    if (!ad || !answer || started.current.answer === answer) return;
    started.current = { answer, PostID };
    if (hasAiInspection(ad)) void findDamage(ad);
    void findInspection(ad);
    if (isFinanced(ad)) void findBanks(ad, found.paybackDuration);
  }

  // Must stay above the effect on `answer`: when both change in one commit, the old car's offset
  // is cleared before onAnswer reads it.
  useEffect(() => {
    offset.current = 0;
  }, [PostID]);
  // The user scrolled while the ad was loading: there may be no further scroll to wait for.
  const onAnswer = useEffectEvent(() => {
    // Once the requests for a car have started, a reload finds the same PostID here and waits for
    // the next scroll.
    if (offset.current > 0 && started.current.PostID !== PostID) start();
  });
  useEffect(() => onAnswer(), [answer]);

  return {
    ...found,
    onScroll(y: number) {
      offset.current = y;
      if (y > 0) start();
    },
    reloadInspection() {
      if (!ad) return;
      // Needed for a retry to show a failure: fail changes the stage only from 'loading', so that
      // a report already there survives a failed refresh.
      add(ad, { inspection: 'loading' });
      void findInspection(ad);
    },
    reloadDamage() {
      if (!ad) return;
      add(ad, { damage: 'loading' });
      void findDamage(ad);
    },
    changeYears(years: number) {
      if (!ad || years === found.paybackDuration) return;
      add(ad, { paybackDuration: years, isFinanceDataLoading: true });
      void findBanks(ad, years);
    },
  };
}

export type CarExtras = ReturnType<typeof useCarExtras>;
