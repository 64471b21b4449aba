/*
 * Shows one inspection package in a dialog: heading and picture on the frame, then the
 * description, the parts and the note where the package has them, and a booking button. The
 * package brings its own Arabic and English texts and the app's language picks between them, while
 * the heading and the button label are looked up in the shared strings. Closing and booking are
 * handed back to the opener, so nothing is kept in state here.
 */
import { View } from 'react-native';

import { AppText, createStyles, Row, useIsArabic, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { ModalFrame } from '@/components/dialogs/ModalFrame';
import { COLORS, grw } from '@/data/constants';

import { PackagePicture } from './PackagePicture';
import type { InspectionPackage } from './packages';

type Props = { data: InspectionPackage; closeModal: () => void; onBook: () => void };

/** What a package inspects. */
export function InspectionPackageModal({ data, closeModal, onBook }: Props) {
  const styles = useStyles();
  const strings = useStrings();
  const isArabic = useIsArabic();
  // A package without a note in the chosen language also loses the tinted box around it.
  const note = isArabic ? data.noteAr : data.noteEn;
  // The English part name is the key in both languages, so it must be unique within a package.
  return (
    <ModalFrame
      isVisible
      onClose={closeModal}
      title={strings[data.detailHeading]}
      picture={<PackagePicture data={data} width={158} height={64} />}
    >
      <View style={styles.content}>
        <WithBold size={12} texts={isArabic ? data.descriptionAr : data.descriptionEn} lineHeight={24} />
        {data.parts && (
          <Row wrap align="flex-start">
            {data.parts.map(({ partNameAr, partNameEn }) => (
              <AppText key={partNameEn} size={12} style={styles.part}>
                {` - ${isArabic ? partNameAr : partNameEn}`}
              </AppText>
            ))}
          </Row>
        )}
        {note && (
          <View style={styles.note}>
            <WithBold size={10} texts={note} lineHeight={18} />
          </View>
        )}
        <AppButton kind="main" placeHolder={strings.BOOK_NOW} onPress={onBook} />
      </View>
    </ModalFrame>
  );
}

/** Every second text is bold. */
function WithBold({ texts, size, lineHeight }: { texts: string[]; size: number; lineHeight: number }) {
  // Weight goes by position, so the texts must alternate: ['Up to ', '150', ' points'] makes index
  // 1 bold and leaves 0 and 2 regular. Adding or dropping one piece flips the weight of those
  // after it.
  const { writingDirection } = useStyles().text;
  return (
    <AppText size={size} align="center" style={{ lineHeight: grw(lineHeight), writingDirection }}>
      {texts.map((text, index) => (
        <AppText key={index} size={size} weight={index % 2 ? 'bold' : 'regular'}>
          {text}
        </AppText>
      ))}
    </AppText>
  );
}

/**
 * At half the width, two parts share a row and the wrapping Row moves the next ones down.
 */
const useStyles = createStyles((d) => ({
  content: { gap: grw(16), padding: grw(16), paddingTop: 0 },
  text: { writingDirection: d.writingDirection },
  part: { width: '50%', paddingVertical: grw(3) },
  note: { padding: grw(10), borderRadius: grw(8), backgroundColor: COLORS.TARV_LINEN },
}));
