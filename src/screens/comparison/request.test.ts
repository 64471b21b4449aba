/*
 * Pins the exact JSON that the two request builders produce, from two fixture cars: one without a
 * group or trim, one with both.
 */
import type { CarPick } from '@/data/store/comparison';

import { compareRequest, rerunRequest } from './request';

/**
 * The option lists satisfy the type; the request is built from the selected values alone.
 */
const lists = { filteredYears: [], filteredGroups: [], filteredModels: [], filteredTrims: [] };
/**
 * Make 28 is sent under another name than its `MakeName`, so this car also covers the renaming.
 */
const benz: CarPick = {
  ...lists,
  selectedMake: { MakeID: 28, MakeName: 'Mercedes' },
  selectedYear: 2022,
  selectedModel: { ModelID: 5, ModelCode: 'EQE' },
  selectedGroup: null,
  selectedTrim: null,
};
const kia: CarPick = {
  ...lists,
  selectedMake: { MakeID: 3, MakeName: 'Kia' },
  selectedYear: 2021,
  selectedModel: { ModelID: 7, ModelCode: 'EV6' },
  selectedGroup: { GroupName: 'EV' },
  selectedTrim: { ModelTrims: 'GT' },
};

// Compared as JSON text: absent fields, nulls and their order are part of the API contract.
const text = (body: object) => JSON.stringify(body);

test('a comparison names both cars and leaves out what was not chosen', () => {
  expect(text(compareRequest(benz, kia))).toBe(
    '{"FirstMakeID":28,"FirstMake":"Mercedes - Benz","FirstModelID":5,"FirstModel":"EQE","FirstYear":2022,' +
      '"SecondMakeID":3,"SecondMake":"Kia","SecondModelID":7,"SecondModel":"EV6","SecondYear":2021,' +
      '"SecondTrim":"GT","SecondGroupName":"EV"}',
  );
  // Swapped, so the group now belongs to the first car; the user's id must sit between the two
  // cars' fields.
  expect(text(compareRequest(kia, benz, 9))).toContain('"FirstGroupName":"EV","UserID":9,"SecondMakeID":28');
});

test('a saved comparison goes by its id until a car is chosen', () => {
  // With no cars each slot is sent as nulls, except the make's name, which is undefined and so
  // dropped by `JSON.stringify`.
  expect(text(rerunRequest(null, null, undefined, '12'))).toBe(
    '{"FirstMakeID":null,"FirstModelID":null,"FirstModel":null,"FirstYear":null,"FirstTrim":null,' +
      '"FirstGroupName":null,"UserID":null,"SecondMakeID":null,"SecondModelID":null,"SecondModel":null,' +
      '"SecondYear":null,"SecondTrim":null,"SecondGroupName":null,"CarCompareID":"12"}',
  );
  expect(rerunRequest(kia, benz, 9, '12')).toMatchObject({ UserID: 9, CarCompareID: null });
});
