/*
 * Lets the seller tick any number of colours, which are kept in offeredColors of the form. There
 * is no state here: a tap sets a new list, and the tiles are drawn from it again.
 */
import { useLocalName } from '@/components/base';
import { ColorSwatch } from '@/components/inputs/ColorSwatch';
import { TickTile, TickTiles } from '@/components/inputs/TickTile';
import type { FilterOption } from '@/data/filters/types';

import type { ListingFormHandle } from './listingForm';

/** The colours in which a dealership sells a new car. */
export function OfferedColors({ form, colors = [] }: { form: ListingFormHandle; colors?: FilterOption[] }) {
  const localName = useLocalName();
  const { offeredColors } = form.values;
  // Compares IDs, so a chosen colour still matches when the lists hold other objects for it.
  const isChosen = (id: number) => offeredColors.some(({ ColorID }) => ColorID === id);

  // With 4 chosen, a tap on 7 gives 4 and 7, and a tap on 4 then leaves 7.
  const toggle = (id: number) =>
    form.set({
      offeredColors: isChosen(id)
        ? offeredColors.filter(({ ColorID }) => ColorID !== id)
        : [...offeredColors, ...colors.filter(({ ColorID }) => ColorID === id)],
    });

  return (
    <TickTiles>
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
    </TickTiles>
  );
}
