/*
 * Shows the code, family and maker of a part as titled rows, skipping the empty ones. The caller
 * owns the collapsed flag.
 */
import { useLocalName, useStrings } from '@/components/base';
import type { PartItem } from '@/data/types';

import { TitleValueRow } from './TitleValueRow';

export function PartDetailRows({ part, isCollapsed = true }: { part: PartItem; isCollapsed?: boolean }) {
  const strings = useStrings();
  const localName = useLocalName();
  // Comes after the hooks, because their number must stay the same when the flag changes.
  if (isCollapsed) return null;
  const { Code, Family, FamilyArabic, Manufacturer } = part;
  // Needs both languages; with one missing the row is left out.
  const family = Family && FamilyArabic && localName(FamilyArabic, Family);
  return (
    <>
      {!!Code && <TitleValueRow title={strings.ITEM_CODE} value={Code} />}
      {!!family && <TitleValueRow title={strings.CATEGORY} value={family} />}
      {!!Manufacturer && <TitleValueRow title={strings.MANUFACTURER} value={Manufacturer} />}
    </>
  );
}
