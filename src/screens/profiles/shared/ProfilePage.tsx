/*
 * Assembles the signed-in user's profile from a folding header, a tab bar and the one open tab.
 * useOwnProfile supplies the profile, its phase and the requested tab, while the role and
 * permissions decide which tabs are offered. The open tab reads all this from ProfileContext,
 * together with the scroll handlers that FoldingPage hands to its child.
 */
import { useState, type ReactNode } from 'react';

import { useDirection, useStrings } from '@/components/base';
import { LoadingModal } from '@/components/dialogs/Loading';
import { FoldingPage } from '@/components/layout/FoldingPage';
import { Screen } from '@/components/layout/Screen';
import { ProfileHeader } from '@/components/profile/ProfileHeader';
import { ProfileTabBar } from '@/components/profile/ProfileTabBar';
import { ROLE_IDS, SHARE_ICON_URL, type ScreenID } from '@/data/constants';
import { useAppSelector } from '@/data/store/hooks';
import { plainOf } from '@/data/utils/values';

import { ProfileContext } from './profileContext';
import { ownHeader, ownTabs } from './tabs';
import { useOwnProfile, type ProfileParams } from './useOwnProfile';
import { usePictureUpload } from './usePictureUpload';

type Props = {
  screenID: ScreenID;
  params: ProfileParams;
  /** By `PROFILE_TAB`; the role and its permissions choose among them. */
  tabs: Record<number, ReactNode>;
};

/** The signed-in user's own profile, of every role. What is inside reads `useProfilePage`. */
export function ProfilePage({ screenID, params, tabs }: Props) {
  const strings = useStrings();
  const { isArabic } = useDirection();
  const { tabID, showTab, ...page } = useOwnProfile(params);
  // The status and biddingPart go into listKey beside the tab, so switching a part within a tab
  // gives FoldingPage a new key just as switching tabs does.
  const { profile, user, status, biddingPart } = page;
  const permissions = useAppSelector((state) => state.permissions.userPermissions);
  const { changePicture, isBusy, sheet } = usePictureUpload();
  // One Map for the life of the page, as its setter is never taken. Entries survive the unmounting
  // of a tab, and writing to it doesn't cause a render.
  const [unsaved] = useState(() => new Map<string, unknown>());

  const header = ownHeader(profile, user, isArabic);
  const open = ownTabs(user?.RoleID, permissions);
  // A requested tab that isn't open to this user falls back to the first open one, and to 1 if
  // there are none. With tabs 2 and 3 open, a request for 5 shows 2.
  const shown = open.find((tab) => tab.tabID === tabID)?.tabID ?? open[0]?.tabID ?? 1;
  // Every other role, individuals included, gets the showroom's picture base and cover field.
  const isDealership = Number(user?.RoleID) === ROLE_IDS.DEALERSHIP;
  return (
    <Screen
      title={[header.firstName, header.lastName].filter(plainOf).join(' ')}
      isArrow
      // Until the profile has loaded, back leads to where the user was.
      screenID={page.phase === 'loading' ? undefined : screenID}
      isScrolling={false}
      overlay={
        <>
          {sheet}
          <LoadingModal isVisible={isBusy} />
        </>
      }
    >
      <FoldingPage
        listKey={`${shown} ${status} ${biddingPart}`}
        fold={
          <ProfileHeader
            isOwn
            {...header}
            baseURL={isDealership ? SHARE_ICON_URL.DEALERSHIP : SHARE_ICON_URL.SHOWROOM}
            onEditPicture={() => changePicture('EncryptedName')}
            onEditCover={() =>
              changePicture(
                isDealership ? 'DealerMobileCoverImageEncryptedName' : 'DealerCoverImageEncryptedName',
              )
            }
          />
        }
        bar={
          <ProfileTabBar
            tabs={open.map((tab) => ({ tabID: tab.tabID, name: strings[tab.text] }))}
            tabID={shown}
            onChangeTab={showTab}
          />
        }
        isScrolling
      >
        {(list) => (
          <ProfileContext value={{ ...page, changePicture, unsaved, list }}>{tabs[shown]}</ProfileContext>
        )}
      </FoldingPage>
    </Screen>
  );
}
