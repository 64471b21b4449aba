/*
 * Collects picks for a service directory and turns them into a search. City, make, area and the
 * charging picks wait in local state until Search, when searchPicked writes them into the shared
 * filters. The service type takes another path: its sheet changes the shared filters at once, and
 * only its caption is read back here. One PickerModal serves the picker fields, set up from
 * whichever was tapped last.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { createStyles, useDirection, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { ModalFrame } from '@/components/dialogs/ModalFrame';
import { PickerField } from '@/components/inputs/PickerField';
import { PickerModal } from '@/components/pickers/PickerModal';
import { grw, PICKER_ID, STATIC_SCREEN_ID, wp, type PickerID, type ScreenID } from '@/data/constants';
import { listsOf, sectionCaption, useFilters, type FilterOption } from '@/data/filters';

import { searchPicked, type FinderPicks } from './finder';
import { ServiceTypePickerSheet } from './ServiceTypePickerSheet';
import { followServices } from './serviceTypes';

type FinderFilterPopupProps = {
  isVisible: boolean;
  /** The cross and the back key. */
  onClose: () => void;
  /** Called by Search: the host hides the pop-up. */
  onDone: (applied: boolean) => void;
  /** Called first by a Search with picks: the host goes to page 1 and schedules its reload. */
  onRefresh: () => void;
  /** `WORKSHOP`, `CHARGING_STATIONS` or `ROAD_ASSISTANCE`. */
  screenID: ScreenID;
  /** Workshop form only. */
  makes?: FilterOption[];
};

/**
 * Ties one picker row to the key it fills in the picks and to the option fields that hold its
 * text. The names are read by position, 0 for Arabic and 1 for English, so their order matters.
 */
type Field = {
  pick: keyof FinderPicks;
  label: string;
  picker: PickerID;
  options?: FilterOption[];
  names: [arabic: keyof FilterOption, english: keyof FilterOption];
  isDisabled?: boolean;
};

/** The quick filter pop-up shown over the service directories. */
export function FinderFilterPopup(props: FinderFilterPopupProps) {
  const { isVisible, onClose, onDone, onRefresh, screenID } = props;
  const s = useStyles();
  const strings = useStrings();
  const { isArabic } = useDirection();
  const filters = useFilters((now) => now);
  const lists = listsOf(screenID, filters);
  // Closing the pop-up does not clear these; they last as long as this component stays mounted.
  const [picks, setPicks] = useState<FinderPicks>({});
  // Stays set after a choice, so the PickerModal remains mounted and is hidden through isPicking
  // instead.
  const [asked, setAsked] = useState<Field>();
  const [isPicking, setPicking] = useState(false);
  const [isServiceListOpen, setServiceListOpen] = useState(false);
  const isCharging = screenID === STATIC_SCREEN_ID.CHARGING_STATIONS;
  const isWorkshop = screenID === STATIC_SCREEN_ID.WORKSHOP;
  const serviceType = isCharging ? '' : sectionCaption('service', filters, screenID);

  const type: Field['names'] = ['TypeArabicName', 'TypeName'];
  const city: Field = {
    pick: 'city',
    label: strings.CITY,
    picker: PICKER_ID.CITY,
    options: lists.cities,
    names: ['CityArabicName', 'CityName'],
  };
  const make: Field = {
    pick: 'make',
    label: strings.MAKE,
    picker: PICKER_ID.MAKE,
    options: props.makes,
    names: ['MakeArabicName', 'MakeName'],
  };
  // With a city of CityID 1 picked, an area of CityID 2 is not offered. The row is disabled until
  // there is a city to filter by.
  const area: Field = {
    pick: 'area',
    label: strings.AREA,
    picker: PICKER_ID.WORKSHOP_AREAS,
    options: lists.Areas?.filter((entry) => entry.CityID === picks.city?.CityID),
    names: ['AreaArabicName', 'AreaName'],
    isDisabled: !picks.city,
  };
  const carOrigin: Field = {
    pick: 'carOrigin',
    label: strings.CAR_ORIGIN,
    picker: PICKER_ID.CHARGING_SUB_TYPES,
    options: lists.CarOrigins,
    names: type,
  };
  const chargingType: Field = {
    pick: 'chargingType',
    label: strings.CHARGING_TYPE,
    picker: PICKER_ID.TYPE,
    options: lists.ChargingTypes,
    names: type,
  };

  const field = (entry: Field) => (
    <PickerField
      key={entry.pick}
      label={entry.label}
      text={picks[entry.pick]?.[entry.names[isArabic ? 0 : 1]] as string | undefined}
      disabled={entry.isDisabled}
      onPress={() => {
        setAsked(entry);
        setPicking(true);
      }}
    />
  );

  // The field tapped last decides which key the option goes to. The area is cleared before the new
  // pick is spread in, so choosing a city drops the area, even when it is the same city again.
  function choose(option: FilterOption) {
    if (!asked) return;
    // Areas belong to their city.
    setPicks({ ...picks, ...(asked.pick === 'city' && { area: undefined }), [asked.pick]: option });
    setPicking(false);
  }

  // The service caption counts as a pick although it is not kept in the picks. Values are tested
  // rather than keys, because a cleared city or area stays behind as a key holding undefined. With
  // something picked, the host hears onRefresh and onDone before the filters change; with nothing
  // picked, only onDone runs.
  function search() {
    const isAnyPicked = Boolean(serviceType) || Object.values(picks).some(Boolean);
    if (isAnyPicked) onRefresh();
    onDone(true);
    if (isAnyPicked) searchPicked(picks, screenID);
  }

  const title = isCharging
    ? strings.CHARGING_STATIONS
    : isWorkshop
      ? strings.WORKSHOP_FINDER
      : strings.ROAD_ASSISTANT_FINDER;
  return (
    <ModalFrame isVisible={isVisible} onClose={onClose} title={title} style={s.around}>
      <View style={s.fields}>
        {isCharging ? (
          [carOrigin, chargingType, city].map(field)
        ) : (
          <>
            {isWorkshop && field(make)}
            <PickerField
              label={strings.SERVICE_TYPE}
              text={serviceType}
              onPress={() => setServiceListOpen(true)}
            />
            {field(city)}
            {isWorkshop && field(area)}
          </>
        )}
        <AppButton kind="main" label={strings.SEARCH} onPress={search} style={s.search} />
      </View>
      {asked && (
        <PickerModal
          isVisible={isPicking}
          kind={asked.picker}
          options={asked.options}
          onSelect={choose}
          onClose={() => setPicking(false)}
        />
      )}
      {isServiceListOpen && (
        <ServiceTypePickerSheet
          screenID={screenID}
          onChange={() => {
            // Not every city has that service.
            if (isWorkshop) setPicks((now) => ({ ...now, city: undefined, area: undefined }));
            // Runs after the list has written the new service into the filters, and is not
            // awaited.
            void followServices(screenID);
          }}
          onDone={() => setServiceListOpen(false)}
        />
      )}
    </ModalFrame>
  );
}

const useStyles = createStyles(() => ({
  around: { paddingHorizontal: wp(8) },
  fields: { paddingHorizontal: grw(16), paddingBottom: grw(16) },
  search: { marginTop: 8 },
}));
