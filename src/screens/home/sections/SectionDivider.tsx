/*
 * Draws a full-width line with 24 units above it and 13 below.
 */
import { DividerLine } from '@/components/layout/DividerLine';
import { grh } from '@/data/constants';

export function SectionDivider() {
  return <DividerLine style={{ width: '100%', marginTop: grh(24), marginBottom: grh(13) }} />;
}
