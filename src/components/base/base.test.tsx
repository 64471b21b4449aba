import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { store } from '@/data/store';
import { arabic, english } from '@/data/store/localization';

import { AppText, createStyles, LookProvider, useStrings } from '.';

const useStyles = createStyles((d) => ({ label: { marginLeft: d.isArabic ? 1 : 2 } }));

function Label() {
  return <AppText style={useStyles().label}>{useStrings().BUY}</AppText>;
}

test('a language switch reaches texts and sides of what is already drawn', () => {
  store.dispatch(arabic());
  const screen = render(
    <Provider store={store}>
      <LookProvider>
        <Label />
      </LookProvider>
    </Provider>,
  );
  expect(screen.getByText('شراء')).toHaveStyle({ textAlign: 'right', marginLeft: 1 });
  act(() => void store.dispatch(english()));
  expect(screen.getByText('Buy')).toHaveStyle({ textAlign: 'left', marginLeft: 2 });
});
