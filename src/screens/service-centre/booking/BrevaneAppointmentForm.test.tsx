/*
 * Checks which group the booking form sends when it opens with an already booked model and asks
 * for that model's series. A fake server answers the model request differently in each case, and
 * the recorded paths show what was asked.
 */
import { paths, serve } from '@/testing/fakeServer';

import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { store } from '@/data/store';
import { setMobileMeta } from '@/data/store/meta';
import { settled } from '@/testing/settled';

import { BrevaneAppointmentForm } from './BrevaneAppointmentForm';

jest.spyOn(console, 'warn').mockImplementation(() => {});

// Each row gives the model's group fields, what replaces the normal model response, and the
// expected GroupName.
test.each([
  ['of its group', { GroupName: 'C-Class' }, {}, 'C-Class'],
  ['without a group', { GroupName: null }, {}, 'null'],
  ['of an unknown group', {}, { status: 500 }, 'null'],
  ['of a make without models', {}, { body: null }, 'null'],
])('a booked model %s asks for its series once', async (_, group, failure, asked) => {
  store.dispatch(setMobileMeta({ makes: [{ MakeID: 28, MakeName: 'Mercedes' }] }));
  const body = { models: [{ ModelID: 7, ModelCode: 'C 200', ...group }], VehicleGroups: [] };
  // The spread comes last, so `body: null` replaces the models, while `status: 500` is added
  // beside them.
  serve((path) => (path.includes('GetModelData') ? { body, ...failure } : { body: {} }));
  const appointment = {
    AppointmentID: 1,
    AppointmentStatusID: 1,
    MakeID: 28,
    ModelID: 7,
    EnglishModelName: 'C 200',
    ProductionYear: 2020,
  };
  render(
    <Provider store={store}>
      <BrevaneAppointmentForm
        centre={{}}
        appointment={appointment}
        onClose={jest.fn()}
        showSelect={jest.fn()}
        onSaved={jest.fn()}
        showSaved={jest.fn()}
      />
    </Provider>,
  );
  await act(settled);
  const series = paths().filter((path) => path.includes('getVehicleSeries'));
  // Comparing the whole array checks the count as well as the value. The expected 'null' is text
  // from the query; an absent parameter would give a real null and fail.
  expect(series.map((path) => new URLSearchParams(path.split('?')[1]).get('GroupName'))).toEqual([asked]);
});
