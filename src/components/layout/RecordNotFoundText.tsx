import { View, type StyleProp, type TextStyle } from 'react-native';

import { AppText, useStrings } from '@/components/base';
import { COLORS } from '@/data/constants';

type RecordNotFoundTextProps = {
  /** Merged over the text. */
  style?: StyleProp<TextStyle>;
};

/** What an empty list shows. */
export function RecordNotFoundText({ style }: RecordNotFoundTextProps) {
  const strings = useStrings();
  return (
    <View style={{ flex: 1, alignItems: 'center', justifyContent: 'center' }}>
      <AppText size={16} color={COLORS.PRIMARY_NEW} style={style}>
        {strings.RECORD_NOT_FOUND}
      </AppText>
    </View>
  );
}
