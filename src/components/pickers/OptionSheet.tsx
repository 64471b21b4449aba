import type { ReactNode } from 'react';
import { Keyboard, View } from 'react-native';

import { AppText, createStyles, useStrings } from '@/components/base';
import { LoadingIndicator } from '@/components/dialogs/LoadingIndicator';
import { ModalFrame } from '@/components/dialogs/ModalFrame';
import { Icon } from '@/components/icons';
import { SearchField } from '@/components/inputs/SearchField';
import { keyboardScroll } from '@/components/layout/keyboardScroll';
import { COLORS, grw, hp } from '@/data/constants';

type Props = {
  isVisible: boolean;
  onClose: () => void;
  /** Without it the sheet has no search box. */
  search?: { placeholder: string; text: string; onChange: (text: string) => void };
  title: string;
  /** Leaves only a little of the screen free. */
  isTall?: boolean;
  /** The list. */
  children: ReactNode;
};

/** The sheet from which one option is chosen: a cross, a search box and the caller's list. */
export function OptionSheet({ isVisible, onClose, search, title, isTall, children }: Props) {
  const s = useStyles();
  return (
    <ModalFrame
      isVisible={isVisible}
      onClose={onClose}
      position="bottom"
      closeOnBackdrop={false}
      isScrollable={false}
      title={title}
      cardStyle={isTall ? s.tall : s.card}
    >
      <View
        // With the keyboard up, the list claims its own touches. Else nothing may: phones don't scroll a
        // list inside the view that does.
        onStartShouldSetResponder={() => Keyboard.isVisible()}
        onResponderRelease={Keyboard.dismiss}
        style={s.content}
      >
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
    </ModalFrame>
  );
}

/** How the lists of a sheet behave. */
export const sheetList = {
  contentContainerStyle: { paddingBottom: 32 },
  ...keyboardScroll,
  showsVerticalScrollIndicator: false,
} as const;

/** What the list shows when nothing matches the search. */
export const NothingFound = () => (
  <AppText size={14} color={COLORS.GRAY} align="center" style={{ marginTop: 32 }}>
    {useStrings().RECORD_NOT_FOUND}
  </AppText>
);

/** Shown while the options load. */
export const LoadingOptions = () => <LoadingIndicator style={{ marginTop: 32 }} />;

const useStyles = createStyles(() => ({
  card: { height: hp(80) },
  tall: { height: hp(92), maxHeight: hp(92) },
  content: { flex: 1 },
  search: { marginHorizontal: grw(16), marginBottom: 8, paddingHorizontal: grw(12) },
}));
