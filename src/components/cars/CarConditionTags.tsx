/*
 * Turns an ad into one small coloured label: conditionTag picks a key, and CONDITION_TAGS supplies
 * the text, icon and colours for it.
 */
import { AppText, createStyles, Row, useStrings } from '@/components/base';
import { Icon } from '@/components/icons';
import { grw } from '@/data/constants';
import type { CarAd } from '@/data/types';

import { CONDITION_TAGS, conditionTag } from './conditionTags';

type CarConditionTagsProps = {
  ad: CarAd;
  /**
   * Passed on to conditionTag as it is; a card that leaves it out has its tag chosen with an
   * undefined viewer.
   */
  viewer?: { RoleID?: number } | null;
};

/** What kind of car and report an ad carries, at a glance. */
export function CarConditionTags({ ad, viewer }: CarConditionTagsProps) {
  const styles = useStyles();
  const strings = useStrings();
  const tag = conditionTag(ad, viewer);
  // An ad without a tag draws nothing, so a parent that wants an even height must reserve it, as
  // the foot of CarCard does.
  if (!tag) return null;
  // The table holds the key of a string, not the text itself, so the label follows the current
  // language.
  const { text, icon, color, ground } = CONDITION_TAGS[tag];
  return (
    <Row gap={4} style={[styles.tag, { backgroundColor: ground }]}>
      <Icon name={icon} size={12} color={color} strokeWidth={2} />
      <AppText size={12} weight="bold" color={color} numberOfLines={1}>
        {strings[text]}
      </AppText>
    </Row>
  );
}

/**
 * alignSelf keeps the coloured ground as wide as its content; without it a column would stretch
 * the tag across the card.
 */
const useStyles = createStyles((d) => ({
  tag: {
    alignSelf: d.alignStart,
    minHeight: grw(20),
    paddingHorizontal: grw(7),
    borderRadius: grw(6),
  },
}));
