import type { CarPick } from '@/data/store/comparison';

import { compareRequest, rerunRequest } from './request';

const lists = { filtered_years: [], filtered_groups: [], filtered_models: [], filtered_trims: [] };
const benz: CarPick = {
  ...lists,
  selected_make: { MakeID: 28, MakeName: 'Mercedes' },
  selected_year: 2022,
  selected_model: { ModelID: 5, ModelCode: 'EQE' },
  selected_group: null,
  selected_trim: null,
};
const kia: CarPick = {
  ...lists,
  selected_make: { MakeID: 3, MakeName: 'Kia' },
  selected_year: 2021,
  selected_model: { ModelID: 7, ModelCode: 'EV6' },
  selected_group: { GroupName: 'EV' },
  selected_trim: { ModelTrims: 'GT' },
};

// Compared as JSON text: absent fields, nulls and their order are part of the API contract.
const text = (body: object) => JSON.stringify(body);

test('a comparison names both cars and leaves out what was not chosen', () => {
  expect(text(compareRequest(benz, kia))).toBe(
    '{"FirstMakeID":28,"FirstMake":"Mercedes - Benz","FirstModelID":5,"FirstModel":"EQE","FirstYear":2022,' +
      '"SecondMakeID":3,"SecondMake":"Kia","SecondModelID":7,"SecondModel":"EV6","SecondYear":2021,' +
      '"SecondTrim":"GT","SecondGroupName":"EV"}',
  );
  expect(text(compareRequest(kia, benz, 9))).toContain('"FirstGroupName":"EV","UserID":9,"SecondMakeID":28');
});

test('a saved comparison goes by its id until a car is chosen', () => {
  expect(text(rerunRequest(null, null, undefined, '12'))).toBe(
    '{"FirstMakeID":null,"FirstModelID":null,"FirstModel":null,"FirstYear":null,"FirstTrim":null,' +
      '"FirstGroupName":null,"UserID":null,"SecondMakeID":null,"SecondModelID":null,"SecondModel":null,' +
      '"SecondYear":null,"SecondTrim":null,"SecondGroupName":null,"CarCompareID":"12"}',
  );
  expect(rerunRequest(kia, benz, 9, '12')).toMatchObject({ UserID: 9, CarCompareID: null });
});
