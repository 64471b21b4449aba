/*
 * Shows the description of the workshop and a block for each branch with its place, map and
 * opening days. The profile is loaded by the parent, so this tab only renders what has arrived and
 * passes a retry back through `profile.retry`. The scroll view takes its folding behaviour from
 * the `list` props.
 */
import { ScrollView, View } from 'react-native';

import { AppText, createStyles, useLocalName, useStrings } from '@/components/base';
import { FailedNotice } from '@/components/layout/FailedNotice';
import type { FoldingList } from '@/components/layout/FoldingPage';
import { MapEmbedView } from '@/components/location/MapEmbedView';
import { PlaceCard } from '@/components/location/PlaceCard';
import { AboutSection } from '@/components/profile/AboutSection';
import { OpeningDays } from '@/components/profile/OpeningDays';
import { narrowColumn } from '@/components/styles/narrowColumn';
import { grw } from '@/data/constants';
import type { WorkshopBranch, WorkshopProfile } from '@/data/types';

type Props = {
  list: FoldingList;
  profile: { answer?: WorkshopProfile; hasFailed?: boolean; retry: () => void };
};

/** What the workshop does, where its branches are and when they are open. */
export function GradixAboutTab({ list: { endRoom, ...folding }, profile }: Props) {
  const styles = useStyles();
  const strings = useStrings();
  const localName = useLocalName();
  // Until the profile arrives both fallbacks apply, so the page renders without sections instead
  // of failing on a missing object or branch list.
  const { DescriptionAr, DescriptionEn, WorkshopBranches = [] } = profile.answer ?? {};
  // `endRoom` is taken out of `list` because it is a measure for the padding and not a prop of the
  // scroll view. The failure notice stands above the sections and does not replace them. The
  // description needs both languages: with only one of them the section is left out.
  return (
    <ScrollView
      {...folding}
      scrollEventThrottle={16}
      bounces={false}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[styles.content, { paddingBottom: grw(24) + endRoom }]}
    >
      {profile.hasFailed && <FailedNotice onRetry={profile.retry} />}
      {!!DescriptionAr && !!DescriptionEn && (
        <AboutSection title={strings.ABOUT_GRADIX}>
          <AppText size={13} style={styles.text}>
            {localName(DescriptionAr, DescriptionEn)}
          </AppText>
        </AboutSection>
      )}
      {WorkshopBranches.length > 0 && (
        <AboutSection title={strings.WORK_HOURS_AND_LOCATIONS}>
          <View style={styles.branches}>
            {WorkshopBranches.map((branch) => (
              <Branch key={branch.BranchID} branch={branch} />
            ))}
          </View>
        </AboutSection>
      )}
    </ScrollView>
  );
}

/**
 * Calls its own hooks, which a callback inside `map` could not safely do as the number of branches
 * changes. Missing hours are passed on as an empty list.
 */
function Branch({ branch }: { branch: WorkshopBranch }) {
  const styles = useStyles();
  const localName = useLocalName();
  return (
    <View style={styles.branch}>
      <PlaceCard lines={[localName(branch.BranchNameAr, branch.BranchName)]} map={branch.GoogleMapAddress} />
      <MapEmbedView embedLink={branch.GoogleMapEmbededLink} />
      <OpeningDays days={branch.WorkShopHours ?? []} />
    </View>
  );
}

const useStyles = createStyles(() => ({
  content: { ...narrowColumn, padding: grw(16), gap: grw(24) },
  text: { lineHeight: grw(22) },
  branches: { gap: grw(20) },
  branch: { gap: grw(12) },
}));
