import type { ReactNode } from 'react';
import { Keyboard, Pressable, View, type StyleProp, type ViewStyle } from 'react-native';

import { AppText, createStyles, useStrings } from '@/components/base';
import { ModalLayer } from '@/components/dialogs/ModalLayer';
import { CrossIcon, Icon } from '@/components/icons';
import { SearchField } from '@/components/inputs/SearchField';
import { COLORS, grw, hp } from '@/data/constants';

type Props = {
  isVisible: boolean;
  onClose: () => void;
  /** Without it the sheet has no search box. */
  search?: { placeholder: string; text: string; onChange: (text: string) => void };
  /** What a screen reader says for a sheet without a search box. */
  label?: string;
  backdropColor?: string;
  /** Of the card. */
  style?: StyleProp<ViewStyle>;
  /** The list. */
  children: ReactNode;
};

/** The sheet from which one option is chosen: a cross, a search box and the caller's list. */
export function OptionSheet({
  isVisible,
  onClose,
  search,
  label = search?.placeholder.trim(),
  backdropColor = 'rgba(0,0,0,0.8)',
  style,
  children,
}: Props) {
  const s = useStyles();
  const strings = useStrings();
  return (
    <ModalLayer
      isVisible={isVisible}
      onClose={onClose}
      position="full"
      backdropColor={backdropColor}
      closeOnBackdrop={false}
      label={label}
    >
      <View
        onStartShouldSetResponder={() => true}
        onResponderRelease={Keyboard.dismiss}
        style={[s.card, style]}
      >
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={strings.CLOSE}
          hitSlop={{ top: 20, left: 20, right: 20, bottom: 10 }}
          onPress={onClose}
          style={s.cross}
        >
          <CrossIcon />
        </Pressable>
        {search && (
          <SearchField
            icon={<Icon name="search" size={20} color={COLORS.GRAY} />}
            onChangeText={search.onChange}
            placeholder={search.placeholder}
            style={s.search}
            value={search.text}
          />
        )}
        {children}
      </View>
    </ModalLayer>
  );
}

/** How the lists of a sheet behave. */
export const sheetList = {
  contentContainerStyle: { paddingBottom: 32 },
  keyboardShouldPersistTaps: 'handled',
  showsVerticalScrollIndicator: false,
} as const;

/** What the list shows when nothing matches the search. */
export const NothingFound = () => (
  <AppText size={14} color={COLORS.GRAY} align="center" style={{ marginTop: 32 }}>
    {useStrings().RECORD_NOT_FOUND}
  </AppText>
);

const useStyles = createStyles((d) => ({
  card: {
    position: 'absolute',
    top: hp(20),
    bottom: 0,
    left: 0,
    right: 0,
    backgroundColor: COLORS.WHITE,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    overflow: 'hidden',
  },
  cross: {
    alignSelf: d.alignEnd,
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    marginHorizontal: 4,
    marginTop: 4,
  },
  search: { marginHorizontal: grw(16), marginBottom: 8, paddingHorizontal: grw(12) },
}));
