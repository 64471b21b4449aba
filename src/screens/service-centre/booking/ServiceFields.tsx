/*
 * Shows the choices that build on each other: fuel, service, day and time. Each field writes only
 * its own value, and the form's follow rule clears or fills the ones that depend on it. A field
 * stays locked until the choice before it has been made, so the options on offer match the values
 * already set.
 */
import { ActivityIndicator } from 'react-native';

import { useStrings } from '@/components/base';
import { DayField } from '@/components/forms/DayField';
import { ListField } from '@/components/forms/ListField';
import type { Form } from '@/components/forms/useForm';
import { Icon } from '@/components/icons';
import type { useBuiltFuels } from '@/components/vehicle/useBuiltFuels';
import { COLORS, PICKER_ID } from '@/data/constants';
import { formatTime } from '@/data/utils/values';

import type { WorkshopServiceType } from '../records';
import { servicesFor, type ServiceBooking } from './booking';
import type { useServiceSlots } from './useServiceSlots';

type BookingForm = { form: Form<ServiceBooking> };
type Props = BookingForm & {
  fuels: ReturnType<typeof useBuiltFuels>;
  services: WorkshopServiceType[] | undefined;
};

/**
 * One element serves both groups of fields as the icon of a list that is still loading.
 */
const waiting = <ActivityIndicator size="small" color={COLORS.PRIMARY} />;

/** The car's fuel and the service; the fuel of a known car is fixed. */
export function ServiceFields({ form, fuels, services }: Props) {
  const strings = useStrings();
  const { isNewCar, fuelType, serviceType } = form.values;
  // The service list is narrowed by `servicesFor` and locked without a fuel, because that function
  // returns all services for a null fuel. The names are handed over with the Arabic one first.
  return (
    <>
      <ListField
        {...form.mark('fuelType')}
        label={strings.FUEL_TYPE}
        kind={PICKER_ID.FUEL_TYPE}
        options={fuels.fuelTypes}
        names={[fuelType?.TypeArabicName, fuelType?.TypeName]}
        disabled={!isNewCar || fuels.isLoading}
        icon={fuels.isLoading && waiting}
        onChoose={(chosen) => form.set({ fuelType: chosen })}
      />
      <ListField
        {...form.mark('serviceType')}
        label={strings.SERVICE_TYPE}
        kind={PICKER_ID.SERVICE_TYPE}
        options={servicesFor(fuelType, services)}
        names={[serviceType?.TypeArabicName, serviceType?.TypeName]}
        disabled={!fuelType}
        onChoose={(chosen) => form.set({ serviceType: chosen })}
      />
    </>
  );
}

/**
 * `times` comes from the parent, which also needs its `retry` after a refused booking.
 */
type TimeProps = BookingForm & { times: ReturnType<typeof useServiceSlots> };

export function TimeFields({ form, times }: TimeProps) {
  const strings = useStrings();
  const { day, slot } = form.values;
  const { slots, problem, isLoading } = times;
  // Taken out of the JSX because its error is merged with the problem from loading the times.
  const dayMark = form.mark('day');
  // The error is the problem's text, else the form's own error, else a bare true. The last covers
  // a problem that is an empty text: `{"Code":4}` yields '', which is falsy but still not
  // undefined, so the day is marked and the times stay locked.
  return (
    <>
      <DayField
        {...dayMark}
        error={problem || dayMark.error || problem !== undefined}
        label={strings.BREVANE_DATE}
        value={day}
        onChange={(chosen) => form.set({ day: chosen })}
        retry={times.hasFailed ? times.retry : undefined}
      />
      <ListField
        {...form.mark('slot')}
        label={strings.BREVANE_TIME}
        kind={PICKER_ID.BOOKING_TIME_BREVANE}
        options={slots}
        names={[formatTime(slot?.AppointmentTime, true), formatTime(slot?.AppointmentTime)]}
        icon={isLoading ? waiting : <Icon name="clock" size={20} color={COLORS.PRIMARY} />}
        disabled={!day || !slots.length || problem !== undefined}
        onChoose={(chosen) => form.set({ slot: chosen })}
      />
    </>
  );
}
