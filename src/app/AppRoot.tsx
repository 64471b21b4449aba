import { Provider } from 'react-redux';

import { AppText } from '@/components/base';
import { store } from '@/data/store';

export function AppRoot() {
  return (
    <Provider store={store}>
      <AppText>Tarv</AppText>
    </Provider>
  );
}
