import { useEffect, useEffectEvent } from 'react';

import { navigate } from '@/data/navigation';
import { store } from '@/data/store';
import { useAppSelector } from '@/data/store/hooks';
import { setAdChain } from '@/data/store/navigation';
import { startAdChain } from '@/data/utils/adChain';

const forgetCar = () => void store.dispatch(setAdChain(store.getState().navigation.adChain.slice(0, -1)));

function openEarlierCar() {
  const earlier = store.getState().navigation.adChain.at(-2);
  navigate('ViewCarDetail', { item: earlier, backHandler: true });
  forgetCar();
}

/**
 * A car may open over another car's page, say from its seller's. Each page keeps its own history of cars, and
 * restores it when the page above closes.
 */
function useOwnChain(slug: string | null | undefined) {
  const startChain = useEffectEvent(() => {
    const below = startAdChain(slug);
    return () => void store.dispatch(setAdChain(below));
  });
  useEffect(() => startChain(), []);
}

/** Back steps through the cars that were opened one from another. Returns the back rules for `Screen`. */
export function useCarBack(slug: string | null | undefined) {
  useOwnChain(slug);
  const hasEarlierCar = useAppSelector((state) => state.navigation.adChain.length > 1);
  return { onBack: hasEarlierCar ? openEarlierCar : undefined, onLeave: forgetCar };
}
