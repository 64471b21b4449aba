import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type {
  ElectricBudget,
  ElectricRange,
  ElectricSize,
  FilterOption,
  ModelTree,
  YearOption,
} from '@/data/filters/types';
import type { Country, MobileMeta } from '@/data/types';

type DefaultLists = { [List in keyof ModelTree as `default${Capitalize<List>}`]: FilterOption[] };

type MetaState = ModelTree &
  DefaultLists & {
    tarvCountries: Country[];
    /** The country that a phone input starts with. */
    countryObj: Country;
    makesData: FilterOption[];
    defaultMakesData: FilterOption[];
    fuelTypes: FilterOption[];
    BodyTypes: FilterOption[];
    ProfessionTypes: unknown[];
    years: YearOption[];
    /** Cities. */
    location: FilterOption[];
    electricCarBudget: ElectricBudget[];
    electricCarSize: ElectricSize[];
    electricCarDrivingRange: ElectricRange[];
    SocialLinks: Record<'FacebookLink' | 'InstagramLink' | 'TwitterLink', string | null>;
    CreditContact: string | null;
    CustomerSupport: string | null;
    WhatsAppCustomerSupport: string | null;
    EmailCustomerSupport: string | null;
    /** The service centre's page. */
    BrevaneProfileSlug: string | null;
    /** The inspection workshop's page. */
    GradixProfileSlug: string | null;
    BankDocumentTypes: unknown[];
  };

/** Drawn into the app, so that the first phone input has it before any answer. */
const JORDAN_FLAG =
  'data:image/png;base64,iVBORw0KGgoAAAANSUhEUgAAADAAAAAYCAIAAAAzn+mLAAAAtUlEQVR42s3UQQ3AIAwFUCxgAQu1gIVZmIVZwAJasIAFLGBh6+hl2YBwWVvyDyVcXmjBROvAWKNnZeswilgEUsR6glSwviBh1ggkxpqDBFgrIFbWOohS/FZzPn9bA5CDOxKsDqjsRw0RgwX/bfVAIdAZFvxNfIMK+JoSnWGBW2EQDRBSMPMx4mtZc7SMQaxDrfLZdz9GANjBHP7fKKKsgFgpc5AAZQQSo3xBwpQnSAWFoojScgFNELvjuIcq+AAAAABJRU5ErkJggg==';

const JORDAN: Country = {
  CountryID: 1,
  CountryCode: '+962',
  CountryArabicName: 'الأردن',
  CountryName: 'Jordan',
  FlagUrl: JORDAN_FLAG,
  RegExp: '/^7[0-9]{8}$/',
};

/** All that the start-up answer fills; what it lacks becomes absent. */
const fromMeta = (meta: MobileMeta) =>
  ({
    tarvCountries: meta.TarvCountries,
    makesData: meta.makes,
    models: meta.models,
    IndependentModels: meta.IndependentModels,
    FirstGroupNames: meta.FirstGroupNames,
    FirstMainModels: meta.FirstMainModels,
    FirstModels: meta.FirstModels,
    SecondGroupNames: meta.SecondGroupNames,
    SecondModels: meta.SecondModels,
    ThirdMainModels: meta.ThirdMainModels,
    ThirdModels: meta.ThirdModels,
    VehicleGroups: meta.VehicleGroups,
    fuelTypes: meta.FuelTypes,
    BodyTypes: meta.BodyTypes,
    ProfessionTypes: meta.ProfessionTypes,
    years: meta.years,
    location: meta.cities,
    electricCarBudget: meta.ElectricBudgets,
    electricCarSize: meta.ElectricBodyTypes,
    electricCarDrivingRange: meta.ElectricRanges,
    SocialLinks: {
      FacebookLink: meta.TarvFaceBookUrl,
      InstagramLink: meta.TarvInstagramUrl,
      TwitterLink: meta.TarvTwitterUrl,
    },
    CreditContact: meta.CreditContact,
    CustomerSupport: meta.CustomerSupport,
    WhatsAppCustomerSupport: meta.WhatsAppCustomerSupport,
    EmailCustomerSupport: meta.EmailCustomerSupport,
    BrevaneProfileSlug: meta.BrevaneProfileSlug,
    GradixProfileSlug: meta.GradixProfileSlug,
    defaultMakesData: meta.makes,
    defaultModels: meta.models,
    defaultIndependentModels: meta.IndependentModels,
    defaultFirstGroupNames: meta.FirstGroupNames,
    defaultFirstMainModels: meta.FirstMainModels,
    defaultFirstModels: meta.FirstModels,
    defaultSecondGroupNames: meta.SecondGroupNames,
    defaultSecondModels: meta.SecondModels,
    defaultThirdMainModels: meta.ThirdMainModels,
    defaultThirdModels: meta.ThirdModels,
    defaultVehicleGroups: meta.VehicleGroups,
    BankDocumentTypes: meta.BankDocumentTypes,
  }) as Omit<MetaState, 'countryObj'>;

const initialState: MetaState = {
  ...fromMeta({
    TarvCountries: [],
    makes: [],
    models: [],
    IndependentModels: [],
    FirstGroupNames: [],
    FirstMainModels: [],
    FirstModels: [],
    SecondGroupNames: [],
    SecondModels: [],
    ThirdMainModels: [],
    ThirdModels: [],
    VehicleGroups: [],
    FuelTypes: [],
    BodyTypes: [],
    ProfessionTypes: [],
    years: [],
    cities: [],
    ElectricBudgets: [],
    ElectricBodyTypes: [],
    ElectricRanges: [],
    TarvFaceBookUrl: null,
    TarvInstagramUrl: null,
    TarvTwitterUrl: null,
    CreditContact: null,
    CustomerSupport: null,
    WhatsAppCustomerSupport: null,
    EmailCustomerSupport: null,
    BrevaneProfileSlug: null,
    GradixProfileSlug: null,
    BankDocumentTypes: [],
  }),
  countryObj: JORDAN,
};

const slice = createSlice({
  name: 'mobileMetaReducer',
  initialState,
  reducers: {
    setMobileMeta: (state, { payload }: PayloadAction<MobileMeta>) => {
      Object.assign(state, fromMeta(payload));
    },
    setTarvCountries: (state, { payload }: PayloadAction<Country[]>) => {
      state.tarvCountries = payload;
    },
  },
});

export const { setMobileMeta, setTarvCountries } = slice.actions;
export default slice.reducer;
