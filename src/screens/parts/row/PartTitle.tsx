import { AppText, useLocalName } from '@/components/base';
import { COLORS } from '@/data/constants';

type Props = {
  name: [arabic?: string | null, english?: string | null];
  /** Shown when it is known in both languages. */
  condition: [arabic?: string | null, english?: string | null];
};

/** The name of a part, and in what condition it comes. */
export function PartTitle({ name, condition }: Props) {
  const localName = useLocalName();
  const title = localName(...(name as [string, string]));
  if (!title) return null;
  return (
    <AppText size={14} weight="bold" numberOfLines={2} style={{ flexShrink: 1 }}>
      {title}
      {condition[0] && condition[1] && (
        <AppText size={12} color={COLORS.GRAY}>
          {`  (${localName(condition[0], condition[1])})`}
        </AppText>
      )}
    </AppText>
  );
}
