export interface ComparisonFeature {
  FeatureIcon?: string | null;
  FeatureName?: string;
  FeatureArabicName?: string;
}

/** Two cars as the server compared them; the first row of a comparison carries them. */
export interface ComparedPair {
  FirstMakeID?: number | null;
  FirstMake?: string | null;
  FirstModelID?: number | null;
  FirstModel?: string | null;
  FirstYear?: number | null;
  FirstTrim?: string | null;
  FirstGroupName?: string | null;
  SecondMakeID?: number | null;
  SecondMake?: string | null;
  SecondModelID?: number | null;
  SecondModel?: string | null;
  SecondYear?: number | null;
  SecondTrim?: string | null;
  SecondGroupName?: string | null;
}

/** One attribute of both cars. */
export interface ComparisonRow extends ComparedPair {
  /** "CarImage" in the first row: its values are pictures. "Options": it lists options. */
  AttributeEn?: string | null;
  AttributeAr?: string | null;
  UnitEn?: string | null;
  UnitAr?: string | null;
  FirstCarValue?: string | null;
  FirstCarValueAr?: string | null;
  SecondCarValue?: string | null;
  SecondCarValueAr?: string | null;
  FirstCarOptions?: ComparisonFeature[] | null;
  SecondCarOptions?: ComparisonFeature[] | null;
  CarCompareID?: number | string | null;
}
