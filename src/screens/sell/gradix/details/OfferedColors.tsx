import { Row, useLocalName } from '@/components/base';
import { ColorSwatch } from '@/components/inputs/ColorSwatch';
import { TickTile } from '@/components/inputs/TickTile';
import { grw } from '@/data/constants';
import type { FilterOption } from '@/data/filters/types';

import type { ListingFormHandle } from './listingForm';

/** The colours in which a dealership sells a new car. */
export function OfferedColors({ form, colors = [] }: { form: ListingFormHandle; colors?: FilterOption[] }) {
  const localName = useLocalName();
  const { offeredColors } = form.values;
  const isChosen = (id: number) => offeredColors.some(({ ColorID }) => ColorID === id);

  const toggle = (id: number) =>
    form.set({
      offeredColors: isChosen(id)
        ? offeredColors.filter(({ ColorID }) => ColorID !== id)
        : [...offeredColors, ...colors.filter(({ ColorID }) => ColorID === id)],
    });

  return (
    <Row wrap gap={8} style={{ rowGap: grw(8), marginBottom: grw(16) }}>
      {colors.map(({ ColorID = 0, ColorName, ColorArabicName, ColorCode }) => (
        <TickTile
          key={ColorID}
          id={ColorID}
          text={localName(ColorArabicName, ColorName)}
          isChosen={isChosen(ColorID)}
          onPress={toggle}
          icon={<ColorSwatch code={ColorCode} />}
        />
      ))}
    </Row>
  );
}
