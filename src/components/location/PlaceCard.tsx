import { LinkCard } from '@/components/buttons/LinkCard';
import { openUrl } from '@/platform/openUrl';

type Props = {
  lines: (string | null | undefined)[];
  /** Of the map service, which a press opens. */
  map?: string | null;
};

/** Where somebody is. */
export const PlaceCard = ({ lines, map }: Props) => (
  <LinkCard
    icon="location"
    lines={lines}
    sign="directions"
    onPress={map ? () => void openUrl(map).catch(() => {}) : undefined}
  />
);
