/*
 * Draws the five stages of a sale as rows of text and picture, joined by dotted paths. STEPS
 * drives both the texts and the pictures, which are prepared once from the same array. The side of
 * the text alternates with the index, and the path above a row follows the same test.
 */
import { Fragment } from 'react';
import { View } from 'react-native';

import { AppText, createStyles, useStrings } from '@/components/base';
import { Artwork } from '@/components/icons';
import { Drawn, type Picture } from '@/components/icons/Drawn';
import { glyphs, type IconName } from '@/components/icons/glyphs';
import { Scene, Sign } from '@/components/icons/pictures/guides';
import { COLORS, grw } from '@/data/constants';
import type { StringKey } from '@/data/strings';

/**
 * Exactly two signs, as the scene has one place for each.
 */
type Step = { title: StringKey; text: StringKey; signs: [IconName, IconName] };

/**
 * The title is also the React key, so it must be unique.
 */
const STEPS: Step[] = [
  { title: 'Pro_TellUsAboutCarTextAlpha', text: 'Pro_TellUsAboutCarTextBeta', signs: ['edit', 'document'] },
  { title: 'Pro_GradixInspectTextAlpha', text: 'Pro_GradixInspectTextBeta', signs: ['search', 'clipboard'] },
  { title: 'Pro_ConsultationTextAlpha', text: 'Pro_ConsultationTextBeta', signs: ['message', 'tag'] },
  { title: 'Pro_HandleCallsTextAlpha', text: 'Pro_HandleCallsTextBeta', signs: ['phone', 'users'] },
  { title: 'Pro_SealDealTextAlpha', text: 'Pro_SealDealTextBeta', signs: ['key', 'check'] },
];

/**
 * Same order as STEPS, because Steps finds a picture by index. Built outside the component so that
 * each Drawing keeps its identity; a new function on each render would make React remount it.
 */
const pictures: Picture[] = STEPS.map(({ signs: [first, second] }) => ({
  box: [160, 110],
  Drawing: () => (
    <Scene tint={COLORS.PRIMARY_LIGHT} ink={COLORS.PRIMARY_DARK} paint="#F2B8BB" car="sedan">
      <Sign d={glyphs[first]} x={52} y={24} color={COLORS.PRIMARY} />
      <Sign d={glyphs[second]} x={108} y={24} color={COLORS.TARV_RED} />
    </Scene>
  ),
}));

/** The way of a car from the request to its sale, in a zigzag that is the same in both languages. */
export function Steps() {
  const styles = useStyles();
  const strings = useStrings();
  return (
    <View>
      {STEPS.map(({ title, text }, index) => {
        // Index 0 has its text on the left, 1 on the right, 2 on the left; the path above 1 is
        // DotsFlipped, above 2 Dots.
        const isTextLeft = index % 2 === 0;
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
              <Drawn picture={pictures[index]} width={grw(140)} />
            </View>
          </Fragment>
        );
      })}
    </View>
  );
}

const useStyles = createStyles(() => ({
  path: { alignItems: 'center' },
  step: { alignItems: 'center', gap: grw(16) },
  texts: { flex: 1, gap: grw(4) },
}));
