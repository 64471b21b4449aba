/*
 * Remembers for each charging type whether it is expanded.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

type TypeID = number | string;

const slice = createSlice({
  name: 'expanded',
  initialState: {
    /** The charging types whose sub-types show. */
    expandedStates: {} as Record<TypeID, boolean>,
  },
  reducers: {
    // Sets the given value instead of toggling, so a repeated action changes nothing. Object keys
    // are strings: the IDs 4 and '4' share one entry.
    setExpandedState: (state, { payload }: PayloadAction<{ id: TypeID; isExpanded: boolean }>) => {
      state.expandedStates[payload.id] = payload.isExpanded;
    },
  },
});

export const { setExpandedState } = slice.actions;
export default slice.reducer;
