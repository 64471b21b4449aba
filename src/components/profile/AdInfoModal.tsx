/*
 * Shows one of three contents in the same dialog: a list of buyers, an HTML note or a plain note.
 * A buyers list wins over the note and its heading, even when it is empty. HTML passes through
 * asParagraphs before it is drawn, and Fact lays out each line about a buyer. The dialog is
 * visible whenever it is mounted, so the caller opens and closes it by drawing it or not.
 */
import { View } from 'react-native';

import { AppText, createStyles, Row, useStrings } from '@/components/base';
import { ModalFrame } from '@/components/dialogs/ModalFrame';
import { HtmlContentView } from '@/components/html/HtmlContentView';
import { COLORS, grw } from '@/data/constants';
import type { InterestedBuyer } from '@/data/types';
import { shownDate, textOf } from '@/data/utils/values';

type AdInfoModalProps = {
  onClose: () => void;
  /**
   * Not used with buyers, which have a title of their own.
   */
  heading?: string;
  /** A note, plain or HTML. */
  text?: string | null;
  /**
   * The caller has to say so, as the text is not examined: without it, tags would show up as plain
   * characters.
   */
  isHtml?: boolean;
  /** In place of a note: who asked about the ad. */
  buyers?: InterestedBuyer[];
};

/** The server writes its notes in `font` elements, which run on without a break. */
const asParagraphs = (html: string) => textOf(html).replace(/<font\b[^>]*>(.*?)<\/font>/gi, '<p>$1</p>');

/** A dialog with a note about an own ad, or the buyers interested in it. */
export function AdInfoModal({ onClose, heading, text, isHtml, buyers }: AdInfoModalProps) {
  const styles = useStyles();
  const strings = useStrings();
  return (
    <ModalFrame
      isVisible
      onClose={onClose}
      title={buyers ? strings.INTERESTED_BUYERS : (heading ?? strings.INFO)}
    >
      <View style={styles.content}>
        {buyers?.map((buyer) => (
          <View key={buyer.ID} style={styles.buyer}>
            <Fact name={strings.USER_NAME} value={buyer.FirstName} />
            <Fact name={strings.CREATED_ON} value={shownDate(buyer.CreatedOn)} />
            <Fact name={strings.PHONE_NUMBER} value={buyer.PhoneNumber} isNumber />
            <Fact name={strings.NOTE} value={buyer.Note || '--'} />
          </View>
        ))}
        {!buyers &&
          (isHtml ? (
            <HtmlContentView html={asParagraphs(text ?? '')} />
          ) : (
            <AppText size={14} align="center" color={COLORS.GRAY}>
              {text}
            </AppText>
          ))}
      </View>
    </ModalFrame>
  );
}

/**
 * `isNumber` fixes the direction from left to right, so a phone number with a plus sign or blanks
 * keeps its order inside Arabic text.
 */
type FactProps = { name: string; value?: string | null; isNumber?: boolean };

/**
 * A missing value leaves the name and its colon standing alone; the buyer's note avoids this with
 * "--".
 */
function Fact({ name, value, isNumber }: FactProps) {
  return (
    <Row wrap gap={4}>
      <AppText size={13} weight="bold">
        {name}:
      </AppText>
      <AppText size={13} style={isNumber && { writingDirection: 'ltr' }}>
        {value}
      </AppText>
    </Row>
  );
}

const useStyles = createStyles(() => ({
  content: { gap: grw(12), padding: grw(16), paddingTop: 0 },
  buyer: {
    gap: grw(4),
    padding: grw(12),
    borderWidth: 1,
    borderColor: COLORS.LINE,
    borderRadius: grw(12),
  },
}));
