/*
 * Checks that the app's root shows the labelled logo while the fonts are still pending.
 */
import { render, screen } from '@testing-library/react-native';

import { AppRoot } from '../AppRoot';

// Never settles, so the fonts stay pending throughout.
jest.mock('@/platform/fonts', () => ({ installFonts: () => new Promise(() => {}) }));
jest.mock('@/platform/push', () => ({ push: { resetBadge: async () => {} } }));
jest.mock('../start/meta', () => ({ startMeta: async () => {} }));

test('the logo stands where the system has shown it until the app can be drawn', () => {
  render(<AppRoot />);
  expect(screen.getByLabelText('Tarv')).toBeTruthy();
});
