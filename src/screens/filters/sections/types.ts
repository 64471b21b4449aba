import type { ScreenID } from '@/data/constants';
import type { FilterName } from '@/data/filters';

/** A section shows and changes one filter of this list screen. */
export type SectionProps = { name: FilterName; screenID?: ScreenID };
