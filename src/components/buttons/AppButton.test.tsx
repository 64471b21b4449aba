/*
 * Renders the button inside the store's provider and checks which ground colour it ends up with
 * and how many presses reach its handler.
 */
import { fireEvent, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { COLORS } from '@/data/constants';
import { store } from '@/data/store';

import { AppButton, type AppButtonProps } from './AppButton';

/**
 * The name is found for busy buttons too, since the accessibility label falls back to `label`.
 */
const draw = (props: AppButtonProps) =>
  render(
    <Provider store={store}>
      <AppButton label="Send" {...props} />
    </Provider>,
  ).getByRole('button', { name: 'Send' });

test.each<[AppButtonProps, string | undefined]>([
  [{ kind: 'main' }, COLORS.RED],
  [{ kind: 'main', backgroundColor: COLORS.PRIMARY_DARK }, COLORS.PRIMARY_DARK],
  [{ style: { backgroundColor: COLORS.PRIMARY_DARK } }, undefined],
])('%o has the ground %s', (props, backgroundColor) => expect(draw(props)).toHaveStyle({ backgroundColor }));

test.each<[AppButtonProps, number]>([
  [{}, 1],
  [{ disabled: true }, 0],
  [{ isBusy: true }, 0],
])('%o answers %i presses', (props, times) => {
  const onPress = jest.fn();
  // Disabled and busy both switch the pressable off, so the handler stays uncalled.
  fireEvent.press(draw({ ...props, onPress }));
  expect(onPress).toHaveBeenCalledTimes(times);
});
