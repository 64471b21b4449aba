import type { CardProps } from './types';

export function CarCard(_: CardProps) {
  return null;
}
