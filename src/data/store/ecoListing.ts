import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { EcoDraft } from '@/data/types';

import { before, noAnswer } from './helpers';

const emptyDraft: EcoDraft = {
  AdMetaData: noAnswer(),
  sliderData: [],
  make: null,
  year: null,
  group: null,
  model: null,
  fuelType: null,
  bodyType: null,
  transmission: null,
  interiorColor: null,
  exteriorColor: null,
  engineCapacity: '',
  cityID: null,
  cityName: null,
  cityNameArabic: null,
  mileage: null,
  mileageUnitID: 2,
  askingPrice: null,
  IsCustomPaid: true,
  priceWithoutCustom: '',
  priceUnit: null,
  hideCarPrice: false,
  VIN: null,
  features: [],
  featureCategories: [],
  selectedFeatures: [],
  frontImage: null,
  backImage: null,
  leftImage: null,
  rightImage: null,
  mileageImage: null,
  moreImage: null,
  licenseFrontImage: null,
  licenseBackImage: null,
  All_Images_Array: [],
  notes: null,
  caseID: null,
  AIToken: null,
  AIUrl: null,
  personaID: null,
  ecoDescriptionObj: {},
};

/** What a new choice makes void. */
const cascades: [field: keyof EcoDraft, emptied: Partial<EcoDraft>][] = [
  ['make', { model: null, year: null, group: null }],
  ['year', { model: null, group: null }],
  ['group', { model: null }],
  ['model', { selectedFeatures: [] }],
];

function withChanges(draft: EcoDraft, changes: Partial<EcoDraft>): EcoDraft {
  const emptied = cascades
    .filter(([field]) => field in changes && changes[field] !== draft[field])
    .map(([, fields]) => fields);
  return Object.assign({}, draft, ...emptied, changes);
}

type EcoState = { ecoObject: EcoDraft; showAdviceNote: boolean };
const initialState: EcoState = { ecoObject: emptyDraft, showAdviceNote: false };

const slice = createSlice({
  name: 'EcoPackageReducer',
  initialState,
  reducers: {
    updateEcoPackageData: (state, { payload }: PayloadAction<Partial<EcoDraft>>): EcoState => ({
      ...state,
      ecoObject: withChanges(before(state).ecoObject, payload),
    }),
    clearEcoPackageData: (state) => {
      state.ecoObject = emptyDraft;
    },
    setAdviceNote: (state, { payload }: PayloadAction<boolean>) => {
      state.showAdviceNote = payload;
    },
  },
});

export const { updateEcoPackageData, clearEcoPackageData, setAdviceNote } = slice.actions;
export default slice.reducer;
