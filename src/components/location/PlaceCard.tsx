import { LinkCard } from '@/components/buttons/LinkCard';
import { openUrl } from '@/platform/openUrl';

type Props = {
  lines: (string | null | undefined)[];
  /** A link to the map service, opened on a press. */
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
