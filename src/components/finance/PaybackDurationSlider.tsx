import type { Flag } from '@/data/types';

export type PaybackDurationSliderProps = {
  /** Where it starts; from then on the slider keeps the value itself. */
  selectedYear?: number | null;
  /** The largest number of years. */
  length: number;
  /** Called with the first value, and with each one that the finger passes. */
  sendYear: (years: number) => void;
  isAIVehicle?: Flag;
  /** 58 (no salary transfer) takes up to 7 years. */
  transferTypeID?: number | null;
};

export function PaybackDurationSlider(_: PaybackDurationSliderProps) {
  return null;
}
