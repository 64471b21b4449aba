/*
 * Checks that a car locked to its ad is not blamed for details the ad lacks.
 */
import { checkCar, firstInsurance } from './insurance';

test('what an ad does not tell of its car is not asked for', () => {
  const car = { makeID: 1, makeName: 'Kia', modelID: 2, carPrice: '9000', isFromDetailScreen: true };
  const form = firstInsurance({ user: null, profile: {} }, car);
  // Unlocked, the absent year and fuel make the two errors; the group passes because a model is
  // set.
  const wrong = (isLocked: boolean) => Object.values(checkCar(form, isLocked)).filter(Boolean).length;
  expect([wrong(true), wrong(false)]).toEqual([0, 2]);
});
