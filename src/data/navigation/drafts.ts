import { store } from '@/data/store';
import { updateEcoDraft } from '@/data/store/ecoListing';
import { updateGradixDraft } from '@/data/store/gradixListing';
import { setGradixReportDeepLinking } from '@/data/store/links';

type Drafts = ReturnType<typeof draftsNow>;

/** What the steps of an ad share. What is opened over them may begin another ad. */
function draftsNow() {
  const { gradixListing, ecoListing, links } = store.getState();
  return { gradix: gradixListing, eco: ecoListing.draft, report: links.gradixReportDeepLinking };
}

/** By the page that was covered. */
const covered = new Map<string, Drafts>();

/** To be called before something opens over a page; what it returns, once that is open. */
export function takeDrafts() {
  const drafts = draftsNow();
  return (page: string) => void covered.set(page, drafts);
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
  store.dispatch(setGradixReportDeepLinking(drafts.report));
}
