/*
 * Draws just a header; without route params its title is undefined.
 */
import { ScreenHeader } from '@/components/header';
import type { ScreenProps } from '@/data/navigation';

export function SuccessMessageScreen({ route }: ScreenProps<'SuccessMessageScreen'>) {
  return <ScreenHeader title={route.params?.title} isArrow />;
}
