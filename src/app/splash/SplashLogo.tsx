/*
 * Draws the logo artwork with a label for screen readers.
 */
import { Artwork, IMAGES } from '@/components/icons';
import { hp, wp } from '@/data/constants';

export const SplashLogo = () => (
  <Artwork name={IMAGES.TARV_LOGO} width={wp(55)} height={hp(40)} label="Tarv" />
);
