/*
 * Keeps the app's lookup lists, social links and support contacts in one Redux slice. The initial
 * state and the server's answers pass through the same mapping, which gives some response fields
 * other names: `makes` becomes `makesData` and `cities` becomes `location`. A new answer replaces
 * the slice as a whole, while the country list can also be replaced alone.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type {
  ElectricBudget,
  ElectricRange,
  ElectricSize,
  FilterOption,
  YearOption,
} from '@/data/filters/types';
import type { Country, MobileMeta } from '@/data/types';

/** Lists and contacts that the whole app uses; fields missing from the response become undefined. */
const fromMeta = (meta: MobileMeta) => ({
  tarvCountries: meta.TarvCountries as Country[],
  makesData: meta.makes as FilterOption[],
  models: meta.models as FilterOption[],
  fuelTypes: meta.FuelTypes as FilterOption[],
  BodyTypes: meta.BodyTypes as FilterOption[],
  years: meta.years as YearOption[],
  /** Cities. */
  location: meta.cities as FilterOption[],
  electricCarBudget: meta.ElectricBudgets as ElectricBudget[],
  electricCarSize: meta.ElectricBodyTypes as ElectricSize[],
  electricCarDrivingRange: meta.ElectricRanges as ElectricRange[],
  SocialLinks: {
    FacebookLink: meta.TarvFaceBookUrl,
    InstagramLink: meta.TarvInstagramUrl,
    TwitterLink: meta.TarvTwitterUrl,
  },
  CreditContact: meta.CreditContact,
  CustomerSupport: meta.CustomerSupport,
  WhatsAppCustomerSupport: meta.WhatsAppCustomerSupport,
  EmailCustomerSupport: meta.EmailCustomerSupport,
  /** The service centre's page. */
  BrevaneProfileSlug: meta.BrevaneProfileSlug,
  /** The inspection workshop's page. */
  GradixProfileSlug: meta.GradixProfileSlug,
});

/**
 * Empty lists go through the same mapping, so the lists are arrays from the start, while contacts,
 * links and page slugs stay undefined until an answer brings them.
 */
const slice = createSlice({
  name: 'meta',
  initialState: fromMeta({
    TarvCountries: [],
    makes: [],
    models: [],
    FuelTypes: [],
    BodyTypes: [],
    years: [],
    cities: [],
    ElectricBudgets: [],
    ElectricBodyTypes: [],
    ElectricRanges: [],
  }),
  reducers: {
    // The previous state is ignored: a list that the new answer lacks becomes undefined instead of
    // keeping its earlier entries.
    setMobileMeta: (_, { payload }: PayloadAction<MobileMeta>) => fromMeta(payload),
    // Changes this one field; a later `setMobileMeta` overwrites it with its own countries.
    setTarvCountries: (state, { payload }: PayloadAction<Country[]>) => {
      state.tarvCountries = payload;
    },
  },
});

export const { setMobileMeta, setTarvCountries } = slice.actions;
export default slice.reducer;
