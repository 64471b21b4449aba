/*
 * Draws the five steps of the service one below the other, each with a title, a text and a
 * picture, joined by dotted paths. The content comes from the STEPS table, whose keys are looked
 * up in the strings of the current language. Text and picture swap sides from step to step, and
 * the position in the table alone decides which side the text takes.
 */
import { Fragment } from 'react';
import { View } from 'react-native';

import { AppText, createStyles, useStrings } from '@/components/base';
import { Artwork } from '@/components/icons';
import { Drawn, type Picture } from '@/components/icons/Drawn';
import { COLORS, grw } from '@/data/constants';
import type { StringKey } from '@/data/strings';

import { ANSWER, CONSULT, INSPECT, SELL, TELL } from './stepPictures';

/**
 * The order here is the order on the screen. Titles also serve as React keys, so no two steps may
 * share one. The StringKey type makes a misspelt key a compile error rather than an empty text.
 */
const STEPS: { title: StringKey; text: StringKey; picture: Picture }[] = [
  { title: 'PRO_TELL_US', text: 'PRO_TELL_US_TEXT', picture: TELL },
  { title: 'PRO_INSPECTION', text: 'PRO_INSPECTION_TEXT', picture: INSPECT },
  { title: 'PRO_CONSULTATION', text: 'PRO_CONSULTATION_TEXT', picture: CONSULT },
  { title: 'PRO_CALLS', text: 'PRO_CALLS_TEXT', picture: ANSWER },
  { title: 'PRO_DEAL', text: 'PRO_DEAL_TEXT', picture: SELL },
];

/** The steps from the request to the sale, in a zigzag that is the same in both languages. */
export function Steps() {
  const styles = useStyles();
  const strings = useStrings();
  return (
    <View>
      {STEPS.map(({ title, text, picture }, index) => {
        // Steps 0, 2 and 4 have their text first and the picture after it; 1 and 3 are reversed.
        const isTextLeft = index % 2 === 0;
        // A path belongs to the step below it, so the first step has none and five steps get four
        // paths. The path leans with the step it leads to: flipped before step 1, plain before
        // step 2, and so on.
        return (
          <Fragment key={title}>
            {index > 0 && (
              <View style={styles.path}>
                <Artwork name={isTextLeft ? 'Dots' : 'DotsFlipped'} width={grw(64)} />
              </View>
            )}
            <View style={[styles.step, { flexDirection: isTextLeft ? 'row' : 'row-reverse' }]}>
              <View style={styles.texts}>
                <AppText size={16} weight="extraBold">
                  {strings[title]}
                </AppText>
                <AppText size={14} color={COLORS.GRAY}>
                  {strings[text]}
                </AppText>
              </View>
              <Drawn picture={picture} width={grw(140)} />
            </View>
          </Fragment>
        );
      })}
    </View>
  );
}

/**
 * The texts take the width that the picture and the gap leave over, and wrap within it instead of
 * pushing the picture out of the row.
 */
const useStyles = createStyles(() => ({
  path: { alignItems: 'center' },
  step: { alignItems: 'center', gap: grw(16) },
  texts: { flex: 1, gap: grw(4) },
}));
