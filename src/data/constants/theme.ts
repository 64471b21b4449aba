/**
 * Gives the app its palette, font families and text sizes as plain constants. The grade colours
 * are built from the palette and follow it, while the editor's swatches repeat palette values as
 * literals, so a change here has to be made there too. BACKDROP is half transparent and written as
 * rgba; the other colours are six-digit hex.
 */
export const COLORS = {
  AI_COLOR: '#6D4AE8',
  AI_COLOR_DARK: '#4B2FB8',
  AI_COLOR_LIGHT: '#EEEAFD',
  ARAB_BANK_COLOR: '#0F3E7A',
  AVERAGE_CONDITION_TEXT: '#A8322A',
  BACKDROP: 'rgba(16,24,40,0.5)',
  BLACK: '#1B2430',
  BLACK_162: '#162030',
  BLACK_1C1C: '#1C1C1C',
  BLUE_GRAY_LIGHT: '#E9EEF4',
  BREVANE_PROGRESS_COLOR: '#1F8A70',
  CAPITAL_BANK_2_COLOR: '#7D4BA8',
  CAPITAL_BANK_COLOR: '#5B2A86',
  DISABLED: '#98A2B3',
  DISABLED_COLOR_D9: '#D9D9D9',
  DISABLE_CFCF: '#CFCFCF',
  EXCELLENT_CONDITION_TEXT: '#17633A',
  FIELD: '#F3F5F7',
  GOLDEN_F9AE17: '#F9AE17',
  GOOD_CONDITION_TEXT: '#8A5A00',
  GRADIX_REPORT_AVERAGE_ICON_COLOR: '#C77700',
  GRAY: '#667085',
  GRAY_33: '#333333',
  GRAY_C3C4: '#C3C4C4',
  GRAY_F5: '#F5F5F5',
  GRAY_LIGHT: '#DDE2E8',
  GREEN: '#17803D',
  GREEN_29: '#299D55',
  GREEN_LIGHT: '#E7F6EC',
  INSURANCE_COMPANY_BACKGROUND_COLOR: '#1D4F91',
  LIGHT_BLACK: '#3A4553',
  LINE: '#E3E7EC',
  LINEN: '#FAF3EA',
  LINE_LIGHT: '#EDF0F3',
  PARROT: '#3FA34D',
  PRIMARY: '#0B6E75',
  PRIMARY_DARK: '#0A4F55',
  PRIMARY_LIGHT: '#E3F1F2',
  RED: '#D92D35',
  SAFWA_BANK_BUTTON_TEXT_COLOR: '#4C5B1C',
  SAFWA_BANK_COLOR: '#6B7F2A',
  SERVICE_BG: '#F0F7F7',
  SKY_BLUE: '#E8F4FB',
  SMOKE_WHITE: '#F8FAFB',
  WHITE: '#FFFFFF',
  YELLOW: '#F5C542',
  YELLOW_LIGHT: '#FFF4DB',
} as const;

/** Text and tint of an inspection grade. */
export const GRADE_COLORS = {
  excellent: { text: COLORS.EXCELLENT_CONDITION_TEXT, background: COLORS.GREEN_LIGHT },
  good: { text: COLORS.GOOD_CONDITION_TEXT, background: COLORS.YELLOW_LIGHT },
  average: { text: COLORS.AVERAGE_CONDITION_TEXT, background: '#FDECEA' },
} as const;

/**
 * Each weight is a family of its own, so text gets its weight from the family name. The values
 * must equal the names under which the fonts are loaded; FONT_FAMILY is the bold one.
 */
export const FONTS = {
  AlmaraiLight_300: 'Almarai_300Light',
  AlmaraiRegular_400: 'Almarai_400Regular',
  AlmaraiBold_700: 'Almarai_700Bold',
  AlmaraiExtraBold_800: 'Almarai_800ExtraBold',
  FONT_FAMILY: 'Almarai_700Bold',
} as const;

/**
 * A plain number that does not follow the window's scale by itself.
 */
export const FONTSIZE = { h3: 16 } as const;

/** Swatches of the rich-text editor. */
export const Picker_Colors_Array = [
  '#1B2430',
  '#667085',
  '#D92D35',
  '#C77700',
  '#F9AE17',
  '#17803D',
  '#0B6E75',
  '#0F3E7A',
  '#6D4AE8',
  '#FFFFFF',
];

/**
 * The editor counts sizes in steps from 1 to 7, as HTML's font element does, so 16 pixels are step
 * 3.
 */
export const Font_Sizes_Array = [
  { pixelSize: 10, editor_size: 1 },
  { pixelSize: 13, editor_size: 2 },
  { pixelSize: 16, editor_size: 3 },
  { pixelSize: 18, editor_size: 4 },
  { pixelSize: 24, editor_size: 5 },
  { pixelSize: 32, editor_size: 6 },
  { pixelSize: 48, editor_size: 7 },
];
