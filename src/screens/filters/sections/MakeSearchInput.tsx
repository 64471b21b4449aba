/*
 * Gives the shared search field a fixed grey look. The text stays with the caller, which passes in
 * the value and hears of each edit.
 */
import { Icon } from '@/components/icons';
import { SearchField } from '@/components/inputs/SearchField';
import { COLORS, grw } from '@/data/constants';

type Props = {
  placeholder?: string;
  value?: string;
  onChangeText: (text: string) => void;
};

/**
 * The caller's props are spread first, so the icon and style set here win.
 */
export const MakeSearchInput = (props: Props) => (
  <SearchField
    {...props}
    icon={<Icon name="search" size={18} color={COLORS.GRAY} />}
    placeholderTextColor={COLORS.LIGHT_BLACK}
    style={{
      height: grw(40),
      marginHorizontal: grw(12),
      marginVertical: 8,
      paddingHorizontal: grw(10),
      backgroundColor: COLORS.GRAY_F5,
    }}
  />
);
