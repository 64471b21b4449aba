/*
 * Explains in a dialog how to photograph one side of the car, before the photo is taken or chosen.
 * The `side` number picks both a row of `TEXTS` and a set of pictures from `captures`, so the two
 * must keep the same order. Each picture is then paired by position with a caption and framed by
 * `Example` as accepted or rejected.
 */
import { View } from 'react-native';

import { AppText, createStyles, Row, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { ModalFrame } from '@/components/dialogs/ModalFrame';
import { Icon } from '@/components/icons';
import { Drawn } from '@/components/icons/Drawn';
import { COLORS, grw } from '@/data/constants';
import type { CaptureSide } from '@/data/media/photoSlots';
import type { StringKey } from '@/data/strings';

import { captures } from './captures';

type CaptureGuideModalProps = {
  /**
   * An index from 0 to 4: front, right, back, left, odometer.
   */
  side: CaptureSide;
  isVisible: boolean;
  onClose: () => void;
  /**
   * Without it the button still shows, but a press does nothing. Closing is separate: continuing
   * does not call `onClose`.
   */
  onContinue?: () => void;
};

/**
 * Shared by the four outer sides; the odometer has lines of its own.
 */
const GENERAL: StringKey[] = ['ECO_INFO_LINE1', 'ECO_INFO_LINE2', 'ECO_INFO_LINE3', 'ECO_INFO_LINE4'];

/** The title, then the hints. */
const TEXTS: [title: StringKey, ...hints: StringKey[]][] = [
  ['HOW_TO_CAPTURE_FRONT', 'ECO_FRONT_MAIN_LINE', ...GENERAL],
  ['ECO_RIGHT_MAIN_LINE', 'ECO_RIGHT_DESCRIPTION', ...GENERAL],
  ['HOW_TO_CAPTURE_BACK', 'ECO_BACK_MAIN_LINE', ...GENERAL],
  ['ECO_LEFT_MAIN_LINE', 'ECO_LEFT_DESCRIPTION', ...GENERAL],
  [
    'HOW_TO_CAPTURE_ODOMETER',
    'ECO_ODOMETER_LINE1',
    'ECO_ODOMETER_LINE2',
    'ECO_ODOMETER_LINE3',
    'ECO_ODOMETER_LINE4',
  ],
];

/**
 * Matched to the pictures by position, the accepted one first. A side can have no more pictures
 * than there are captions, since `Example` trims the caption it gets.
 */
const CAPTIONS: StringKey[] = ['PHOTO_TEXT1', 'PHOTO_TEXT2', 'PHOTO_TEXT3', 'PHOTO_TEXT4'];

/** Shows how to photograph one side of the car, with a good and three bad examples. */
export function CaptureGuideModal({ side, isVisible, onClose, onContinue }: CaptureGuideModalProps) {
  const styles = useStyles();
  const strings = useStrings();
  // Side 1, for instance, gives `ECO_RIGHT_MAIN_LINE` as the title and five hints. The hints are
  // also the React keys, so a row must not repeat one.
  const [title, ...hints] = TEXTS[side];
  return (
    <ModalFrame
      isVisible={isVisible}
      onClose={onClose}
      closeOnBackdrop={false}
      title={strings[title].trim()}
      cardStyle={styles.card}
    >
      <View style={styles.content}>
        <View style={styles.hints}>
          {hints.map((hint) => (
            <Row key={hint} gap={8} align="flex-start">
              <AppText color={COLORS.PRIMARY}>•</AppText>
              <AppText style={styles.hint}>{strings[hint]}</AppText>
            </Row>
          ))}
        </View>
        <Row wrap gap={12} align="flex-start" style={styles.examples}>
          {captures[side].map((picture, example) => (
            <Example key={CAPTIONS[example]} isAccepted={example === 0} caption={strings[CAPTIONS[example]]}>
              <Drawn picture={picture} width="100%" />
            </Example>
          ))}
        </Row>
        <AppButton kind="secondary" label={strings.CONTINUE} onPress={onContinue} />
      </View>
    </ModalFrame>
  );
}

type ExampleProps = { isAccepted: boolean; caption: string; children: React.ReactNode };

/**
 * The verdict is told by icon and words as well as by colour, so it does not hang on telling green
 * from red.
 */
function Example({ isAccepted, caption, children }: ExampleProps) {
  const styles = useStyles();
  const strings = useStrings();
  const color = isAccepted ? COLORS.GREEN : COLORS.RED;
  return (
    <View style={styles.example}>
      <View style={[styles.picture, { borderColor: color }]}>
        {children}
        <Row gap={4} style={styles.badge}>
          <Icon name={isAccepted ? 'check' : 'close'} size={12} strokeWidth={3} color={color} />
          <AppText size={12} weight="bold" color={color}>
            {isAccepted ? strings.ACCEPTED_PHOTO : strings.REJECTED_PHOTO}
          </AppText>
        </Row>
      </View>
      <AppText size={12} color={COLORS.GRAY}>
        {caption.trim()}
      </AppText>
    </View>
  );
}

/**
 * Two examples share a line: a third basis of 45% would pass the full width, and growing fills
 * what is left. The badge is placed by `d.start`, so it follows the reading direction.
 */
const useStyles = createStyles((d) => ({
  card: { borderRadius: grw(16) },
  content: { gap: grw(16), paddingHorizontal: grw(16), paddingBottom: grw(16) },
  hints: { gap: grw(4) },
  hint: { flex: 1 },
  examples: { paddingTop: grw(16), borderTopWidth: 1, borderColor: COLORS.LINE },
  example: { flexBasis: '45%', flexGrow: 1, gap: grw(4) },
  picture: { borderWidth: 1.5, borderRadius: grw(8), overflow: 'hidden' },
  badge: {
    position: 'absolute',
    top: grw(4),
    [d.start]: grw(4),
    paddingHorizontal: grw(6),
    borderRadius: grw(8),
    backgroundColor: 'rgba(255,255,255,0.9)',
  },
}));
