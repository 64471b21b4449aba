import type { IconName } from '@/components/icons';
import type { StringKey, StringTable } from '@/data/strings';

/** A section of the report, as its screen opens on it. */
export type ReportSectionItem = { id: number; name: string; icon: IconName };

/** In the order in which a report is read; an id is the place plus 1. */
const sections: { name: StringKey; icon: IconName }[] = [
  { name: 'SUMMARY', icon: 'clipboard' },
  { name: 'CAR_HISTORY', icon: 'clock' },
  { name: 'EXTERIOR', icon: 'carSide' },
  { name: 'CHASSIS_CONDITION', icon: 'scan' },
  { name: 'POWER_TRAIN', icon: 'engine' },
  { name: 'SUSPENSION', icon: 'tyre' },
  { name: 'ELECTRICAL_SYSTEMS', icon: 'bolt' },
  { name: 'ENGINE_COOLING', icon: 'gauge' },
  { name: 'BRAKING_SAFETY', icon: 'shieldCheck' },
  { name: 'CAR_RECORDS', icon: 'document' },
  { name: 'GRADIX_PHOTOS', icon: 'image' },
];

export function sectionItem(id: number, strings: StringTable): ReportSectionItem {
  const { name, icon } = sections[id - 1];
  return { id, name: strings[name], icon };
}

export const sectionItems = (strings: StringTable) =>
  sections.map((_, index) => sectionItem(index + 1, strings));
