/*
 * Asks the server for the makes, fuels and sliders behind insurance pricing, with `shape`
 * outlining the lists expected.
 */
import { answerOrThrow } from '@/data/api/answers';
import { apiClient } from '@/data/api/clients';
import type { FilterOption } from '@/data/filters/types';
import type { SliderItem } from '@/data/types';

type InsuranceMeta = {
  makes?: FilterOption[];
  /** Fuels. */
  objectTypes?: FilterOption[];
  /**
   * An entry is one slider or a list of them, so readers must handle both.
   */
  SlidersData?: (SliderItem | SliderItem[])[];
};

export const getInsuranceMeta = () =>
  answerOrThrow<InsuranceMeta>('GetInsurancePricingMeta', () =>
    apiClient.get('api/Post/GetInsurancePricingMeta', {
      shape: { makes: [{}], objectTypes: [{}], SlidersData: ['any'] },
    }),
  );
