/*
 * Lets the user pick a way to sell and leads on to the matching screen. A showroom gets the choice
 * of car status; other roles and guests get the package cards with a panel for the chosen one. The
 * selection is local state seeded from the store, where goOn leaves it for a guest who has to sign
 * in first. Feature lists load separately and are looked up by the card's `features` key.
 */
import { useEffect, useState } from 'react';

import { AppText, createStyles, useStrings } from '@/components/base';
import { Screen } from '@/components/layout/Screen';
import { CarStatusOptions, type CarStatus } from '@/components/selling/CarStatusOptions';
import { grw, ROLE_IDS, STATIC_SCREEN_ID } from '@/data/constants';
import { navigate } from '@/data/navigation';
import { useIsScreenInFront } from '@/data/navigation/screenFocus';
import { askToSignIn, isSignedIn } from '@/data/navigation/signInGate';
import { store } from '@/data/store';
import { setReportLink } from '@/data/store/links';
import { useAppSelector } from '@/data/store/hooks';
import { setSellPackage } from '@/data/store/navigation';

import { cardsFor, shownCard, type PackageID, type SellMeta } from './packages';
import { PackageCards } from './PackageCards';
import { PackagePanel } from './PackagePanel';
import { loadPackageFeatures } from './requests';

/** Where one chooses how to sell a car. */
export function SellTabScreen() {
  const styles = useStyles();
  const strings = useStrings();
  // Undefined for a guest. Number(undefined) is NaN, which equals no role id, so a guest falls
  // through to the packages.
  const role = useAppSelector((state) => state.login.loginUser?.RoleID);
  // The package from before a sign-in is for this tab alone.
  useEffect(() => void store.dispatch(setSellPackage(null)), []);
  return (
    <Screen isNarrow title={strings.SELL_TAB_TITLE} style={styles.page}>
      {Number(role) === ROLE_IDS.SHOWROOM ? <CarStatusPage /> : <Packages role={role} />}
    </Screen>
  );
}

/** A report that a private link brought belongs to another car. */
const forgetReportLink = () => void store.dispatch(setReportLink({}));

function CarStatusPage() {
  const strings = useStrings();
  const [selected, setSelected] = useState<CarStatus>(1);
  return (
    <>
      <AppText size={18} weight="extraBold" align="center" accessibilityRole="header">
        {strings.CHOOSE_CAR_STATUS}
      </AppText>
      <CarStatusOptions
        isList
        selected={selected}
        onSelect={(option) => {
          setSelected(option);
          // Option 2 is the one choice that keeps the stored report link.
          if (option !== 2) forgetReportLink();
        }}
      />
    </>
  );
}

function Packages({ role }: { role: unknown }) {
  const remembered = useAppSelector((state) => state.navigation.currentSellPackage);
  // Read during the first render, before the effect in SellTabScreen clears the stored package;
  // effects run after rendering, so the value is not lost. Later changes in the store do not move
  // the selection.
  const [selected, setSelected] = useState(() => (remembered as PackageID | null) ?? 1);
  const meta = usePackageFeatures();
  const cards = cardsFor(role);
  // Panel and goOn use this card rather than `selected`, which may name a package the role does
  // not have.
  const card = shownCard(cards, selected);

  function goOn() {
    if (card.id !== 1) forgetReportLink();
    // Package 2 goes on without a sign-in; 1 and 3 pass the check below.
    if (card.id === 2) return navigate('ProDescription');
    if (isSignedIn()) return navigate(card.id === 1 ? 'EcoDescription' : 'GradixReport');
    // Stored before the sign-in is asked for, so that a Packages mounted afterwards starts on this
    // package.
    store.dispatch(setSellPackage(card.id));
    const { ECO_CAR_FORM, GRADIX_CAR_FORM } = STATIC_SCREEN_ID;
    askToSignIn({ name: 'Sell', screenID: card.id === 1 ? ECO_CAR_FORM : GRADIX_CAR_FORM });
  }

  return (
    <>
      <PackageCards cards={cards} selected={selected} onSelect={setSelected} />
      <PackagePanel
        card={card}
        hasPicture={cards.length > 1}
        features={meta?.[card.features] ?? []}
        onContinue={goOn}
      />
    </>
  );
}

/** Requested each time the tab gains focus; a failure keeps the last response. */
function usePackageFeatures() {
  const [meta, setMeta] = useState<SellMeta>();
  const inFront = useIsScreenInFront();
  const UserID = useAppSelector((state) => state.login.loginUser?.UserID) ?? null;
  // Runs on gaining focus and on a change of user. Losing focus triggers it too, but then it
  // returns without a request.
  useEffect(() => {
    if (!inFront) return;
    void loadPackageFeatures(UserID).then((answer) => answer && setMeta(answer));
  }, [inFront, UserID]);
  return meta;
}

const useStyles = createStyles(() => ({
  page: { gap: grw(16), paddingHorizontal: grw(16), paddingTop: grw(8) },
}));
