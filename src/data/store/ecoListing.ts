import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { AdMeta, FreeAdPhotos } from '@/data/types';
import type { CarForm } from '@/data/vehicle/carForm';

/** A free ad until it is published. */
export type FreeAdDraft = {
  /** As the first step left it. */
  car: CarForm | null;
  photos: FreeAdPhotos | null;
  /** HTML. */
  notes: string | null;
  account: Pick<AdMeta, 'WhatsAppNumber'> | null;
  /** The number that buyers call, once it is confirmed. */
  contact: string | null;
  /** Lets the server recognise a resent ad whose response got lost. */
  caseID: string | null;
  /** The car that is published under `caseID`, for a user who stays in the steps afterwards. */
  publishedCar: CarForm | null;
};

const emptyDraft: FreeAdDraft = {
  car: null,
  photos: null,
  notes: null,
  account: null,
  contact: null,
  caseID: null,
  publishedCar: null,
};

const slice = createSlice({
  name: 'ecoListing',
  initialState: { draft: emptyDraft, showAdviceNote: false },
  reducers: {
    updateEcoDraft: (state, { payload }: PayloadAction<Partial<FreeAdDraft>>) => ({
      ...state,
      draft: { ...state.draft, ...payload },
    }),
    clearEcoDraft: (state) => {
      state.draft = emptyDraft;
    },
    setAdviceNote: (state, { payload }: PayloadAction<boolean>) => {
      state.showAdviceNote = payload;
    },
  },
});

export const { updateEcoDraft, clearEcoDraft, setAdviceNote } = slice.actions;
export default slice.reducer;
