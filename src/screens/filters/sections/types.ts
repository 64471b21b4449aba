import type { ScreenID } from '@/data/constants';

/** A section shows and changes the filters of this list screen. */
export type SectionProps = { screenID?: ScreenID };
