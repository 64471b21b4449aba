/*
 * Tests the week editor through its labels and texts, the way a user meets it. The Editor wrapper
 * holds the week in state and feeds each change back, so later steps see the effect of earlier
 * ones.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Provider } from 'react-redux';

import { store } from '@/data/store';
import { english } from '@/data/store/localization';
import type { OfficeHour } from '@/data/types';

import { WorkHoursEditor } from './WorkHoursEditor';

const day = (
  Id: number,
  Day: string,
  IsOpened: number,
  StartTime: string | null,
  EndTime: string | null,
) => ({
  ...{ Id, Day, ArabicDay: '', IsOpened, StartTime, EndTime },
});
const onChange = jest.fn<void, [OfficeHour[]]>();

function Editor({ isEditing = true }) {
  // An open day, a day off without an end time, and a day whose start can't be read as a time.
  const [week, setWeek] = useState<OfficeHour[]>([
    day(1, 'Saturday', 1, '08:00', '18:30'),
    day(2, 'Friday', 0, '09:00', null),
    day(3, 'Sunday', 1, 'soon', '17:00'),
  ]);
  return (
    <Provider store={store}>
      <WorkHoursEditor
        workHours={week}
        isEditing={isEditing}
        onChange={(next) => {
          onChange(next);
          setWeek(next);
        }}
      />
    </Provider>
  );
}
const press = (name: string | RegExp) => fireEvent.press(screen.getByLabelText(name));

// The labels looked up below are the English ones.
beforeEach(() => void store.dispatch(english()));

test('shows each day as the clock reads', () => {
  render(<Editor isEditing={false} />);
  for (const text of ['08:00 am - 06:30 pm', 'OFF', '- 05:00 pm']) screen.getByText(text);
  // Outside editing a press opens nothing, so there is no Done button.
  press(/^Saturday/);
  expect(screen.queryByLabelText('Done')).toBeNull();
});

test('changes one day at a time and keeps the times of a day off', () => {
  render(<Editor />);
  press(/^Friday/);
  // Friday is still open, so this press has no effect and one Done button remains.
  press(/^Saturday/);
  expect(screen.getAllByLabelText('Done')).toHaveLength(1);
  // A day off shows its times, but they can't be edited.
  screen.getByText('--:--');
  press('Start time: 09:00 am');
  expect(screen.queryByText('Confirm')).toBeNull();
  press('OFF');
  // Index 1 is Friday. Opening it changes the flag alone: the start of 09:00 and the missing end
  // are kept.
  expect(onChange.mock.lastCall?.[0][1]).toMatchObject({ IsOpened: true, StartTime: '09:00', EndTime: null });

  // From 09:00, pm moves the hour to 21 and the last "05" on screen sets the minutes, giving
  // 21:05.
  press('Start time: 09:00 am');
  fireEvent.press(screen.getByText('pm'));
  fireEvent.press(screen.getAllByText('05').at(-1)!);
  fireEvent.press(screen.getByText('Confirm'));
  expect(onChange.mock.lastCall?.[0][1]).toMatchObject({ Day: 'Friday', StartTime: '21:05' });
  screen.getByText('09:05 pm');

  // Leaving edit mode closes the day without a press on Done.
  screen.rerender(<Editor isEditing={false} />);
  expect(screen.queryByLabelText('Done')).toBeNull();
});
