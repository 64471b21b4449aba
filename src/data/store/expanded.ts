import { createAction, createReducer } from '@reduxjs/toolkit';

type TypeID = number | string;

/** Shows or hides the sub-types of a charging type. */
export const setExpandedState = createAction(
  'SET_EXPANDED_STATE',
  (objectTypeId: TypeID, isExpanded: boolean) => ({ payload: { objectTypeId, isExpanded } }),
);

export default createReducer({ expandedStates: {} as Record<TypeID, boolean> }, (builder) =>
  builder.addCase(setExpandedState, (state, { payload }) => {
    state.expandedStates[payload.objectTypeId] = payload.isExpanded;
  }),
);
