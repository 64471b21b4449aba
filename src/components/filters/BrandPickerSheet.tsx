export type BrandPickerSheetProps = {
  visible: boolean;
  /** Closes the sheet: cross, back, and after "See all cars". */
  onCross: () => void;
  /** Shown beside "See all cars". */
  totalCount?: number;
  /** The Search button. */
  searchHandler: () => void;
};

/** The makes that the Buy list offers first. */
export function BrandPickerSheet(_props: BrandPickerSheetProps) {
  return null;
}
