import { View } from 'react-native';

import { ScreenHeader } from '@/components/header/ScreenHeader';
import { API, COLORS } from '@/data/constants';
import type { ScreenProps } from '@/data/navigation';
import { WebViewScreen } from '@/Screens/common/WebViewScreen/WebViewScreen';

/** A page of the public web site under a title of the app. */
export function WebPageScreen({ route }: ScreenProps<'AboutUs'>) {
  return (
    <View style={{ flex: 1, backgroundColor: COLORS.WHITE }}>
      <ScreenHeader title={route.params?.title} isArrow />
      <WebViewScreen showMapUrl={route.params?.url ?? API.UI_URL} />
    </View>
  );
}
