import { STATIC_SCREEN_ID } from '@/data/constants/ids';
import { AppSession } from '@/data/session';
import { store } from '@/data/store';
import { setComparison } from '@/data/store/comparison';
import { updateEcoDraft } from '@/data/store/ecoListing';
import { isSameListing, updateGradixDraft } from '@/data/store/gradixListing';
import { setReportLink } from '@/data/store/links';
import { setCurrentScreen } from '@/data/store/navigation';
import { setPartsData } from '@/data/store/parts';

type Drafts = ReturnType<typeof draftsNow>;

const others: (() => () => void)[] = [];
/** For a draft that isn't just put back into the store: `take` returns what gives it back. */
export const keepDraft = (take: () => () => void) => void others.push(take);

/** What screens share, such as the steps of an ad. What is opened over them may begin another one. */
function draftsNow() {
  const { gradixListing, ecoListing, links, navigation, comparison, parts } = store.getState();
  return {
    gradix: gradixListing,
    eco: ecoListing.draft,
    giveBack: others.map((take) => take()),
    report: links.reportLink,
    compared: { firstCar: comparison.firstCar, secondCar: comparison.secondCar },
    tyres: parts.tyreParts,
    application: AppSession.getInstance().financeFormData,
    waiting: isProfileWaiting() ? navigation : undefined,
  };
}

/** By the page that was covered. */
const covered = new Map<string, Drafts>();

/** A covered listing goes on, say with its photos, until another one is begun. */
store.subscribe(() => {
  const { gradixListing: now } = store.getState();
  for (const drafts of covered.values()) if (isSameListing(now, drafts.gradix)) drafts.gradix = now;
});

/** The own profile waits for the way back from what it has opened. */
const isProfileWaiting = () =>
  store.getState().navigation.currentScreenID === STATIC_SCREEN_ID.INDIVIDUAL_PRIVATE_PROFILE;

/** Back no longer leads to the own profile. */
export function endProfileWait() {
  if (isProfileWaiting())
    store.dispatch(setCurrentScreen({ currentScreenID: null, currentScreenName: null }));
}

/** To be called before something opens over a page; what it returns, once that is open. */
export function takeDrafts() {
  const drafts = draftsNow();
  return (page: string) => {
    covered.set(page, drafts);
    endProfileWait();
  };
}

/** Gives a page that is back in front the drafts that it was left with. */
export function returnDrafts(open: readonly { key: string }[]) {
  for (const page of covered.keys()) if (!open.some(({ key }) => key === page)) covered.delete(page);
  const top = open.at(-1)?.key ?? '';
  const drafts = covered.get(top);
  covered.delete(top);
  if (!drafts) return;
  const { refreshCount } = store.getState().gradixListing;
  store.dispatch(updateGradixDraft({ ...drafts.gradix, refreshCount }));
  store.dispatch(updateEcoDraft(drafts.eco));
  drafts.giveBack.forEach((give) => give());
  store.dispatch(setReportLink(drafts.report));
  store.dispatch(setComparison(drafts.compared));
  store.dispatch(setPartsData({ tyreParts: drafts.tyres }));
  AppSession.getInstance().setFinanceFormData(drafts.application);
  if (drafts.waiting) store.dispatch(setCurrentScreen(drafts.waiting));
}
