/** Names as the analytics services receive them. */
export const EVENT_NAMES = {
  view_car: 'view_car',
  add_to_favorite: 'add_to_favorite',
  call_for_price: 'call_for_price',
  finance_navigation: 'finance_navigation',
  insurance_navigation: 'insurance_navigation',
  screen_navigation: 'screen_navigation',
  home_navigation: 'home_navigation',
  share_url: 'share_url',
} as const;
