/*
 * Lets the user type a car's name and turns a suggestion, or all cars found, into filters. Each
 * keystroke goes to useSuggestions, whose results come back as rows under the field. A tapped row
 * or a successful full search ends in leave, which applies the pick, closes the sheet and tells
 * the parent, in that order. The typed text is kept in Search, while the modal, the sheet and its
 * delayed content are wrapped around it.
 */
import { useDeferredValue, useEffect, useRef, useState, type ReactNode } from 'react';
import { Keyboard, Pressable, ScrollView, View, type TextInput } from 'react-native';

import { AppText, createStyles, Row, useDirection, useStrings } from '@/components/base';
import { ModalLayer } from '@/components/dialogs/ModalLayer';
import { ArrowIcon, Icon } from '@/components/icons';
import { SearchField } from '@/components/inputs/SearchField';
import { FailedNotice } from '@/components/layout/FailedNotice';
import { keyboardScroll } from '@/components/layout/keyboardScroll';
import { useSafeArea } from '@/components/layout/useSafeArea';
import { COLORS, grh, grw, STATIC_SCREEN_ID, type ScreenID } from '@/data/constants';
import { resetFilters } from '@/data/filters';
import { Strings, tables } from '@/data/strings';
import { showToast } from '@/data/toast';

import { hasArabicLetters, isExactMatch, pickAll, pickSuggestion } from './liveSearch';
import { useSuggestions } from './useSuggestions';

type Props = {
  isVisible: boolean;
  onClose: () => void;
  /**
   * Decides which screen's filters a pick changes and, on a showroom's public profile, hides the
   * suggestions.
   */
  screenID: ScreenID;
  /** The filters were changed by a pick. */
  onPicked: () => void;
};

/**
 * Milliseconds, counted from the mounting of Search and not from the opening of the sheet.
 */
const FOCUS_AFTER = 100;

/** Search by typing a make and model, in either language. */
export function LiveSearchSheet({ isVisible, onClose, ...rest }: Props) {
  const styles = useStyles();
  const strings = useStrings();
  return (
    <ModalLayer
      isVisible={isVisible}
      onClose={onClose}
      position="bottom"
      label={strings.SEARCH}
      style={styles.space}
    >
      <Sheet>
        <Search onClose={onClose} {...rest} />
      </Sheet>
    </ModalLayer>
  );
}

/** Renders empty first for quick feedback; the content follows at once. */
function Sheet({ children }: { children: ReactNode }) {
  const styles = useStyles();
  // False on the first render and true in the deferred one right after it, so the bare sheet is
  // drawn before Search mounts.
  const hasTime = useDeferredValue(true, false);
  const { bottom } = useSafeArea();
  return <View style={[styles.sheet, { paddingBottom: bottom }]}>{hasTime && children}</View>;
}

function Search({ onClose, screenID, onPicked }: Omit<Props, 'isVisible'>) {
  const styles = useStyles();
  const strings = useStrings();
  const { isArabic } = useDirection();
  const field = useRef<TextInput>(null);
  const [text, setText] = useState('');
  const { suggestions, hasFailed, ask, askSoon, stop } = useSuggestions();
  // Follows the typed letters, not the app's language: Arabic typed in an English app gets Arabic
  // rows.
  const isTypedArabic = hasArabicLetters(text);

  useEffect(() => {
    const focus = setTimeout(() => field.current?.focus(), FOCUS_AFTER);
    // Runs once per mount. Clearing the timer keeps a sheet that closes within the delay from
    // focusing a field that is gone.
    return () => clearTimeout(focus);
  }, []);

  function type(typed: string) {
    setText(typed);
    // Passes typed rather than text, which still holds the previous value until the next render.
    askSoon(typed);
  }

  function clear() {
    Keyboard.dismiss();
    // Stops the pending question before the text goes, so that no answer is awaited for an emptied
    // field.
    stop();
    setText('');
  }

  function leave(pick: () => void) {
    Keyboard.dismiss();
    // The browser's back leads to Home with the filters of the list.
    if (screenID === STATIC_SCREEN_ID.HOMEPAGE) resetFilters(screenID);
    // Must follow the reset above, which would otherwise wipe the filters just picked, and precede
    // onPicked, whose receiver expects them to be set.
    pick();
    onClose();
    onPicked();
  }

  async function searchForAll() {
    // The answer belongs to the text at the time of the tap, even if the user types on while
    // waiting.
    const found = await ask(text);
    // Three outcomes: a filled list is applied and the sheet closes, an empty list shows a toast
    // and leaves the sheet open, and no list at all does neither. A failure is shown through
    // hasFailed instead.
    if (found?.length) leave(() => pickAll(found, screenID));
    else if (found) showToast(Strings.RECORD_NOT_FOUND);
  }

  // Submitting an empty field does nothing, and submitBehavior keeps the focus, so a search
  // without results can be corrected at once. A retry just asks again and applies nothing. The
  // index in the key is needed because suggestions may share make and model, for example with
  // different colours or years in their titles.
  return (
    <>
      <Row gap={4} style={styles.bar}>
        <Pressable
          onPress={onClose}
          accessibilityRole="button"
          accessibilityLabel={strings.BACK}
          style={styles.button}
        >
          <ArrowIcon isArabic={!isArabic} />
        </Pressable>
        <SearchField
          ref={field}
          value={text}
          onChangeText={type}
          onSubmitEditing={() => text && void searchForAll()}
          submitBehavior="submit"
          placeholder={strings.SEARCH_LIKE_RED_TOYOTA_CAMRY_2020}
          accessibilityLabel={strings.SEARCH}
          style={styles.box}
        >
          {!!text && (
            <Pressable
              onPress={clear}
              accessibilityRole="button"
              accessibilityLabel={strings.CLEAR}
              style={styles.button}
            >
              <Icon name="close" size={14} color={COLORS.GRAY} />
            </Pressable>
          )}
        </SearchField>
      </Row>
      {!!text && (
        <ScrollView {...keyboardScroll} contentContainerStyle={styles.rows}>
          <Found onPress={() => void searchForAll()} isStrong>
            {`${tables[isTypedArabic ? 'arabic' : 'english'].SEARCH_FOR}  ${text}`}
          </Found>
          {hasFailed && <FailedNotice onRetry={() => void ask(text)} />}
          {screenID !== STATIC_SCREEN_ID.SH_PUBLIC_PROFILE &&
            suggestions.map((suggestion, index) => (
              <Found
                key={`${suggestion.MakeID} ${suggestion.ModelID} ${index}`}
                color={isExactMatch(text, suggestion) ? COLORS.RED : COLORS.BLACK_162}
                onPress={() => leave(() => pickSuggestion(suggestion, screenID))}
              >
                {isTypedArabic ? suggestion.VehicleTitleAr : suggestion.VehicleTitle}
              </Found>
            ))}
        </ScrollView>
      )}
    </>
  );
}

/**
 * children is plain text because it goes into a single AppText; a missing title leaves the row
 * empty but still tappable.
 */
type FoundProps = { children?: string; color?: string; isStrong?: boolean; onPress: () => void };

function Found({ children, color, isStrong, onPress }: FoundProps) {
  const styles = useStyles();
  return (
    <Pressable
      onPress={onPress}
      accessibilityRole="button"
      style={({ pressed }) => [styles.found, pressed && styles.pressed]}
    >
      <Icon name="search" size={16} color={COLORS.GRAY} />
      <AppText
        size={14}
        weight={isStrong ? 'bold' : 'regular'}
        color={color}
        numberOfLines={1}
        style={styles.title}
      >
        {children}
      </AppText>
    </Pressable>
  );
}

/**
 * The padding in space leaves a gap above the sheet, which fills the rest. overflow clips the rows
 * at the rounded corners, and title's flex makes a long name end in an ellipsis instead of pushing
 * past the edge.
 */
const useStyles = createStyles((d) => ({
  space: { paddingTop: grh(90) },
  sheet: {
    flex: 1,
    overflow: 'hidden',
    borderTopLeftRadius: grw(16),
    borderTopRightRadius: grw(16),
    backgroundColor: COLORS.WHITE,
  },
  bar: { paddingHorizontal: grw(12), paddingVertical: grw(12) },
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  box: { flex: 1 },
  rows: { paddingHorizontal: grw(16), paddingBottom: grw(24) },
  found: {
    flexDirection: d.row,
    alignItems: 'center',
    gap: grw(10),
    minHeight: 48,
    borderBottomWidth: 1,
    borderColor: COLORS.LINE,
  },
  pressed: { backgroundColor: COLORS.SMOKE_WHITE },
  title: { flex: 1 },
}));
