/*
 * Shows the store's phone countries in a sheet with a search field and hands the chosen one to the
 * caller. The search text is the one piece of local state: it filters the list and is cleared on a
 * choice as well as on closing, since this component can stay mounted while the sheet is hidden. A
 * choice goes to `onSelect` first and is then marked in the store, unless `isUnmarked` is set.
 */
import { Image } from 'expo-image';
import { useState } from 'react';
import { FlatList, Pressable, StyleSheet, View } from 'react-native';

import { AppText, useStrings } from '@/components/base';
import { LoadingOptions, NothingFound, OptionSheet, sheetList } from '@/components/pickers/OptionSheet';
import { COLORS } from '@/data/constants';
import { markCountry } from '@/data/utils/phoneCountry';
import { useAppSelector } from '@/data/store/hooks';

import { flagAddress, searchCountries, type Country } from './country';
import { leftToRight } from './FieldParts';

type CountryPickerModalProps = {
  isVisible: boolean;
  onSelect: (country: Country) => void;
  onClose: () => void;
  /** Don't mark the chosen country in the store's country list. */
  isUnmarked?: boolean;
};

/**
 * Used for the row's height and for `getItemLayout`, which must agree: row 10 is expected at 560.
 * Otherwise the list would scroll to wrong places or leave blanks.
 */
const ROW = 56;

/** The sheet of phone countries. It never closes itself: the caller does, in `onSelect`. */
export function CountryPickerModal({ isVisible, onSelect, onClose, isUnmarked }: CountryPickerModalProps) {
  const strings = useStrings();
  // A missing list counts as empty. An empty list shows the loading rows, while a search without a
  // match in a filled list shows that nothing was found.
  const countries = useAppSelector((state) => state.meta.tarvCountries) ?? [];
  const [typed, setTyped] = useState('');

  // The next opening starts with the whole list.
  function choose(country: Country) {
    setTyped('');
    // An error thrown by `onSelect` is logged and skips the marking, so the store doesn't mark a
    // country that the caller failed to take. A promise rejected later isn't caught here.
    try {
      onSelect(country);
      if (!isUnmarked) markCountry(country.CountryID);
    } catch (error) {
      console.debug('choosing a country', error);
    }
  }

  return (
    <OptionSheet
      title={strings.COUNTRY}
      isVisible={isVisible}
      onClose={() => {
        // Closing without a choice must clear the search too, or the next opening would show the
        // old filter.
        setTyped('');
        onClose();
      }}
      search={{ text: typed, onChange: setTyped, placeholder: strings.SEARCH }}
    >
      <FlatList
        {...sheetList}
        // A new search scrolls back to the top.
        key={typed}
        data={typed ? searchCountries(countries, typed) : countries}
        getItemLayout={(_, index) => ({ index, length: ROW, offset: ROW * index })}
        keyExtractor={(country) => String(country.CountryID)}
        ListEmptyComponent={countries.length ? NothingFound : LoadingOptions}
        renderItem={({ item }) => <CountryRow country={item} onPress={() => choose(item)} />}
      />
    </OptionSheet>
  );
}

/** Shows both names in either app language: English with flag and code at the left, Arabic at the right. */
function CountryRow({ country, onPress }: { country: Country; onPress: () => void }) {
  // The flag's box keeps its 30 by 20 without a `FlagUrl`, so the names still start at the same
  // place. The checked state comes from the country itself, not from this sheet.
  return (
    <Pressable
      accessibilityRole="radio"
      aria-checked={Boolean(country.IsChecked)}
      onPress={onPress}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <View style={styles.flag}>
        {country.FlagUrl && (
          <Image
            accessibilityLabel=""
            source={flagAddress(country)}
            contentFit="cover"
            style={styles.picture}
          />
        )}
      </View>
      <AppText size={14} numberOfLines={2} style={[leftToRight, styles.name]}>
        {country.CountryName}{' '}
        <AppText size={13} color={COLORS.GRAY}>
          ({country.CountryCode})
        </AppText>
      </AppText>
      <AppText size={14} numberOfLines={1} style={styles.arabicName}>
        {country.CountryArabicName}
      </AppText>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: ROW,
    gap: 12,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderColor: COLORS.LINE_LIGHT,
  },
  pressed: { backgroundColor: COLORS.PRIMARY_LIGHT },
  flag: { width: 30, height: 20 },
  picture: { width: 30, height: 20, borderRadius: 3 },
  name: { flex: 1 },
  arabicName: { textAlign: 'right', writingDirection: 'rtl', flexShrink: 1 },
});
