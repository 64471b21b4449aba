/*
 * Puts together the page of one car: useCarPage supplies the ad and its loading state,
 * useCarExtras the reports and bank offers, and this component turns them into header, sections,
 * footer and pop-up. An ad may be there before it is whole; then the header is drawn with a
 * skeleton or a failure notice below it. Changes such as a turned heart go back through
 * page.change, so the parts are redrawn from one ad. A ref links the header's badge to the
 * inspection section, whose position is known only after layout.
 */
import { Suspense, useLayoutEffect, useRef } from 'react';
import { ScrollView, View } from 'react-native';

import { createStyles, useStrings } from '@/components/base';
import { FailedNotice } from '@/components/layout/FailedNotice';
import { keyboardScroll } from '@/components/layout/keyboardScroll';
import { Screen } from '@/components/layout/Screen';
import { ListNotice } from '@/components/lists/ListNotice';
import { grw } from '@/data/constants';
import { currentRoute, goBack, navigate, type ScreenProps } from '@/data/navigation';
import { useAppSelector } from '@/data/store/hooks';
import type { CarAd } from '@/data/types';

import { isOwner } from './carPage';
import { CarSections } from './CarSections';
import {
  bookInspection,
  callForPrice,
  callSeller,
  logCarEvent,
  openBankOffer,
  openSimpleFinance,
} from './contact';
import { turnHeart } from './favourite';
import { CarDetailHeader } from './header/CarDetailHeader';
import { CarOffers } from './header/CarOffers';
import { InterestedInCarPopup } from './lazySections';
import { BuyerFooter, OwnerFooter, PageFooter } from './PageFooter';
import { DetailsSkeleton, PageSkeleton } from './PageSkeleton';
import { StepLinks } from './StepLinks';
import { useCarBack } from './useCarBack';
import { useCarPage } from './useCarPage';
import { useFinancePopUp } from './useFinancePopUp';
import { useCarExtras } from './useCarExtras';
import { useReadingPlace } from './useReadingPlace';
import { useSwipeBack } from './useSwipeBack';

/**
 * Milliseconds after a press on the badge during which a moved inspection section is scrolled to
 * again.
 */
const ARRIVING = 1500;

/** The page of one car ad. */
export function ViewCarDetailScreen({ route }: ScreenProps<'ViewCarDetail'>) {
  const styles = useStyles();
  const strings = useStrings();
  const viewer = useAppSelector((state) => state.login.loginUser);
  const { ad, isWhole, problem, ...page } = useCarPage(route.params);
  const extras = useCarExtras(ad, page.answer);
  // Gets no ad until the whole one has loaded, so the pop-up isn't decided on partial data.
  const { popUp, hide } = useFinancePopUp(isWhole ? ad : undefined);
  // y is the last reported top of the inspection section, wantedUntil the time up to which the
  // page should follow it. A ref, because neither value affects what is drawn and a layout report
  // shouldn't cause a render.
  const inspection = useRef<{ y?: number; wantedUntil?: number }>({});

  // Identifies the car for the hooks below and is the key of the ScrollView, so another car gets a
  // fresh scroll view.
  const slug = route.params?.item?.PostSlug ?? '';
  const back = useCarBack(slug);
  const swipeBack = useSwipeBack();
  const { scroller, follow, onContentSizeChange } = useReadingPlace(slug, route.params?.backHandler);
  // Forgets the previous car's offset, which would send the badge to a wrong place. As a layout
  // effect it runs within the commit, ahead of later layout reports for the new car.
  useLayoutEffect(() => {
    inspection.current = {};
  }, [slug]);

  function scrollToInspection() {
    const { y } = inspection.current;
    if (y !== undefined) scroller.current?.scrollTo({ y, animated: true });
  }

  const seller = ad?.AdUserProfile ?? {};
  // With || an empty contact number also falls back to the seller's. The header's call for price
  // keeps using this value, while the footer's call button accepts ContactPhoneNumber alone once
  // the ad is whole.
  const phone = ad?.ContactPhoneNumber || ad?.sellerPhoneNumber;
  // Until the ad has loaded, its list's number serves for this too.
  const call = ad && (isWhole ? ad.ContactPhoneNumber : phone) ? () => callSeller(ad) : undefined;
  // Number() accepts the flag as 1 or as the text "1". With no banks the handler stays undefined,
  // and BuyerFooter then offers calling as its main action, if there is a number.
  const apply =
    ad && Number(ad.IsLeadGeneration) === 1 && extras.banks.length
      ? () => openSimpleFinance(ad, seller)
      : undefined;

  // The ad is passed on without its pictures, and CustomerID stands in when the seller's profile
  // has no UserID. The refresh of the calling screen and the analytics event wait for turnHeart,
  // so they are skipped if it rejects.
  async function heart() {
    if (!ad) return;
    await turnHeart({ ...ad, AdImages: undefined }, seller.UserID ?? ad.CustomerID, (FavouritePostID) =>
      page.change(ad.PostID, () => ({ FavouritePostID })),
    );
    route.params?.onRefresh?.();
    logCarEvent('add_to_favorite', ad, 'ViewCarDetail');
  }

  // Updates the heart inside the RelatedAds of the page's ad. The updater works on the list that
  // page.change hands it and copies just the entry with the same PostID, so the other cars keep
  // their objects.
  const relatedHeart = (car: CarAd) =>
    void turnHeart(car, car.CustomerID, (FavouritePostID) => {
      if (!ad) return;
      page.change(ad.PostID, ({ RelatedAds }) => ({
        RelatedAds: RelatedAds?.map((other) =>
          other.PostID === car.PostID ? { ...other, FavouritePostID } : other,
        ),
      }));
    });

  // Goes back only while this screen is the current one; a call that arrives after the user has
  // moved on must not close another screen.
  const leave = () => {
    if (currentRoute()?.key === route.key) goBack();
  };

  // A missing car replaces the page even if an ad is already at hand. Any other problem does so
  // only without an ad; with a partial one the header stays and the notice appears in place of the
  // details.
  const isGone = problem === 'missing' || (problem && !ad);
  return (
    <Screen
      title={strings.CAR_DETAIL}
      isArrow
      {...back}
      isScrolling={false}
      footer={
        !isGone &&
        ad &&
        !page.isStepping &&
        (call || apply || isOwner(ad, viewer)) && (
          <PageFooter>
            {isOwner(ad, viewer) ? (
              isWhole && <OwnerFooter key={ad.PostID} ad={ad} change={page.change} leave={leave} />
            ) : (
              <BuyerFooter ad={ad} onCall={call} onApply={apply} />
            )}
          </PageFooter>
        )
      }
      overlay={
        !isGone &&
        ad &&
        popUp && (
          <Suspense>
            <InterestedInCarPopup
              ad={ad}
              popUp={popUp}
              roleID={seller.RoleID}
              onCall={() => callSeller(ad)}
              onClose={(isSent) => {
                // Each close hides the pop-up, but the ad's FinancePopUp is cleared only after
                // something was sent.
                hide();
                if (isSent) page.change(ad.PostID, () => ({ FinancePopUp: null }));
              }}
            />
          </Suspense>
        )
      }
    >
      {isGone ? (
        <View style={styles.problem}>
          {problem === 'missing' ? (
            <ListNotice
              text={strings.RECORD_NOT_FOUND}
              next={{ label: strings.SEE_ALL_CARS, onPress: () => navigate('Buy') }}
            />
          ) : (
            <FailedNotice onRetry={page.reload} />
          )}
        </View>
      ) : (
        <View style={styles.page} {...swipeBack.page}>
          <StepLinks {...(isWhole && { toPrevious: page.toPrevious, toNext: page.toNext })} />
          <ScrollView
            key={slug}
            ref={scroller}
            {...keyboardScroll}
            {...swipeBack.scroller}
            bounces={false}
            overScrollMode="never"
            scrollEventThrottle={64}
            onContentSizeChange={onContentSizeChange}
            onScroll={({ nativeEvent: { contentOffset } }) => {
              // One scroll event serves both the reading place and the extras. The throttle of 64
              // ms limits this to about 15 calls a second.
              follow(contentOffset.y);
              extras.onScroll(contentOffset.y);
            }}
            testID="car-page"
          >
            {!ad || page.isStepping ? (
              <PageSkeleton />
            ) : (
              <>
                <CarDetailHeader
                  ad={ad}
                  onHeart={() => void heart()}
                  onCallForPrice={phone ? () => callForPrice(ad) : undefined}
                  onBadgePress={() => {
                    // Content loaded by this scroll may still shift the section.
                    inspection.current.wantedUntil = Date.now() + ARRIVING;
                    // Scrolls at once if the section has been measured. If not, this does nothing
                    // and the first layout report within the time limit does the scrolling.
                    scrollToInspection();
                  }}
                />
                {isWhole ? (
                  <>
                    <CarOffers
                      ad={ad}
                      onFinance={() => openBankOffer(ad, seller)}
                      onBooking={() => bookInspection(ad, seller, extras.gradixReport?.CarOptions)}
                    />
                    <CarSections
                      ad={ad}
                      extras={extras}
                      onRelatedHeart={relatedHeart}
                      onInspectionPlace={(y) => {
                        // Has to be stored first, as scrollToInspection reads it from the ref.
                        inspection.current.y = y;
                        // With a press at 10,000 ms the limit is 11,500: a report at 11,200
                        // scrolls again, one at 11,600 only updates y. Without a press the limit
                        // is 0 and the page never jumps by itself.
                        if (Date.now() < (inspection.current.wantedUntil ?? 0)) scrollToInspection();
                      }}
                    />
                  </>
                ) : problem ? (
                  <FailedNotice onRetry={page.reload} />
                ) : (
                  <DetailsSkeleton />
                )}
              </>
            )}
          </ScrollView>
        </View>
      )}
    </Screen>
  );
}

const useStyles = createStyles(() => ({
  page: { flex: 1 },
  problem: { flex: 1, justifyContent: 'center', padding: grw(24) },
}));
