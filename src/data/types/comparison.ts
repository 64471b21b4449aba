export interface ComparisonFeature {
  FeatureIcon?: string | null;
  FeatureName?: string;
  FeatureArabicName?: string;
}

type ComparedCar = {
  MakeID: number | string | null;
  Make: string | null;
  ModelID: number | string | null;
  Model: string | null;
  Year: number | string | null;
  Trim: string | null;
  GroupName: string | null;
};

/** Two cars as the server compared them; the first row of a comparison carries them. */
export type ComparedPair = {
  [Field in keyof ComparedCar as `First${Field}` | `Second${Field}`]?: ComparedCar[Field];
};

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
