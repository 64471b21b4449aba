import type { CarPick } from '@/data/store/comparison';
import type { ComparedPair } from '@/data/types';
import { localName } from '@/data/utils/localName';
import { plainOf } from '@/data/utils/values';

export type Side = 'First' | 'Second';

const joined = (...parts: unknown[]) => parts.filter(plainOf).join(' ').trim();

/** The caption under a car's frame; falls back to the compared pair's texts until its slot is known. */
export function carTexts(car: CarPick | null, side: Side, isArabic: boolean, pair?: ComparedPair) {
  const { selectedMake: make, selectedModel: model, selectedYear: year, selectedTrim: trim } = car ?? {};
  return {
    name: joined(
      make ? localName(isArabic, make.ArabicName, make.Name) : pair?.[`${side}Make`],
      model ? localName(isArabic, model.ModelArabicName, model.ModelName) : pair?.[`${side}Model`],
    ),
    details: joined(year, trim?.ModelTrims && `(${trim.ModelTrims})`),
  };
}
